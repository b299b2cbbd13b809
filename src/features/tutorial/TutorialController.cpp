/*
 * Leads the player through a list of sections, one at a time, and answers which actions the
 * present one permits. The section's index is stored in the preferences, so a later run resumes
 * there. Sections change through GoTo, which exits the old one, stores the index and enters the
 * new one. OnFrame runs the entered section and moves on when the table hasn't fitted it for a
 * while.
 */
#include "features/tutorial/TutorialController.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/EventTypes.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "features/tutorial/TutorialSectionComplete.h"
#include "features/tutorial/TutorialSectionWithSlot.h"

namespace game {

namespace {

bool HasHomePage() { return Remote().HomePageActive; }

// A missing key is written as 0 at once, so reading also creates the entry.
int ReadOrStart(const char* key) {
    if (!Preferences::Has(key)) Preferences::SetInt(key, 0);
    return Preferences::GetInt(key);
}

}  // namespace

// Questions

TutorialSectionBase* TutorialController::GetActiveTutorialSection() const {
    if (TutorialList3.empty()) return nullptr;
    int last = static_cast<int>(TutorialList3.size()) - 1;
    // The index may lie past the end; with 5 sections, 7 still gives the last one, index 4.
    return TutorialList3[Clamp(activeSectionIndex, 0, last)].Get();
}

bool TutorialController::IsCurrentStateValid(std::initializer_list<TutorialSectionType> kinds) const {
    const TutorialSectionBase* section = GetActiveTutorialSection();
    // An empty list counts as a completed tutorial, so it doesn't hold the player back.
    auto kind = section ? section->Kind() : TutorialSectionType::TutorialSectionComplete;
    return std::ranges::find(kinds, kind) != kinds.end();
}

// Each action lists the kinds of section that permit it. The slot index matters only for taps on
// opened slots during a guided move.
bool TutorialController::Allows(PlayerAction action, int slotIndex) const {
    using enum PlayerAction;
    using enum TutorialSectionType;
    const auto isIn = [this](auto... kinds) { return IsCurrentStateValid({kinds...}); };
    switch (action) {
        case TapTable: return true;
        case TapOpenedSlot:
            // In a guided move only the section's own slot reacts; a tap on another is refused.
            if (isIn(TutorialSectionMovementFromClick, TutorialSectionMovementToClick))
                return slotIndex == GetActiveSlotIndex();
            return isIn(TutorialSectionDealComplete, TutorialSectionComplete) && !IsOpenSlot6ForcedActive();
        case TapLockedSlot: return isIn(TutorialSectionDealComplete, TutorialSectionOpenSlot, TutorialSectionComplete);
        // Follows the rule for locked slots, but is refused while the opening of slot 6 is forced.
        case TapRentableSlot: return Allows(TapLockedSlot, slotIndex) && !IsOpenSlot6ForcedActive();
        case TapInactiveSlot:
            return isIn(TutorialSectionMovementFromClick, TutorialSectionMovementToClick, TutorialSectionDealComplete,
                        TutorialSectionComplete);
        case RentSlot: return isIn(TutorialSectionDealComplete, TutorialSectionMergeComplete, TutorialSectionComplete);
        // The exact opposite of GiveUpMove: while a target is to be chosen, coins can't be
        // lowered, only the move given up.
        case LowerCoins: return !isIn(TutorialSectionMovementToClick);
        case GiveUpMove: return isIn(TutorialSectionMovementToClick);
        case Deal: return isIn(TutorialSectionDeal, TutorialSectionDealComplete, TutorialSectionComplete);
        case Merge:
            return isIn(TutorialSectionDealComplete, TutorialSectionMerge, TutorialSectionOpenSlot,
                        TutorialSectionComplete);
        case FollowHints: return isIn(TutorialSectionDealComplete, TutorialSectionComplete);
        case PlayFreely: return IsTutorialCompleted();
    }
    return true;
}

bool TutorialController::IsOpenSlot6ForcedActive() const {
    const auto* last = dynamic_cast<const TutorialSectionComplete*>(GetActiveTutorialSection());
    return last && last->forceToOpenSlot6Showing;
}

int TutorialController::GetActiveSlotIndex() const {
    const auto* section = dynamic_cast<const TutorialSectionWithSlot*>(GetActiveTutorialSection());
    // No slot has index -1, so a section without a slot matches none.
    return section ? section->slotIndex : -1;
}

// What is stored

int TutorialController::GetTutorialShownCount() { return tutorialShownCount = ReadOrStart("TutorialShownCount"); }

void TutorialController::SetTutorialShownCount(int value) {
    Preferences::SetInt("TutorialShownCount", value);
    tutorialShownCount = value;
}

int TutorialController::GetTutorialStateNumber() { return ReadOrStart("TutorialStage"); }

void TutorialController::SetTutorialState(int value) {
    // The stored number and the member change together, as OnNextSection counts from the stored
    // one and GetActiveTutorialSection uses the member.
    Preferences::SetInt("TutorialStage", value);
    activeSectionIndex = value;
}

// The way through the steps

void TutorialController::OnCreated() {
    tutorialVersion = Remote().TutorialVersion;
    Preferences::SetInt("TutorialVersion", tutorialVersion);
    activeSectionIndex = GetTutorialStateNumber();
}

void TutorialController::OnEnabled() {
    // With a home page the table build starts the tutorial; without one, OnFirstFrame does.
    if (HasHomePage()) Subscribe(EventTypes::GAME_INITIALIZATION_END, this, &TutorialController::OnTableBuilt);
    Subscribe(EventTypes::LEVEL_INITIALIZATION_COMPLETE, this, &TutorialController::OnTableReady);
}

void TutorialController::OnDisabled() {
    Unsubscribe(EventTypes::GAME_INITIALIZATION_END, this, &TutorialController::OnTableBuilt);
    Unsubscribe(EventTypes::LEVEL_INITIALIZATION_COMPLETE, this, &TutorialController::OnTableReady);
}

void TutorialController::OnFirstFrame() {
    if (!HasHomePage()) StartTutorial();
}

void TutorialController::OnTableBuilt() {
    // With a home page, a shown count above 0 keeps the tutorial from starting with a new table.
    if (GetTutorialShownCount() <= 0) StartTutorial();
}

void TutorialController::StartTutorial() {
    // Each table build comes here, and the step may be running since the one before.
    Exit();
    Enter();
}

void TutorialController::Enter() {
    _impossibleFor = 0;
    // Remembered apart from the index, so that Exit leaves the section that was really entered.
    _entered = GetActiveTutorialSection();
    if (_entered) _entered->OnEnter();
}

void TutorialController::Exit() {
    if (!_entered) return;
    // Cleared before OnExit runs, so a call that comes back to Exit from there finds nothing to
    // leave a second time.
    Ref<TutorialSectionBase> left = std::exchange(_entered, nullptr);
    left->OnExit();
}

void TutorialController::GoTo(int index) {
    Exit();
    // Must come before Enter, which picks the section by this index.
    SetTutorialState(index);
    Enter();
}

void TutorialController::OnNextSection() {
    // OnFrame pauses while this is set. The former value is restored at the end, so if entering a
    // section leads straight to the next, the inner call doesn't clear the flag for the outer one.
    bool wasChanging = std::exchange(isSectionChanging, true);
    GoTo(GetTutorialStateNumber() + 1);
    isSectionChanging = wasChanging;
}

void TutorialController::ReturnToMovementFromClick() {
    // Searches backwards from the present step, first brought within the list: from index 4, with
    // such sections at 0 and 3, it finds 3. An empty list starts at -1 and goes on to the next
    // section.
    int index = std::min(activeSectionIndex, static_cast<int>(TutorialList3.size()) - 1);
    while (index >= 0 && TutorialList3[index]->Kind() != TutorialSectionType::TutorialSectionMovementFromClick) --index;
    if (index < 0) return OnNextSection();
    GoTo(index);
}

void TutorialController::OnFrame() {
    if (isSectionChanging || !_entered) return;
    _entered->OnExecute();
    // OnExecute may have left the section, so it is checked again before use.
    if (!_entered || !_isTableReady) return;
    // A game that ended without saving its table may come back to a step that the table doesn't fit any more.
    constexpr float kPatience = 2;
    // Only an unbroken stretch counts: after 1.9 seconds, a single frame in which the section is
    // possible starts the count at 0 again.
    _impossibleFor = _entered->IsPossible() ? 0 : _impossibleFor + Time::Delta();
    if (_impossibleFor > kPatience) LeaveImpossibleSection();
}

void TutorialController::LeaveImpossibleSection() {
    auto isPossibleMove = [](const auto& section) {
        return section->Kind() == TutorialSectionType::TutorialSectionMovementFromClick && section->IsPossible();
    };
    // Searches from the start of the list, so this may lead back to an earlier move that the table
    // still allows.
    auto next = std::ranges::find_if(TutorialList3, isPossibleMove);
    // Without any move left, all steps about moving are done: one that drops coins would lead back to picking them up.
    if (next == TutorialList3.end())
        next = std::find_if(TutorialList3.begin() + activeSectionIndex + 1, TutorialList3.end(),
                            [](const auto& section) { return !section->IsAboutMoving(); });
    // If nothing was found, the index equals the list's size, and GetActiveTutorialSection turns
    // that into the last section.
    GoTo(static_cast<int>(next - TutorialList3.begin()));
}

}  // namespace game

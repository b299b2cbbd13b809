/*
 * Decides whether the board is stuck and, if so, offers the panel after a delay. Board events fill
 * the fields with the latest merge, fullness and room reports; a slot count report or a cancelled
 * hammer then runs the test on them. A passed test starts a one-second wait, which a new slot
 * count or a possible merge cancels. The click handlers at the end count what the player chose and
 * reshuffle the board.
 */
#include "table/flow/NoMoreMovesController.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "kit/UIShowController.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/slots/SlotLocked.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotRentable.h"
#include "table/board/slots/SlotSystem.h"
#include "table/flow/BoosterMenuUI.h"
#include "table/flow/ControlAndCheckManager.h"
#include "table/flow/MoneyManager.h"
#include "table/flow/NoMoreMovesPanel.h"
#include "table/flow/PlayerActions.h"
#include "table/flow/PulsingButton.h"
#include "table/flow/StuckBoard.h"
#include "table/levels/ShuffleController.h"

namespace game {

namespace {

using Player = GetSetPlayerDataValues;

// Emptier boards always have a way on.
constexpr float kMayBeStuck = 85;
// One slot with more free places than this is enough to call the board not stuck, without a search
// for moves.
constexpr int kEnoughPlaces = 4;

// Works only where the active slot implements IPointsInSlot; the cast gives null for others.
CoinStack ReadStack(const SlotSystem& slot) {
    auto* points = dynamic_cast<IPointsInSlot*>(slot.GetCurrentActiveSlot());
    return {points->GetAllCoinBundleInfos(), points->GetSlotPlacePointsCount()};
}

// A rentable slot counts only while its rent is open, and locked slots never do. Empty slots are
// left out, so positions in the result are not slot indexes.
std::vector<CoinStack> ReadStacks(const SlotController& controller) {
    std::vector<CoinStack> stacks;
    for (const auto& slot : controller.SlotSystems) {
        bool isRented = slot->IsValidSlotType({SlotType::SlotRentable}) &&
                        slot->SlotRentable->RentableState == RentableSlotState::Opened;
        if (!isRented && !slot->IsValidSlotType({SlotType::SlotOpened})) continue;
        CoinStack stack = ReadStack(*slot);
        if (!stack.groups.empty()) stacks.push_back(std::move(stack));
    }
    return stacks;
}

/// The slot that the player could rent now, or null.
SlotRentable* OfferedSlot() {
    SlotController* slots = TableManager::GetNormalSlots();
    SlotRentable* rentable = slots ? slots->GetRentedSlot() : nullptr;
    return rentable && rentable->CheckRentableSlotState(RentableSlotState::Buy) ? rentable : nullptr;
}

// False means that there was no button to pulse, which callers take as no help from this booster.
bool Indicate(const Ref<PulsingButton>& button, int repeat) {
    if (!button) return false;
    button->IndicateBooster(repeat);
    return true;
}

void Reshuffle(int mergeablePercent, ShuffleLocation location) {
    ShuffleController::Instance()->ShuffleButtonClicked(mergeablePercent, location, false);
}

void CountPlayOn() {
    Player::SetPlayOnUsedCount(Player::GetPlayOnUsedCount() + 1);
    Player::SetPlayOnUsedCountInCheckpoint(Player::GetPlayOnUsedCountInCheckpoint() + 1);
}

// Kept apart from CountPlayOn, because a revive moves this counter without being a play-on, and a
// life saver is a play-on that doesn't move it.
void CountPriceStep() { Player::SetPlayOnIncreasePriceCountInCP(Player::GetPlayOnIncreasePriceCountInCP() + 1); }

}  // namespace

void NoMoreMovesController::OnCreated() {
    // With the panel switched off remotely nothing is subscribed, so no report ever starts the
    // test.
    if (!Remote().NoMoreMovePanel) return;
    Subscribe(EventTypes::EMPTY_SLOT_COUNT, this, &NoMoreMovesController::OnEmptySlotCount);
    Subscribe(EventTypes::HAS_MERGEABLE_SLOT, this, &NoMoreMovesController::OnHasMergeableSlot);
    Subscribe(EventTypes::OPENED_SLOTS_FULLNESS, this, &NoMoreMovesController::OnFullness);
    Subscribe(EventTypes::NOMOREMOVESPANELCLOSEDWITHCLOSEBUTTON, this, &NoMoreMovesController::OnPanelClosed);
    Subscribe(EventTypesBooster::BOOSTER_HAMMER_CANCELED, this, &NoMoreMovesController::HandleNoMoreMove);
}

void NoMoreMovesController::OnDisabled() {
    _popUpOpenTween.Kill();
    Unsubscribe(EventTypes::EMPTY_SLOT_COUNT, this, &NoMoreMovesController::OnEmptySlotCount);
    Unsubscribe(EventTypes::HAS_MERGEABLE_SLOT, this, &NoMoreMovesController::OnHasMergeableSlot);
    Unsubscribe(EventTypes::OPENED_SLOTS_FULLNESS, this, &NoMoreMovesController::OnFullness);
    Unsubscribe(EventTypes::NOMOREMOVESPANELCLOSEDWITHCLOSEBUTTON, this, &NoMoreMovesController::OnPanelClosed);
    Unsubscribe(EventTypesBooster::BOOSTER_HAMMER_CANCELED, this, &NoMoreMovesController::HandleNoMoreMove);
}

// The stuck test

void NoMoreMovesController::OnHasMergeableSlot(const HasMergeableSlotParemeters& report) {
    _hasAnyMergeableSlot = report.IsMergeable;
    // A merge is a way on, so an offer that is still waiting is dropped.
    if (_hasAnyMergeableSlot) _popUpOpenTween.Kill();
}

// Only stores the report. The test runs on the next slot count or cancelled hammer, with whatever
// was stored last.
void NoMoreMovesController::OnFullness(const OpenedSlotsFullnessEventParameters& report) {
    _openedSlotsFullness = report.fullnessPercentage;
    _openedSlotsEmptyPointCountList = report.openedSlotsEmptyPointCountList;
}

void NoMoreMovesController::OnEmptySlotCount(const EmptySlotCountEventParameters& report) {
    _hasEmptySlot = report.EmptyOpenedSlotPlacePointCount > 0 || report.EmptyRentableSlotPlacePointCount > 0;
    // Killed even if the test below fails: the wait belonged to a board that has changed since.
    _popUpOpenTween.Kill();
    HandleNoMoreMove();
}

void NoMoreMovesController::HandleNoMoreMove() {
    if (!CheckNMMCancelConditions()) return;
    _popUpOpenTween.Kill();
    Log(LogKind::Info, "Recalculating start");
    Raise(EventTypes::NMM_Calculation_Started);
    // The second gives a merge or a new slot count time to call the offer off. A repeated trigger
    // restarts the wait, so at most one offer is pending.
    _popUpOpenTween = Tween::DelayedCall(1, [this] { OfferWaysOn(); }).BelongsTo(*this);
}

void NoMoreMovesController::OfferWaysOn() {
    Log(LogKind::Info, "NMM Recalculating Started!");
    // Only what may have changed during the wait without killing it is asked again; fullness and
    // moves are not measured a second time.
    if (GameStateManager::Instance()->CheckGameState(GameStates::MAIN_MENU) ||
        ControlAndCheckManager::Instance()->IsShuffling || _hasAnyMergeableSlot)
        return;
    UIShowController::Instance()->AddOffer(NoMoreMovesPanel::Instance(), 1, true,
                                           {GameStates::PLAYING, GameStates::TUTORIAL});
    Raise(EventTypes::LEVEL_FAIL_SOFT, LevelFailEParams{Player::GetCheckPointRealStage(), 0});
}

// For callers that need the answer at once: the test before the wait and the checks after it in
// one. It can start pulses or the tutorial hand, although it is const.
bool NoMoreMovesController::CheckNMMConditions() const {
    return CheckNMMCancelConditions() && !GameStateManager::Instance()->CheckGameState(GameStates::MAIN_MENU) &&
           !ControlAndCheckManager::Instance()->IsShuffling && !_hasAnyMergeableSlot;
}

// The plain checks come first, since the later ones show something to the player. Whatever returns
// false here is a way on or a state in which no offer is wanted.
bool NoMoreMovesController::CheckNMMCancelConditions() const {
    auto* state = GameStateManager::Instance();
    if (_hasAnyMergeableSlot) return false;
    if (state->CheckGameState(GameStates::TABLE_CHANGING) || state->CheckGameState(GameStates::CHALLENGE_MODE))
        return false;
    if (!MayPlayer(PlayerAction::PlayFreely) || !Remote().NoMoreMovePanel) return false;
    // A fullness of exactly 85 may be stuck, 84.9 may not.
    if (_openedSlotsFullness < kMayBeStuck || _hasEmptySlot) return false;
    if (ControlAndCheckManager::Instance()->CanOpenFirstLockedSlot()) return false;
    SlotController* slots = TableManager::GetNormalSlots();
    // IsOutOfRoomAndMoves uses the controller without a check and relies on this one.
    if (!slots) return false;
    SlotSystem* locked = slots->GetFirstLockedSlot();
    // A locked slot that the checkpoint makes free is a way on, so the hand points at it instead
    // of the panel coming up.
    if (locked && locked->SlotLocked->IsFreeByCheckpointNumber) {
        locked->SlotLocked->TutorialHandActivation(true, 0.25f);
        return false;
    }
    // Only boosters the player still has are pulsed, without end. One that shows is enough to keep
    // the panel away.
    if (Remote().InGameBoostersActive && IndicateBoosters(false, -1)) return false;
    return IsOutOfRoomAndMoves();
}

// Takes positions in the room list as slot indexes. For free places {0, 0, 3, 0} the most is 3,
// not above 4, so slot 2 is read and its coins are compared; {0, 5, 0} ends at once as not stuck.
// Only the first slot with room is compared this way, and the rest is left to the search for
// moves.
bool NoMoreMovesController::IsOutOfRoomAndMoves() const {
    const SlotController& slots = *TableManager::GetNormalSlots();
    const auto& room = _openedSlotsEmptyPointCountList;
    auto first = std::ranges::find_if(room, [](int places) { return places > 0; });
    if (first != room.end()) {
        if (std::ranges::max(room) > kEnoughPlaces) return false;
        auto index = static_cast<int>(first - room.begin());
        if (CheckCoinsAreSame(ReadStack(*slots.GetSlotSystemByGivenIndex(index)))) return false;
    }
    return !CheckHasAnyMove(ReadStacks(slots));
}

bool NoMoreMovesController::IndicateBoosters(bool indicateAnyway, int repeat) const {
    // Gathered with |=, which doesn't stop at the first success, so all boosters that qualify
    // pulse together.
    bool isAnyShown = false;
    if (auto* menu = BoosterMenuUI::Instance()) {
        if (Player::GetShuffleUnLocked() && (indicateAnyway || Player::GetShuffleCountBooster() > 0))
            isAnyShown |= Indicate(menu->ShuffleBooster, repeat);
        if (Player::GetHammerUnLocked() && (indicateAnyway || Player::GetHammerCount() > 0))
            isAnyShown |= Indicate(menu->HammerBooster, repeat);
    }
    // Renting has no unlock flag here; the slot itself must be on offer.
    SlotRentable* rentable = OfferedSlot();
    if (rentable && (indicateAnyway || Player::GetRentCount() > 0))
        isAnyShown |= Indicate(rentable->Object().GetInChildren<PulsingButton>(), repeat);
    return isAnyShown;
}

// Used-up boosters are pulsed too, ten times. Without boosters in the game, the slot on offer
// draws the eye instead.
void NoMoreMovesController::OnPanelClosed() {
    if (Remote().InGameBoostersActive)
        IndicateBoosters(true, 10);
    else if (SlotRentable* rentable = OfferedSlot())
        rentable->PlaySlotsAreAlmostFullSequence();
}

// The ways on

bool NoMoreMovesController::CheckPlayOnFreeCondition() const { return Player::GetPlayOnFreeCondition(); }

// True while playing on is free, or when nothing else is left: the rented slot is already open and
// neither shuffle nor hammer is unlocked.
bool NoMoreMovesController::NMMCloseButtonCloseConditions() const {
    if (CheckPlayOnFreeCondition()) return true;
    SlotController* slots = TableManager::GetNormalSlots();
    SlotRentable* rented = slots ? slots->GetRentedSlot() : nullptr;
    return rented && rented->CheckRentableSlotState(RentableSlotState::Opened) && Remote().InGameBoostersActive &&
           !Player::GetShuffleUnLocked() && !Player::GetHammerUnLocked();
}

// The caller has checked that the price can be paid; it also closes the panel and raises PLAYON. A
// price of 0 takes the same path but isn't counted as paid with money.
void NoMoreMovesController::OnClickPlayOnButton(float price) {
    MoneyManager::Instance()->ChangeMoneyAmount(-price);
    CountPlayOn();
    CountPriceStep();
    if (price > 0)
        Player::SetPlayOnUsedCountWithMoneyInCheckpoint(Player::GetPlayOnUsedCountWithMoneyInCheckpoint() + 1);
    Reshuffle(GlobalVariables::PlayOnMergeableSlotPercent, ShuffleLocation::PlayOn);
}

// No button stands behind this one, so it raises PLAYON and closes the panel itself.
void NoMoreMovesController::PlayOnByLifeSaver() {
    CountPlayOn();
    Reshuffle(GlobalVariables::PlayOnMergeableSlotPercent, ShuffleLocation::PlayOn);
    Raise(EventTypes::PLAYON, PlayOnEventParameters{PlayOnTypes::LifeSaver});
    NoMoreMovesPanel::Instance()->ClosePanel();
}

// Closing the panel is left to the caller.
void NoMoreMovesController::OnClickReviveButton() {
    Player::SetReviveUsedCount(Player::GetReviveUsedCount() + 1);
    Player::SetReviveUsedCountInCP(Player::GetReviveUsedCountInCP() + 1);
    CountPriceStep();
    Reshuffle(GlobalVariables::ReviveMergeableSlotPercent, ShuffleLocation::Revive);
    Raise(EventTypes::REVIVE);
}

}  // namespace game

/*
 * Hands the game over to the player and, when the tutorial had not been completed before, makes
 * him open one more locked slot. A reached target or a nearly full table starts a delayed call in
 * _forcing. ForceOpening then locks the screen and points at the slot, and Release undoes that
 * once the slot is open or gone.
 */
#include "features/tutorial/TutorialSectionComplete.h"

#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/GameEvents.h"
#include "features/tutorial/TutorialController.h"
#include "table/board/SlotController.h"
#include "table/board/TableController.h"
#include "table/board/slots/SlotLocked.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotSystem.h"
#include "table/flow/ControlAndCheckManager.h"

namespace game {

void TutorialSectionComplete::OnEnter() {
    auto& tutorial = *TutorialController::Instance();
    // Must be read before the count is set to 1 below; afterwards it would be false in the first
    // run too.
    sendCompleteEvent = tutorial.GetTutorialShownCount() == 0;
    if (sendCompleteEvent) {
        Subscribe(EventTypes::TARGET_REACHED, this, &TutorialSectionComplete::CatchEvent);
        Subscribe(EventTypes::SLOT_OPENED, this, &TutorialSectionComplete::CatchEvent2);
        Subscribe(EventTypes::OPENED_SLOTS_FULLNESS, this, &TutorialSectionComplete::CatchEvent3);
    }
    tutorial.SetTutorialShownCount(1);
    LockGamePlayScreen(false);
    GameStateManager::Instance()->ChangeState(GameStates::PLAYING);
    if (sendCompleteEvent) SendTutorialCompletedEvent();
}

// The slot can also go away with its table.
void TutorialSectionComplete::OnExecute() {
    if (!forceToOpenSlot6Showing) return;
    SlotSystem* slot = SlotAt(SlotIndex);
    if (!slot || slot->GetSlotType() != SlotType::SlotLocked) Release();
}

void TutorialSectionComplete::OnExit() {
    _forcing.Kill();
    Unsubscribe(EventTypes::TARGET_REACHED, this, &TutorialSectionComplete::CatchEvent);
    Unsubscribe(EventTypes::SLOT_OPENED, this, &TutorialSectionComplete::CatchEvent2);
    Unsubscribe(EventTypes::OPENED_SLOTS_FULLNESS, this, &TutorialSectionComplete::CatchEvent3);
}

void TutorialSectionComplete::CatchEvent() {
    if (TargetCoinIndex == -1 || SlotIndex == -1) return;
    // The match is exact: with a target of 8, the event counts when the last opened coin is 8, and
    // is ignored at 7 or 9.
    if (GetSetPlayerDataValues::GetLastOpenedCoinNumber() != TargetCoinIndex) return;
    // A call that the fullness event has already scheduled is replaced, so the two can't both run.
    _forcing.Kill();
    _forcing = Tween::DelayedCall(3.5f, [this] { ForceOpening(); }).BelongsTo(*this);
}

void TutorialSectionComplete::CatchEvent2(const SlotOpenedEventParameters& opened) {
    if (opened.SlotIndex == SlotIndex) Release();
}

void TutorialSectionComplete::CatchEvent3(const OpenedSlotsFullnessEventParameters& fullness) {
    constexpr float kAlmostFull = 80;
    // 79.9 percent is too little, 80 is enough. A call that is already waiting is left alone, so
    // repeated events don't put it off.
    if (!TrackSlotsFulness || fullness.fullnessPercentage < kAlmostFull || _forcing.IsActive()) return;
    if (ControlAndCheckManager::Instance()->CanMerge || SlotIndex == -1) return;
    // From the target on, this way is closed: with a target of 8, a last opened coin of 7 passes
    // and 8 returns.
    if (GetSetPlayerDataValues::GetLastOpenedCoinNumber() >= TargetCoinIndex) return;
    _forcing = Tween::DelayedCall(1, [this] { ForceOpening(); }).BelongsTo(*this);
}

void TutorialSectionComplete::ForceOpening() {
    SlotSystem* slot = SlotAt(SlotIndex);
    // The slot may have been opened, or its table replaced, during the delay, so its state is
    // asked again.
    if (!slot || slot->GetSlotType() != SlotType::SlotLocked) return;
    TableController& table = *Table();
    // Comes before the CanOpen test below, which has to judge the discounted price.
    table.GetSlotController()->DiscountAndIndicateGivenFirstLockedSlotEvent(SlotIndex);
    // Whoever can't pay even the lowest price would be locked out of his own game. He is asked again when he can.
    if (!slot->SlotLocked->CanOpen()) return;
    // Cleared only here, past the early returns, so a try that failed on the price leaves later
    // fullness events able to start another.
    TrackSlotsFulness = false;
    table.OpenSlotTutorialObject->Transform().SetPosition(slot->SlotOpened->Transform().Position() +
                                                          vec3(0.025f, 1, -0.92f));
    table.ActivationOpenSlotTutorialObject(true);
    forceToOpenSlot6Showing = true;
    LockGamePlayScreen(true);
    Raise(EventTypes::CANCEL_HOLD, CancelHoldEventParameters{0});
}

void TutorialSectionComplete::Release() {
    if (SlotSystem* slot = SlotAt(SlotIndex)) {
        slot->SlotLocked->TutorialHandActivation(false, 0);
        Table()->ActivationOpenSlotTutorialObject(false);
    }
    forceToOpenSlot6Showing = false;
    LockGamePlayScreen(false);
}

}  // namespace game

/*
 * Runs the life of a rented slot: offered, open while a timer counts down, then waiting until its
 * coins have left. OnRewardCompleteEventHandler opens it, OnFrame counts down, and EndRentTime
 * switches to waiting. From then on each frame either closes the empty slot or tries to throw its
 * top group into an opened slot. The flags _hasCloseTimerStart and _waitingForClose tell these
 * phases apart.
 */
#include "table/board/slots/SlotRentable.h"

#include <cmath>

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "engine/render/WorldSign.h"
#include "kit/VibrationController.h"
#include "table/board/ArmedBooster.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotRentableBuyButton.h"
#include "table/board/slots/SlotSystem.h"
#include "table/flow/ControlAndCheckManager.h"
#include "table/flow/PulsingButton.h"

namespace game {

namespace {

SlotController& SlotsOfTable() { return *TableManager::GetSlotsInPlay(); }

}  // namespace

void SlotRentable::OnDisabled() {
    StopSlotsAreAlmostFullSequence();
    CoinSlot::OnDisabled();
}

void SlotRentable::ChangeState(RentableSlotState rentableSlotState, bool resetCloseTimer) {
    RentableState = rentableSlotState;
    if (resetCloseTimer) ResetCloseTimer();
    bool isOpened = rentableSlotState == RentableSlotState::Opened;
    // Only an opened slot counts down, so switching to the buying state also stops the clock.
    _hasCloseTimerStart = isOpened;
    OpenedArea->SetActive(isOpened);
    const bool hasBoosters = Remote().InGameBoostersActive;
    // One area shows at a time: the opened one, or the offer that fits the remote booster setting.
    BuyArea->SetActive(!isOpened && !hasBoosters);
    BuyAreaIngameBooster->SetActive(!isOpened && hasBoosters);
}

void SlotRentable::OnRewardCompleteEventHandler(RentButtonType rentButtonType, bool rvAdWatched) {
    // The type is changed before the state, and the save comes after both, so that it finds the
    // slot already opened.
    parentSlotSystem->ChangeSlotType(SlotType::SlotRentable, true, false);
    StopSlotsAreAlmostFullSequence();
    ChangeState(RentableSlotState::Opened, true);
    OnSlotSave();
    Raise(EventTypes::RENT_SLOT_OPENED, RentSlotOpenedEventParameters{SlotIndex, rvAdWatched, rentButtonType});
    SelectionHaptic();
    Raise(EventTypes::SLOTCONTROLLER_RESUBSCRIBE);
}

// Rent time

void SlotRentable::OnFrame() {
    auto* states = GameStateManager::Instance();
    // Time stands still while the table changes or the main menu is up, and no coins are thrown
    // out then.
    if (states->CheckGameState(GameStates::TABLE_CHANGING) || states->CheckGameState(GameStates::MAIN_MENU)) return;
    if (_hasCloseTimerStart && !_waitingForClose && _closeTimer > 0) CountDown();
    // Tested after the countdown, so a slot that runs out of time while empty closes in the same
    // frame.
    if (_waitingForClose && !_hasCloseTimerStart) CloseOrThrowOut();
}

void SlotRentable::CountDown() {
    SetCloseTimer(_closeTimer - Time::Delta(), 0);
    int index = SlotsOfTable().GetSlotSystemIndexByGivenSlotSystem(parentSlotSystem.Get());
    // The remaining time is noted in the level record so that it outlasts the table. Challenge
    // mode leaves the record alone, and a slot the controller doesn't know has no index to write
    // to.
    if (index >= 0 && !GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE))
        Level().Slots.at(index).RentRemainingTimeToClose = _closeTimer;
    if (IsCountDownUnder0()) EndRentTime();
}

void SlotRentable::EndRentTime() {
    _hasCloseTimerStart = false;
    _waitingForClose = true;
    // The timer is full again already, but with the start flag off it doesn't run, and
    // GetCloseTimer reports 0 while the slot waits.
    ResetCloseTimer();
}

void SlotRentable::CloseOrThrowOut() {
    // Coins are never destroyed by the end of the rent: the slot stays open, however long it
    // takes, until it is empty.
    if (GetFullSlotPlacePointsCount() == 0) {
        Close();
        return;
    }
    auto* control = ControlAndCheckManager::Instance();
    // An armed free move would judge this move by its own rule, and be used up by it.
    if (control->IsShuffling || control->IsDealing || GetIsMerging() || GlobalVariables::IsFreeMoveActive) return;
    ThrowOutIfPossibleAndSet();
}

void SlotRentable::Close() {
    _waitingForClose = false;
    StopMergeableParticle();
    SlotsOfTable().SetRentedSlot(nullptr);
    // The same position may be offered again at once, which puts this slot into its buying state already.
    parentSlotSystem->OnRentableSlotTimerCompleteForDisable();
    ChangeState(RentableSlotState::Buy, true);
    Raise(EventTypes::RENT_SLOT_CLOSED, RentSlotClosedEventParameters{SlotIndex});
}

void SlotRentable::ThrowOutIfPossibleAndSet() {
    SlotOpened* target = SlotsOfTable().OnThrowOutCoinsFromRentSlotIfPossible();
    // With no slot able to take the group, nothing is lost: OnFrame asks again in the next frame.
    if (!target) return;
    ControlAndCheckManager::Instance()->WaitForEndingCoinThrowing(this, target, 1);
    Raise(EventTypes::RENT_SLOT_THROWN, RentSlotThrowCoinEventParameters{SlotIndex});
}

void SlotRentable::SetCloseTimer(float value, float clampFromFloor) {
    _closeTimer = Clamp(value, clampFromFloor, GlobalVariables::RentSlotCloseTimerInitialValue);
    int seconds = static_cast<int>(std::lround(_closeTimer));
    // The text is rebuilt only when the rounded second changes, not in every frame. 59.6 and 60
    // both show 60.
    if (seconds == _shownSeconds) return;
    _shownSeconds = seconds;
    CloseTimerText->Text = std::to_string(seconds);
}

void SlotRentable::ResetCloseTimer() { _closeTimer = GlobalVariables::RentSlotCloseTimerInitialValue; }

// Taps

void SlotRentable::ClickOnSlot() {
    if (GetIsMerging()) return;
    bool takesTaps = IsClickable && RentableState == RentableSlotState::Opened;
    if (GlobalVariables::HoldedSlotBase) {
        // Held coins are handled first in any state. A slot that isn't open passes false, so the
        // tap doesn't count as one it takes.
        DropHeldCoins(takesTaps);
    } else if (takesTaps && !IsEmptyAllSlots() && !ArmedBooster::GiveTap(*this)) {
        GlobalVariables::HoldedSlotBase = this;
        SelectionHaptic();
        RaiseLastBundleCoinsPositions();
    } else if (RentableState == RentableSlotState::Buy) {
        // Presses the button of whichever offer is showing, so a tap anywhere on the slot counts
        // as a tap on its button.
        if (BuyAreaIngameBooster->ActiveSelf())
            RentBoosterButton->OnClick();
        else
            slotRentablebuyButton->OnRewardedButtonClicked();
    }
}

// Drawing the eye to the slot

void SlotRentable::PlaySlotsAreAlmostFullSequence() {
    // The pulse loops without end, so a second call must not start another on top of it.
    if (_almostFullPulse.IsActive()) return;
    // The hand points only for players whose note of a first rental is still 0.
    tutorialHandParentCanvas->SetActive(Preferences::GetInt("HasSlotRentedEver") == 0);
    _almostFullPulse = Tween::ScaleTo(Transform(), 1.1f, 0.5f).Ease(Ease::Linear).Loops(-1, true);
}

void SlotRentable::StopSlotsAreAlmostFullSequence() {
    CloseTutorialHand();
    // Killing the pulse leaves the scale wherever it was between 1 and 1.1, so it is set back
    // here.
    Transform().SetLocalScale(1);
}

void SlotRentable::CloseTutorialHand() {
    _almostFullPulse.Kill();
    if (tutorialHandParentCanvas) tutorialHandParentCanvas->SetActive(false);
}

}  // namespace game

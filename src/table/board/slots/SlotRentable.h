#pragma once

#include "table/board/slots/CoinSlot.h"

namespace engine {
class WorldText;
}

namespace game {

class PulsingButton;
class SlotRentableBuyButton;

/// A temporary extra slot: offered for rent, then open for a minute of play, then emptied into the opened slots and closed.
class SlotRentable : public CoinSlot {
public:
    RentableSlotState RentableState = RentableSlotState::Buy;
    Ref<GameObject> BuyArea;               ///< the offer, shown until the slot is rented
    Ref<GameObject> BuyAreaIngameBooster;  ///< the offer while the game has boosters
    Ref<GameObject> OpenedArea;            ///< where the coins lie
    Ref<SlotRentableBuyButton> slotRentablebuyButton;
    Ref<PulsingButton> RentBoosterButton;
    Ref<GameObject> tutorialHandParentCanvas;
    Ref<WorldText> CloseTimerText;

    void OnDisabled() override;
    void OnFrame() override;
    void ClickOnSlot() override;

    /// Shows what belongs to the state; the level record isn't touched.
    void ChangeState(RentableSlotState rentableSlotState, bool resetCloseTimer);
    bool CheckRentableSlotState(RentableSlotState state) const { return RentableState == state; }

    /// Rents the slot, whatever its state.
    void OnRewardCompleteEventHandler(RentButtonType rentButtonType, bool rvAdWatched);

    void SetCloseTimer(float value, float clampFromFloor);
    void ResetCloseTimer();
    /// Seconds left; none while the slot only waits for its coins to leave.
    float GetCloseTimer() const { return _waitingForClose ? 0 : _closeTimer; }
    bool IsCountDownUnder0() const { return _closeTimer <= 0; }
    /// The rent is over: takes no more time and closes as soon as it is empty.
    void EndRentTime();

    /// Moves the top group to an opened slot that can take it, if there is one.
    void ThrowOutIfPossibleAndSet();

    void PlaySlotsAreAlmostFullSequence();
    void StopSlotsAreAlmostFullSequence();
    void CloseTutorialHand();

protected:
    bool IsRentable() const override { return true; }

private:
    void CountDown();
    void CloseOrThrowOut();
    void Close();

    bool _hasCloseTimerStart = false;
    bool _waitingForClose = false;
    float _closeTimer = 60;
    int _shownSeconds = -1;
    Tween _almostFullPulse;
};

}  // namespace game

#pragma once

#include "core/Engine.h"

namespace game {

enum class PlayerAction;
class SlotBase;
class SlotController;
struct CancelHoldEventParameters;
struct CustomEventsParameters;
struct HasMergeableSlotParemeters;

/// Decides after every change of the board which actions the player has.
class ControlAndCheckManager : public Singleton<ControlAndCheckManager> {
public:
    /// From this fullness on (in percent) a player is helped on; below it, such hints go away.
    static constexpr float AlmostFull = 80;

    bool CanDeal = false;
    bool CanMerge = false;
    bool IsShuffling = false;
    bool IsDealing = false;
    bool IsCoinThrowing = false;

    /// Whether the opened slots are filled to that percentage; tells everybody how full they are.
    bool GetSlotPlacePointsFillPercentage(float percentage, SlotController* slotController = nullptr);
    bool ControlCanDeal();
    void HandleDealButton();
    void HandleMergeButtons();
    /// Looks anew which slots can merge.
    void RetestMerges();
    /// The hand on the first locked slot, and the offer of a rentable one.
    void HandleRentableSlot();
    void HandleShuffleButton();
    void CheckEmptySlotCountOpenedAndRentable();

    /// The hand is left alone unless the player may do `needed`.
    void ActivateTutorialHandForFirstLockedSlot(bool isShown, float delay, PlayerAction needed);

    bool HasAmountMoney(float value) const;
    bool CanOpenFirstLockedSlot() const;
    bool DiscountCondition() const;
    void CheckIngameElementCount();
    bool CanDealHiddenCoinAfterOpenXAmountSlot() const;
    bool CanDealRainbowCoinAfterOpenXAmountSlot() const { return true; }
    bool CanDealIcedCoinAfterOpenXAmountSlot() const { return true; }
    bool CanDealStickedCoinAfterOpenXAmountSlot() const { return true; }

    /// Ends the throwing state after a while and closes gaps in both slots.
    void WaitForEndingCoinThrowing(SlotBase* from, SlotBase* to, float waitTime);
    void ActivationDealButton(bool value);
    void ActivationMergeButton(bool value);
    /// Puts the merge handler behind all others again.
    void ReSubscribe();

    void OnEnabled() override;
    void OnDisabled() override;

private:
    template <class Visit>
    void ForEachSubscription(Visit visit);
    void RefreshAfterDeal();
    void RefreshAfterMove();
    void OnTutorialChangedState();
    void LevelInitializationComplete();
    void OnTableChanged();
    void OnHasMergeableSlot(const HasMergeableSlotParemeters& report);
    void OnShuffleEnded();
    void OnHammerEnded();
    void OnChallengeLevelOpened();
    void OnCalendarCustomEvent(const CustomEventsParameters& event);
    void OnCancelHold(const CancelHoldEventParameters& hold);
    /// Removes the coins of one value from one slot, so that a nearly full board can be played on.
    void RelieveBoard();
    void RelieveFullBoard();

    bool _countsElements = false;
};

}  // namespace game

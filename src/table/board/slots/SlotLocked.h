#pragma once

#include "table/board/slots/SlotBase.h"

namespace game {

class SlotLockedCheckpointVersion;
class SlotLockedDecorator;
struct OpenedSlotsFullnessEventParameters;

/// A slot that opens for money, or for free once the player has come far enough.
class SlotLocked : public SlotBase {
public:
    using LockedOpenType = game::LockedOpenType;

    Ref<SlotLockedDecorator> slotLockedDecorator;
    Ref<SlotLockedCheckpointVersion> slotLockedCheckpointVersion;
    Ref<GameObject> TutorialHandParent;
    bool IsFreeByCheckpointNumber = false;  ///< once found free, it stays so

    void OnEnabled() override;
    void OnDisabled() override;

    void OnSlotSave() override;
    void ClickOnSlot() override;
    bool GetIsClickable() const override { return IsClickable; }
    void SetIsClickable(bool value) override { IsClickable = value; }

    /// What opening costs now: shown, tested and charged.
    int SlotAdaptedPrice() const;
    bool CheckHasAmountMoneyToOpenSlot() const;
    /// Whether the player is far enough to open it without paying.
    bool IsFree() const;
    /// For free, or for what the player has.
    bool CanOpen() const;

    void SetUnlockAtCheckpointNumber(int value);
    void SetSlotPriceInCheckPointSystem(int price) { _price = price; }
    void SetExpensiveSlotPriceInCheckPointSystem(int price) { _expensivePrice = price; }
    void SetMoreExpensiveSlotPriceInCheckPointSystem(int price) { _moreExpensivePrice = price; }

    // Only noted: `SlotAdaptedPrice` is what is shown and charged.
    void SetInitialSlotOpenPrice(float value) { _slotOpenPrice = static_cast<int>(value); }
    void SetSlotCurrentPrice(float value) { _currentSlotOpenPrice = static_cast<int>(value); }
    int GetSlotOpenPrice() const { return _slotOpenPrice; }
    int GetCurrentSlotPrice() const { return _currentSlotOpenPrice; }

    /// Refreshes what the slot shows: free, affordable or too expensive.
    void OnCheckAndFetchLockedSlotOpenableIndicators();
    /// Shows or hides the pointing hand after a delay; a later call replaces a pending one.
    void TutorialHandActivation(bool value, float delayTime);

private:
    void OnOpenedSlotsFullness(const OpenedSlotsFullnessEventParameters& parameters);
    void OpenSlot();
    void RefuseOpening();
    void Pay(int price);

    int _unlockAtCheckpointNumber = 0;
    int _price = 0;
    int _expensivePrice = 0;
    int _moreExpensivePrice = 0;
    int _slotOpenPrice = 0;
    int _currentSlotOpenPrice = 0;
    Tween _tutorialHand;
};

}  // namespace game

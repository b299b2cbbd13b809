#pragma once

namespace game {

class SlotController;

/// The rules for the prices that are noted with locked slots. What opening one costs is `SlotLocked::SlotAdaptedPrice`.
class SlotPriceManipulation {
public:
    void DiscountingSlotPrice(SlotController& slotController) const;
    void AdaptiveSetFirstLockedSlotPrice(SlotController& slotController, float giveableMoneyAmount) const;
    void AdaptiveIncreaseSecondSlotPrice(SlotController& slotController, float priceIncreaseAmount) const;
};

}  // namespace game

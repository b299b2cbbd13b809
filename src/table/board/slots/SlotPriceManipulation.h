#pragma once

namespace game {

class SlotController;

/// The rules for the stored prices of locked slots.
class SlotPriceManipulation {
public:
    void DiscountingSlotPrice(SlotController& slotController) const;
    void AdaptiveSetFirstLockedSlotPrice(SlotController& slotController, float giveableMoneyAmount) const;
    void AdaptiveIncreaseSecondSlotPrice(SlotController& slotController, float priceIncreaseAmount) const;
};

}  // namespace game

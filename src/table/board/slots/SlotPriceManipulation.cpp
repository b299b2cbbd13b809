/*
 * Adjusts the prices noted with locked slots: halves the first one, sets it by the player's money,
 * or raises a later one. Each rule asks the slot controller for its slot and leaves the table
 * alone if there is none. The amounts come from the slot itself or from AdaptivePrice.
 */
#include "table/board/slots/SlotPriceManipulation.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/records/LevelValuesVirtual.h"
#include "table/board/SlotController.h"
#include "table/board/slots/SlotBase.h"
#include "table/board/slots/SlotLocked.h"
#include "table/board/slots/SlotPrices.h"
#include "table/board/slots/SlotSystem.h"
#include "table/flow/ControlAndCheckManager.h"

namespace game {

void SlotPriceManipulation::DiscountingSlotPrice(SlotController& slotController) const {
    SlotSystem* slot = slotController.GetFirstLockedSlot();
    if (!slot) return;
    // With this setting on, a player who can already pay the noted price gets no discount.
    if (Level().SlotPriceDiscountOffIfHasAmountMoneyToBuy &&
        ControlAndCheckManager::Instance()->HasAmountMoney(slot->GetSlotCurrentPrice()))
        return;
    slot->HalveThePriceOfClosedSlot();
}

void SlotPriceManipulation::AdaptiveSetFirstLockedSlotPrice(SlotController& slotController,
                                                            float giveableMoneyAmount) const {
    LevelValuesVirtual& level = Level();
    // Takes the first locked slot in the level record. The record gets the price even if the table
    // has no such slot; without a record nothing changes at all.
    auto record = std::ranges::find(level.Slots, SlotType::SlotLocked, &SlotVirtual::slotType);
    if (record == level.Slots.end()) return;
    auto price = static_cast<float>(AdaptivePrice(level.CurrentMoneyAmount, giveableMoneyAmount));
    record->SlotOpenPrice = record->SlotCurrentPrice = price;
    if (SlotSystem* slot = slotController.GetFirstLockedSlot()) {
        slot->SetInitialSlotOpenPrice(price);
        slot->SetSlotCurrentPrice(price);
    }
}

void SlotPriceManipulation::AdaptiveIncreaseSecondSlotPrice(SlotController& slotController,
                                                            float priceIncreaseAmount) const {
    SlotSystem* slot = slotController.GetTwoNextSlot();
    if (!slot) return;
    // Opening and current price rise by the same amount, so a discount already given keeps its
    // size.
    slot->SetInitialSlotOpenPrice(slot->GetSlotOpenPrice() + priceIncreaseAmount);
    slot->SetSlotCurrentPrice(slot->GetSlotCurrentPrice() + priceIncreaseAmount);
    slot->GetSlotLocked()->OnSlotSave();
}

}  // namespace game

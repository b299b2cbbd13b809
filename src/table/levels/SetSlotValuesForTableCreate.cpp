/*
 * Writes slot records into the slots of a table that is being built. The four entry points differ
 * in where the records come from, how many slots they cover, whether a rent goes on and whether
 * the level record is updated; Write then does the work for them. For a normal table each slot's
 * record is stored back at the end of its turn, because the slot has saved itself in between.
 */
#include "table/levels/SetSlotValuesForTableCreate.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteTables.h"
#include "table/board/SlotController.h"
#include "table/board/slots/SlotCompleted.h"
#include "table/board/slots/SlotInactive.h"
#include "table/board/slots/SlotLocked.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotRentable.h"
#include "table/board/slots/SlotSystem.h"
#include "table/board/slots/SlotWood.h"

namespace game {

namespace {

// A rent that was nearly over when the game was left still lets the player see the slot.
constexpr float kShortestRent = 5;

// The parts for the other kinds get the index as well, not just the one in use, and Write does
// this before it sets the kind.
void SetIndex(SlotSystem& slot, int index) {
    slot.SlotOpened->SetSlotSystemIndex(index);
    slot.SlotRentable->SetSlotSystemIndex(index);
    slot.SlotLocked->SetSlotSystemIndex(index);
    slot.SlotInactive->SetSlotSystemIndex(index);
    slot.SlotCompleted->SetSlotSystemIndex(index);
}

}  // namespace

void SetSlotValuesForTableCreate::SetSlotValuesFromSlots(SlotController& controller) {
    const auto& slots = Level().Slots;
    Write(slots, slots.size(), Rent::Continue, true, controller);
}

// Rents start afresh here, and Write copies the snapshot back into the level's slots.
void SetSlotValuesForTableCreate::SetSlotValuesFromInitialSlotDatas(SlotController& controller) {
    const auto& slots = Level().SlotInitialDatas;
    Write(slots, slots.size(), Rent::Reset, true, controller);
}

void SetSlotValuesForTableCreate::SetSlotValuesFromSlotInitialSlotDatasForCheckpoint(SlotController& controller) {
    const auto& level = Level();
    // The snapshot gives just the number of slots; the values are those of the present slots.
    Write(level.Slots, level.SlotInitialDatasForCheckpoint.size(), Rent::Continue, true, controller);
}

void SetSlotValuesForTableCreate::SetSlotValuesForChallengeLevel(const std::vector<SlotScriptable>& slots,
                                                                 int slotCount, SlotController& controller) {
    // Fields that the challenge definition does not supply keep the defaults of SlotVirtual. Write
    // is told that this is no normal table, so it creates no wood and does not store these records
    // in the level.
    std::vector<SlotVirtual> values;
    for (const SlotScriptable& slot : slots) {
        SlotVirtual& value = values.emplace_back();
        value.slotType = slot.slotType;
        value.SlotOpenPrice = value.SlotCurrentPrice = slot.SlotOpenPrice;
    }
    Write(std::move(values), slotCount, Rent::Reset, false, controller);
}

void SetSlotValuesForTableCreate::Write(std::vector<SlotVirtual> slots, std::size_t count, Rent rent,
                                        bool isNormalTable, SlotController& controller) {
    // Three limits hold at once: with a count of 6, 8 records and 5 slots on the table, 5 are
    // written. This keeps both index accesses below in range.
    count = std::min({count, slots.size(), controller.SlotSystems.size()});
    for (std::size_t i = 0; i < count; ++i) {
        const SlotVirtual& source = slots[i];
        SlotSystem& slot = *controller.SlotSystems[i];
        SetIndex(slot, static_cast<int>(i));
        slot.SlotOpened->SetIsClickable(false);
        slot.SetInitialSlotOpenPrice(source.SlotOpenPrice);
        slot.SetSlotCurrentPrice(source.SlotCurrentPrice);
        slot.ChangeSlotType(source.slotType, false, true);
        slot.SlotRentable->ChangeState(source.rentableSlotState, true);
        // Asked of the slot after its kind was set, so a slot that was rentable before but has
        // another kind now is not registered. With Rent::Reset no closing time is handed over.
        if (slot.IsValidSlotType({SlotType::SlotRentable})) {
            controller.SetRentedSlot(slot.GetSlotRentable());
            if (rent == Rent::Continue)
                slot.SlotRentable->SetCloseTimer(source.RentRemainingTimeToClose, kShortestRent);
        }
        // Ends the turn for challenge slots, whose records must not overwrite those of the
        // player's level.
        if (!isNormalTable) continue;
        if (slot.IsValidSlotType({SlotType::SlotOpened}) && !source.SlotWoodList.empty())
            slot.SlotOpened->SlotWood->CreateWoodSlots(*slot.SlotOpened, source.SlotWoodList);
        // The slot has no coins yet: what it saved just now must not replace those that it is about to get.
        Level().Slots.at(i) = source;
    }
}

}  // namespace game

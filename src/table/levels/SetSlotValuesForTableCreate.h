#pragma once

#include <vector>

namespace game {

class SlotController;
struct SlotScriptable;
struct SlotVirtual;

/// Gives the slots of a new table their kind, prices, rent state and covers.
struct SetSlotValuesForTableCreate {
    void SetSlotValuesFromSlots(SlotController& controller);
    void SetSlotValuesFromInitialSlotDatas(SlotController& controller);
    /// As many slots as the checkpoint's snapshot has, with their present values: a bought slot stays open.
    void SetSlotValuesFromSlotInitialSlotDatasForCheckpoint(SlotController& controller);
    /// The first `slotCount` slots of a challenge level.
    void SetSlotValuesForChallengeLevel(const std::vector<SlotScriptable>& slots, int slotCount,
                                        SlotController& controller);

private:
    enum class Rent { Continue, Reset };
    // By value: slots save themselves while they are being written.
    void Write(std::vector<SlotVirtual> slots, std::size_t count, Rent rent, bool isNormalTable,
               SlotController& controller);
};

}  // namespace game

#pragma once

namespace game {

class SlotController;
struct ChallengeLevelTablePropertiesScriptable;

/// Gives the slots of a new table their kind, prices, rent state and covers.
struct SetSlotValuesForTableCreate {
    void SetSlotValuesFromSlots(SlotController& controller);
    void SetSlotValuesFromInitialSlotDatas(SlotController& controller);
    /// As many slots as the checkpoint's snapshot has, with their present values: a bought slot stays open.
    void SetSlotValuesFromSlotInitialSlotDatasForCheckpoint(SlotController& controller);
    void SetSlotValuesForChallengeLevel(const ChallengeLevelTablePropertiesScriptable& level, SlotController& controller);
};

}  // namespace game

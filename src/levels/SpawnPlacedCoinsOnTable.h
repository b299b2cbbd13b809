#pragma once

#include <vector>

#include "core/Engine.h"

namespace game {

class SlotController;
struct SlotVirtual;
struct ChallengeLevelTablePropertiesScriptable;

/// Fills a new table with its coins and decorations, slot after slot.
class SpawnPlacedCoinsOnTable : public Component {
public:
    /// The current slots: a fresh start or a resumed game.
    StepSequence COR_SpawnPlacedCoins(Ref<SlotController> controller);
    /// The slots as the table began.
    StepSequence COR_SpawnPlacedCoinsFromRestart(Ref<SlotController> controller);
    /// The slots of the last checkpoint.
    StepSequence COR_SpawPlacedCoinsFromCheckpoint(Ref<SlotController> controller);
    StepSequence COR_SpawnChallengeModeCoins(const ChallengeLevelTablePropertiesScriptable& level, Ref<SlotController> controller);

private:
    // The slots save themselves while they are being filled, so the sequence reads its own copy.
    StepSequence Spawn(std::vector<SlotVirtual> slots, Ref<SlotController> controller, bool isRestart);
    void Decorate(SlotController& controller, int slotIndex, const std::vector<int>& bombCounters, const std::vector<int>& iceCounters);
};

}  // namespace game

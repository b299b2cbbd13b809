#pragma once

#include <vector>

#include "core/Engine.h"

namespace game {

class SlotController;
class SlotSystem;
struct SlotScriptable;
struct SlotVirtual;

/// Fills a new table with its coins and their decorations, slot after slot.
class SpawnPlacedCoinsOnTable : public Component {
public:
    /// The current slots: a fresh start or a resumed game.
    StepSequence COR_SpawnPlacedCoins(Ref<SlotController> controller);
    /// The slots as the table began.
    StepSequence COR_SpawnPlacedCoinsFromRestart(Ref<SlotController> controller);
    /// The slots of the last checkpoint.
    StepSequence COR_SpawPlacedCoinsFromCheckpoint(Ref<SlotController> controller);
    /// The first `slotCount` slots of a challenge level.
    StepSequence COR_SpawnChallengeModeCoins(std::vector<SlotScriptable> slots, int slotCount,
                                             Ref<SlotController> controller);

private:
    // By value: the slots save themselves while they are being filled.
    StepSequence Spawn(std::vector<SlotVirtual> slots, Ref<SlotController> controller, bool isRestart);
    void Decorate(SlotController& controller, int slotIndex, const std::vector<int>& bombCounters,
                  const std::vector<int>& iceCounters);

    Steps cor_SlotOpen;
};

}  // namespace game

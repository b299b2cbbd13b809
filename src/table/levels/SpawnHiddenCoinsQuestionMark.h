#pragma once

#include "core/Engine.h"

namespace game {

class SlotController;

/// Hangs one question mark over each group of hidden coins that has none yet.
class SpawnHiddenCoinsQuestionMark : public Component {
public:
    /// Takes the coins that lie there now and decorates them 0.7 s later.
    void SpawnHiddenCoinsQuestionMarks(SlotController& controller, int slotIndex);
};

}  // namespace game

/*
 * Asks the listed guides for their consent: one refusal forbids the action, and without guides
 * everything is allowed.
 */
#include "table/flow/PlayerActions.h"

namespace game {

bool MayPlayer(PlayerAction action, int slotIndex) {
    bool isAllowed = true;
    PlayerGuide::ForEach([&](const PlayerGuide& guide) { isAllowed = isAllowed && guide.Allows(action, slotIndex); });
    return isAllowed;
}

}  // namespace game

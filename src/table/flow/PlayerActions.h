#pragma once

#include "engine/Listed.h"

namespace game {

/// What a player may want to do at the table. Its own rules (room, money, a running deal) come on top.
enum class PlayerAction {
    TapTable,         ///< anything at all
    TapOpenedSlot,    ///< lift the slot's coins, or put others there
    TapLockedSlot,    ///< buy it
    TapRentableSlot,  ///< rent it, or use it like an opened one
    TapInactiveSlot,  ///< ask why it is closed
    RentSlot,
    LowerCoins,  ///< put lifted coins back by a tap beside the slots
    GiveUpMove,  ///< the same by a tap on an opened slot that is refused
    Deal,
    Merge,
    FollowHints,  ///< be shown what can be bought
    PlayFreely,   ///< whatever the table offers; false as long as the first game is explained
};

/// Has a say in what the player may do: the tutorial, a challenge level. It counts from its creation on.
class PlayerGuide : public engine::Listed<PlayerGuide> {
public:
    virtual bool Allows(PlayerAction action, int slotIndex) const = 0;

protected:
    ~PlayerGuide() = default;
};

/// Whether the player may do this now. `slotIndex` is that of the tapped slot.
bool MayPlayer(PlayerAction action, int slotIndex = -1);

}  // namespace game

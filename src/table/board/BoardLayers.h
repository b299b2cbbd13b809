#pragma once

namespace game {

/// Collision layers of the board. A tap asks the slots' layers in this order; the first that is hit decides.
enum BoardLayer { SlotOpenedLayer = 1, SlotLockedLayer, SlotRentableLayer, SlotInactiveLayer, CoinLayer };

}  // namespace game

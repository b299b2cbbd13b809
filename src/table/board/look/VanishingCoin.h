#pragma once

namespace game {

class CoinBase;

/// Lets the player see a coin shrink away that is taken off the table in this frame.
void ShowVanishing(const CoinBase& coin);

}  // namespace game

#pragma once

namespace engine {

/// Tells that something lies over the game, which stands still until it is gone, whatever the phone does meanwhile.
void CoverGame(bool isCovered);

}  // namespace engine

#pragma once

#include "engine/render/MeshRenderer.h"

namespace game {

/// The surface of a coin, a key or a lock.
struct CoinMaterial : engine::Material {};

/// The look of one coin value.
struct CoinHold2 {
    CoinMaterial newCoinMaterial;        ///< on the table
    CoinMaterial newCoinOpenedMaterial;  ///< while it flies after its first opening
    CoinMaterial newCoinOfferMaterial;
};

}  // namespace game

#pragma once

#include "core/Engine.h"

namespace engine {
class ParticleSystem;
}

namespace game {

/// The ice in which offered coins are frozen.
class FrozenCoinOfferMesh : public Component {
public:
    Ref<ParticleSystem> FrozenSmokeParticle;

    /// Over that coin and those behind it.
    static FrozenCoinOfferMesh& Create(GameObject& topCoin, int coinCount);
};

}  // namespace game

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

    void OnEnabled() override;

    /// Around the last of the coins; hidden until they lie in their places.
    static FrozenCoinOfferMesh& Create(GameObject& topCoin);
};

}  // namespace game

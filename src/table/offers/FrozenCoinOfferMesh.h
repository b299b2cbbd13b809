#pragma once

#include "core/Engine.h"

namespace engine {
class ParticleSystem;
}

namespace game {

/// The ice in which offered coins are frozen.
class FrozenCoinOfferMesh : public Component {
public:
    Ref<GameObject> FrozenMeshParent;
    Ref<ParticleSystem> FrozenSmokeParticle;

    /// Stretches it from the coin that it lies on over the places behind.
    void SetFrozenCoinCount(int count);

    static FrozenCoinOfferMesh& Create(GameObject& firstCoin);
};

}  // namespace game

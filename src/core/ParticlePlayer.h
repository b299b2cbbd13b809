#pragma once

#include "core/Engine.h"

namespace engine {
class ParticleSystem;
}

namespace game {

/// Starts a particle effect that stands ready on a hidden object.
class ParticlePlayer : public Component {
public:
    Ref<engine::ParticleSystem> ParticleSystem;

    /// `setParentNull` leaves the effect where it is in the world while its parent moves on.
    void PlayParticle(bool setParentNull = false, bool destroyAfterPlay = false, float destroyTimer = 0);
    void StopParticle();
};

}  // namespace game

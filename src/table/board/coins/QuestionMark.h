#pragma once

#include "core/Engine.h"

namespace engine {
class ParticleSystem;
}

namespace game {

/// The question mark over a group of hidden coins.
class QuestionMark : public Component {
public:
    Ref<ParticleSystem> disappearingParticle;

    /// Vanishes with a puff.
    void Destroy();

    void OnEnabled() override;
    void OnDisabled() override;

private:
    Tween _openSequence;
};

}  // namespace game

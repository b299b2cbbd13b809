#pragma once

#include <vector>

#include "core/Engine.h"

namespace engine {
class ParticleSystem;
}

namespace game {

/// The look of a slot variant that coins can lie in, and of the one that shows a cleared slot.
class SlotDecorator : public Component {
public:
    Ref<ParticleSystem> appearingParticle;
    Ref<ParticleSystem> disappearParticle;
    Ref<ParticleSystem> mergeableParticle;
    std::vector<Ref<ParticleSystem>> mergedParticles;  ///< take the colour of the coin that comes out
    std::vector<Ref<ParticleSystem>> confettiParticles;
    Ref<GameObject> OutlineTransform;  ///< lights up while the slot can merge

    void OnDisabled() override;

    void OnPlayOpenSequence();
    void OnPlayMergeableParticle();
    void OnStopMergeableParticle();
    void OnPlayDisappearingParticle();
    void PlayMerged(vec4 color);

private:
    StepSequence PlayConfettiParticles();

    Tween _openSequence;
};

}  // namespace game

#pragma once

#include <vector>

#include "core/Engine.h"

namespace engine {
class ParticleSystem;
}

namespace game {

class SlotSystem;

/// The hammer over the table. It shows while a blow is awaited, and swings.
class HammerController : public Singleton<HammerController> {
public:
    vec3 initialLocalPosition{0};
    vec3 initialLocalRotation{0};
    vec3 targetLocalRotation{0};
    engine::Ease hitEaseType = Ease::OutExpo;  ///< fast at first: the impact comes early in the swing
    engine::Ease returnEaseType = Ease::OutQuad;
    float hitSpeed = 0.35f;  ///< seconds
    float returnSpeed = 0.3f;
    float returnDelay = 0.25f;
    std::vector<Ref<ParticleSystem>> hitParticles;

    void Activation(bool value) { Object().SetActive(value); }
    /// `onHammerEnd` runs at the impact, also when the hammer is put away before it.
    void HitHammer(const SlotSystem& slot, Action onHammerEnd);

    void OnEnabled() override;
    void OnDisabled() override;

private:
    void OnHit();

    Tween hitTween;
    Action _onHammerEnd;
};

}  // namespace game

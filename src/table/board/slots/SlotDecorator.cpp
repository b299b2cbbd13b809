/*
 * Plays a slot's particles and its scale shake on request, skipping single effects that aren't
 * set.
 */
#include "table/board/slots/SlotDecorator.h"

#include "engine/render/ParticleSystem.h"

namespace game {

void SlotDecorator::OnDisabled() {
    // A shake that is cut short would leave the slot out of shape.
    _openSequence.Complete();
}

void SlotDecorator::OnPlayOpenSequence() {
    // Finishes a shake that is still running, so that the new one doesn't start from a distorted
    // scale.
    _openSequence.Complete();
    _openSequence = Tween::ShakeScale(Transform(), 0.25f, 0.25f, 10);
    if (appearingParticle) appearingParticle->Play();
    if (!confettiParticles.empty()) StartSteps(PlayConfettiParticles());
}

StepSequence SlotDecorator::PlayConfettiParticles() {
    // The size is read again after each frame's wait, so the index stays in range if the list
    // shrinks.
    for (std::size_t i = 0; i < confettiParticles.size(); ++i) {
        confettiParticles[i]->Play();
        co_await NextFrame();
    }
}

void SlotDecorator::OnPlayMergeableParticle() {
    if (OutlineTransform) OutlineTransform->SetActive(true);
    // Repeated calls leave a running effect alone instead of starting it over.
    if (mergeableParticle && !mergeableParticle->IsPlaying()) mergeableParticle->Play();
}

void SlotDecorator::OnStopMergeableParticle() {
    if (OutlineTransform) OutlineTransform->SetActive(false);
    if (mergeableParticle) mergeableParticle->Stop();
}

void SlotDecorator::OnPlayDisappearingParticle() {
    if (disappearParticle) disappearParticle->Play();
}

void SlotDecorator::PlayMerged(vec4 color) {
    for (const Ref<ParticleSystem>& particles : mergedParticles) {
        particles->Style.Colors.front() = color;
        particles->Play();
    }
}

}  // namespace game

/*
 * Animates the mark on enabling, and lets its particles play on after the mark itself is
 * destroyed.
 */
#include "table/board/coins/QuestionMark.h"

#include "engine/render/ParticleSystem.h"
#include "table/board/look/Opening.h"

namespace game {

void QuestionMark::OnEnabled() { _openSequence = PlayOpening(Transform(), {0.5f, 1.25f, 0.75f, 1}); }

void QuestionMark::OnDisabled() { _openSequence.Kill(); }

void QuestionMark::Destroy() {
    if (disappearingParticle) {
        // Detached first, so that the particles do not go with the object destroyed below.
        disappearingParticle->Detach();
        disappearingParticle->Play();
    }
    Object().Destroy();
}

}  // namespace game

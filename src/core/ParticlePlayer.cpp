/*
 * Plays the effect only after its object is active and, if asked, detached; a stop hides the
 * object again, which the next PlayParticle undoes first.
 */
#include "core/ParticlePlayer.h"

#include "engine/render/ParticleSystem.h"

namespace game {

void ParticlePlayer::PlayParticle(bool setParentNull, bool destroyAfterPlay, float destroyTimer) {
    GameObject& effect = ParticleSystem->Object();
    effect.SetActive(true);
    if (setParentNull) effect.SetParent(nullptr);
    ParticleSystem->Play();
    if (destroyAfterPlay) effect.Destroy(destroyTimer);
}

void ParticlePlayer::StopParticle() {
    ParticleSystem->Stop();
    ParticleSystem->Object().SetActive(false);
}

}  // namespace game

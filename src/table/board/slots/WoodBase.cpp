/*
 * Keeps the hits shown on a cover, and plays the crush particles at each update, the first
 * included.
 */
#include "table/board/slots/WoodBase.h"

#include "engine/render/ParticleSystem.h"
#include "engine/render/WorldSign.h"

namespace game {

void WoodBase::UpdateWoodDamage(int damageCount) {
    _shownDamage = damageCount;
    WoodCrushParticle->Play();
    WoodDamageCountText->Text = std::to_string(damageCount);
}

}  // namespace game

#pragma once

#include "core/Engine.h"

namespace engine {
class ParticleSystem;
class WorldText;
}  // namespace engine

namespace game {

/// One wooden cover on the places of a slot, with the hits that it still takes.
class WoodBase : public Component {
public:
    Ref<WorldText> WoodDamageCountText;
    Ref<ParticleSystem> WoodCrushParticle;

    void UpdateWoodDamage(int damageCount);
    int ShownDamage() const { return _shownDamage; }

private:
    int _shownDamage = 0;
};

}  // namespace game

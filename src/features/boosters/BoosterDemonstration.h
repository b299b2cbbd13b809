#pragma once

#include <map>
#include <string>

#include "core/Engine.h"
#include "core/Enumerations.h"

namespace game {

struct DemonstrationPlay;

/// Plays over and over, in its object's rectangle, what a booster does: `assets/boosters/demonstrations.json`.
class BoosterDemonstration : public Component {
public:
    explicit BoosterDemonstration(BoosterTypes type);

    void OnCreated() override;
    void OnEnabled() override;
    void OnDisabled() override;

private:
    StepSequence Play();
    /// Everything back to where the play begins.
    void Reset();

    const DemonstrationPlay& _play;
    std::map<std::string, Ref<GameObject>> _pieces;
};

}  // namespace game

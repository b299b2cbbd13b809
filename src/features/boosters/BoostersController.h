#pragma once

#include "core/Engine.h"

namespace game {

class BoosterMenuUI;
struct GameStateChangedEParams;

/// Shows the booster bar in normal play and hides it in challenge levels.
class BoostersController : public Component {
public:
    Ref<BoosterMenuUI> boosterMenu;

    void ActivationBoosterMenu(bool value);

    void OnEnabled() override;
    void OnDisabled() override;

private:
    void OnGameStateChanged(const GameStateChangedEParams& parameters);
};

}  // namespace game

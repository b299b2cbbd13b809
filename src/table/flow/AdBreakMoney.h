#pragma once

#include "core/Engine.h"

namespace game {

/// Money for the player's patience, on the panel that announces an interstitial. Whoever shows it, shows it for one break.
class AdBreakMoney : public Component {
public:
    void OnDisabled() override { Object().SetActive(false); }

    void CollectMoney();
};

}  // namespace game

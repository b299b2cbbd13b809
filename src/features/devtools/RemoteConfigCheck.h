#pragma once

#include "core/Engine.h"

namespace game {

/// Writes every minute which test group the player is in, by the service and by what the game took over.
class RemoteConfigCheck : public Component {
public:
    void OnFrame() override;

private:
    float _counter = 0;
};

}  // namespace game

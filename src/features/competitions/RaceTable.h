#pragma once

#include "core/Engine.h"

namespace game {

class RaceLine;

/// Shows the race all the time, where the boosters would be; so only in a game without boosters.
class RaceTable : public Component {
public:
    Ref<GameObject> RaceUi;
    Ref<RaceLine> racers;

    void OnFrame() override;

private:
    float _updateTimeElapsed = 1;
};

}  // namespace game

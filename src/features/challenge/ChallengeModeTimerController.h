#pragma once

#include <string>

#include "core/Engine.h"

namespace game {

/// The clock of a challenge level. It runs while it is enabled, the level is played and no
/// panel lies over it; at its end the level fails.
class ChallengeModeTimerController : public Singleton<ChallengeModeTimerController> {
public:
    float timeLeft = 0;
    float maxTimer = 1;

    void SetMaxTimer(float seconds) { maxTimer = seconds; }
    void SetTimerLeftValue(float seconds);
    void AddTime(float seconds) { SetTimerLeftValue(timeLeft + seconds); }

    void OnFrame() override;

private:
    std::string _shown;
};

}  // namespace game

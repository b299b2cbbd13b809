#pragma once

#include <vector>

#include "core/Engine.h"

namespace engine {
class Label;
}

namespace game {

class RaceLine;
struct RaceCurrentData;

/// Slides in for some seconds when the player's rank has changed, and when he comes to the table. It lies on the header,
/// which can be missed for a moment; coins and buttons can't.
class SmallRaceManager : public Singleton<SmallRaceManager> {
public:
    Ref<GameObject> raceContainer;
    Ref<RaceLine> racers;
    Ref<Label> RaceTimeText;

    void ShowRace(const std::vector<RaceCurrentData>& players);

    void OnEnabled() override;
    void OnDisabled() override;

private:
    void LieOnHeader();

    static constexpr float kHidden = -1000;
    Tween _moveTween, _greetingTween;
};

}  // namespace game

#pragma once

#include <array>
#include <vector>

#include "features/competitions/PlayersDataCreator.h"

namespace engine {
class Label;
}

namespace game {

namespace kit {
struct Place;
}

/// All racers on one line between start and finish.
class RaceLine : public Component {
public:
    static RaceLine& AddTo(GameObject& parent, const kit::Place& place);
    /// The face of each racer; the player's own is in the middle.
    static constexpr std::array<const char*, PlayersDataCreator::kRacers> kFaces{"fox", "panda", "player", "tiger",
                                                                                 "frog"};

    /// They walk to their new places, each behind the one that is ahead of him.
    void Show(const std::vector<RaceCurrentData>& players, float seconds);

private:
    std::array<Ref<GameObject>, PlayersDataCreator::kRacers> _racers;
    std::array<Ref<Label>, PlayersDataCreator::kRacers> _ranks;
};

}  // namespace game

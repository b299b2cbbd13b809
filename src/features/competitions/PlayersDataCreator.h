#pragma once

#include <vector>

#include "core/Engine.h"

namespace game {

struct RaceTypes;

/// One racer in the standings.
struct RaceCurrentData {
    int PlayerId = 0;         ///< 0 to 4
    float SliderValue = 0;    ///< 0.2 at the start, 1 at the finish
    int Order = 1;            ///< rank
    float CurrentTarget = 0;  ///< how far he is, in levels
};

/// Works out the standings of the race: the player's from his level, those of the four simulated racers from curves over the
/// time, which stay close to the player. What a racer has reached is remembered, and never lost.
class PlayersDataCreator {
public:
    static constexpr int kRacers = 5;
    static constexpr int kPlayer = 2;

    PlayersDataCreator(const RaceTypes& race, DateTime startDate, int targetCoin, float targetCoinFirst);

    /// In the order of the racers. May end the race, as a simulated racer can finish.
    std::vector<RaceCurrentData> GetPlayersData() const;
    /// How far the player is: his level, and a tenth for each further coin of the highest value.
    static float GetLevelTarget();

private:
    RaceCurrentData SimulatedRacer(int racer) const;
    float OwnPace(int racer) const;
    /// Lets some of those who fall back behind the player catch up a little.
    float CatchUp(int racer, float progress) const;
    void RefreshMarks() const;
    float SliderValueOf(float progress) const;
    const auto& AiOf(int racer) const;

    const RaceTypes& _race;
    float _target, _start, _player;
    float _timeShare;
    int _raceNumber;  ///< from 1
};

}  // namespace game

#pragma once

#include <array>
#include <string>
#include <vector>

#include "engine/Record.h"

namespace game {

/// One participant of the tournament, as it is saved.
struct ZazEzuzGamerData {
    int zazEzuzPlayerType = 0;  ///< 1 is the player, 0 an opponent
    std::string Name;
    float Score = 0;
    int Rank = 0;
    int zazEzuzOpponentCurveType = 0;  ///< which authored curve, from 1; 0 for the player
    FIELDS(zazEzuzPlayerType, Name, Score, Rank, zazEzuzOpponentCurveType)

    bool IsPlayer() const { return zazEzuzPlayerType == 1; }
};

/// All participants in the order of their ranks: the player and 49 simulated opponents.
struct ZazEzuzField {
    static constexpr int kOpponents = 49;
    /// What a checkpoint is worth, the more the longer the player goes on without giving up. The first one is never scored.
    static constexpr std::array<int, 5> kMultiplierValues{1, 2, 4, 6, 10};

    std::vector<ZazEzuzGamerData> gamerDatas;
    FIELDS(gamerDatas)

    static ZazEzuzField Create(const std::vector<std::string>& opponentNames, int curveCount);

    /// Null only in a damaged list.
    ZazEzuzGamerData* Player();
    /// Moves the opponents on; nobody loses points. `periods` is how many eight minutes the whole tournament has.
    void ScoreOpponents(const std::vector<std::vector<float>>& curves, float timeShare, int periods, bool isSlowed);
    /// Sorts by points. Of equal ones, who was ahead stays ahead.
    void Rank();

    /// What a player who never gave up would have after so many checkpoints.
    static int HighestScore(int checkPoints, int scorePerCheckPoint);
    /// Until the first 2 o'clock at night that is at least four hours away.
    static double SecondsUntilEnd(engine::DateTime now);
};

}  // namespace game

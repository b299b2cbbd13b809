#pragma once

#include <cstdint>
#include <vector>

#include "core/records/Gifts.h"
#include "engine/Record.h"

namespace game {

/// One authored race: its prizes and how fast the others are.
struct RaceTypes {
    enum class RaceRewardTypes : uint8_t {
        COIN,
        ENERGY,
        SKIP_IT,
        FREE_MOVE,
        UNDO,
        SHUFFLE,
        REVERSE,
        HEARTH,
        HEARTH_WITH_SECONDS,
        RENT,
        TIME_FREEZE,
        HAMMER,
    };

    struct RewardData {
        RaceRewardTypes RaceRewardType{};
        std::vector<int> RewardCounts;  ///< for each rank, the winner's first
        FIELDS(RaceRewardType, RewardCounts)
    };

    struct AiData {
        /// Over the share of the race's time that has passed. At 0.8 a racer reaches what he aims at.
        std::vector<float> Curve;
        /// What he aims at in the last fifth of the time, in levels beyond the finish.
        float TargetDiff = 0;
        FIELDS(Curve, TargetDiff)
    };

    std::vector<RewardData> RaceRewardsBucket3;
    /// What all aim at before that.
    float AiTargetX = 5;
    std::vector<AiData> AiDatas;  ///< of the four simulated racers
    FIELDS(RaceRewardsBucket3, AiTargetX, AiDatas)

    /// What a rank (from 1) wins: exactly what the screens list and what is paid.
    std::vector<GiftInfos> GetRewards(int rank) const;

    /// All races, in the order in which they are raced; the first follows the last.
    static const std::vector<RaceTypes>& All();
};

}  // namespace game

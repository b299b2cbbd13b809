#pragma once

#include <string>
#include <vector>

#include "core/records/Gifts.h"

namespace game {

/// The authored part of the tournament.
struct ZazEzuzContent {
    std::vector<std::string> OpponentNames;
    /// How fast the opponents score, over the share of the time that has passed.
    std::vector<std::vector<float>> OpponentCurves;
    std::vector<ZazEzuzRewardData> RewardDatas;  ///< for each of the first ranks
    FIELDS(OpponentNames, OpponentCurves, RewardDatas)

    /// Ranks behind the listed ones win something small.
    ZazEzuzRewardData GetRewardData(int rank) const;

    static const ZazEzuzContent& Get();
};

std::vector<GiftInfos> ToGiftInfos(const ZazEzuzRewardData& reward);

}  // namespace game

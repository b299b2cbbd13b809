/*
 * Reads the tournament's authored data once, checks it and answers what a rank wins. The check
 * protects the code that later indexes names and divides by the number of curves.
 */
#include "features/competitions/ZazEzuzContent.h"

#include <algorithm>

#include "core/Authored.h"
#include "features/competitions/ZazEzuzField.h"
#include "features/rewards/GiftKind.h"

namespace game {

namespace {

void CheckTournament(const ZazEzuzContent& content) {
    // ZazEzuzField::Create takes one name for each opponent by index, so fewer would be read past
    // the end.
    Demand(content.OpponentNames.size() >= ZazEzuzField::kOpponents, "there must be 49 OpponentNames");
    Demand(!content.OpponentCurves.empty() && std::ranges::none_of(content.OpponentCurves, &std::vector<float>::empty),
           "OpponentCurves need points");
    for (const ZazEzuzRewardData& reward : content.RewardDatas)
        for (const GiftInfos& gift : ToGiftInfos(reward))
            Demand(GiftKind::Of(gift.GiftType) && gift.GiftAmount > 0, "this reward can't be given");
}

}  // namespace

ZazEzuzRewardData ZazEzuzContent::GetRewardData(int rank) const {
    // Ranks count from 1: with three entries, rank 3 gets the last one, while rank 4 and also rank
    // 0 get the fallback.
    if (rank >= 1 && rank <= static_cast<int>(RewardDatas.size())) return RewardDatas[rank - 1];
    return {{{GiftTypes::heart_with_second, 900}}};
}

const ZazEzuzContent& ZazEzuzContent::Get() {
    // Read at the first call; later calls return the same object, so references to it stay valid.
    static const auto content = ReadAuthored<ZazEzuzContent>("competitions/tournament.json", CheckTournament);
    return content;
}

std::vector<GiftInfos> ToGiftInfos(const ZazEzuzRewardData& reward) {
    std::vector<GiftInfos> gifts;
    for (const ZazEzuzRewardDataSingle& gift : reward.Rewards) gifts.push_back({gift.GiftType, gift.Amount});
    return gifts;
}

}  // namespace game

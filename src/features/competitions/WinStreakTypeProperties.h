#pragma once

#include <vector>

#include "core/records/Gifts.h"

namespace game {

/// One authored streak: how many wins it takes, and what is given on the way.
struct WinStreakTypeProperties {
    int LevelCount = 50;
    std::vector<WinStreakGiftData> GiftList;
    FIELDS(LevelCount, GiftList)

    /// What a step gives, or null. The last step's is the final gift.
    const WinStreakGiftData* GetGifts(int step) const;

    /// In the order in which they are played; the first follows the last.
    static const std::vector<WinStreakTypeProperties>& All();
};

/// The same gifts as the gift box knows them.
std::vector<GiftInfos> ToGiftInfos(const WinStreakGiftData& step);

}  // namespace game

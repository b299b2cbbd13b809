/*
 * Reads the authored win streaks, checks them, and finds or converts the gifts of a step. The
 * check goes through GetGifts and ToGiftInfos themselves, so the data is tested by the same
 * lookups that the game uses later.
 */
#include "features/competitions/WinStreakTypeProperties.h"

#include "core/Authored.h"
#include "features/rewards/GiftKind.h"

namespace game {

namespace {

void CheckStreaks(const std::vector<WinStreakTypeProperties>& streaks) {
    Demand(!streaks.empty(), "there must be a streak");
    for (const WinStreakTypeProperties& streak : streaks) {
        // A streak ends early by the claim of this gift, so it must exist. Together with the range
        // below it also forces LevelCount to be at least 1.
        Demand(streak.GetGifts(streak.LevelCount), "the step LevelCount needs the final gift");
        for (const WinStreakGiftData& step : streak.GiftList) {
            Demand(step.GiftLevelIndex > 0 && step.GiftLevelIndex <= streak.LevelCount,
                   "GiftLevelIndex must lie between 1 and LevelCount");
            for (const GiftInfos& gift : ToGiftInfos(step))
                Demand(GiftKind::Of(gift.GiftType) && gift.GiftAmount > 0, "this gift can't be given");
        }
    }
}

}  // namespace

const WinStreakGiftData* WinStreakTypeProperties::GetGifts(int step) const {
    // A step listed without gifts counts as having none. If a step is listed twice, the first
    // entry with gifts is taken.
    for (const WinStreakGiftData& gifts : GiftList)
        if (gifts.GiftLevelIndex == step && !gifts.GiftList.empty()) return &gifts;
    return nullptr;
}

const std::vector<WinStreakTypeProperties>& WinStreakTypeProperties::All() {
    static const auto streaks =
        ReadAuthored<std::vector<WinStreakTypeProperties>>("competitions/win-streaks.json", CheckStreaks);
    return streaks;
}

std::vector<GiftInfos> ToGiftInfos(const WinStreakGiftData& step) {
    // In the order of WinStreakGiftTypes
    using enum GiftTypes;
    // The enum's number is the index, so number 2 gives rent. A kind added or moved there needs
    // the same change here.
    static constexpr GiftTypes kKinds[] = {gold,    free_move,         rent,  undo, reverse, skipit, heart,
                                           shuffle, heart_with_second, hammer};
    std::vector<GiftInfos> gifts;
    for (const GiftsInfo& gift : step.GiftList)
        gifts.push_back({kKinds[static_cast<int>(gift.GiftType)], gift.GiftAmount});
    return gifts;
}

}  // namespace game

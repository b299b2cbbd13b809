#pragma once

#include <string>
#include <vector>

#include "core/Enumerations.h"
#include "engine/Record.h"

// What the game can give to a player. Amounts are counts, or seconds for hearts that last a while.
namespace game {

struct GiftInfos {
    GiftTypes GiftType{};
    int GiftAmount = 0;
    FIELDS(GiftType, GiftAmount)
};

struct GiftsInfo {
    WinStreakGiftTypes GiftType{};
    int GiftAmount = 0;
    FIELDS(GiftType, GiftAmount)
};

/// The gifts of one step of a win streak.
struct WinStreakGiftData {
    int GiftLevelIndex = 0;
    std::vector<GiftsInfo> GiftList;
    FIELDS(GiftLevelIndex, GiftList)
};

struct ZazEzuzRewardDataSingle {
    GiftTypes GiftType{};
    int Amount = 0;
    FIELDS(GiftType, Amount)
};

struct ZazEzuzRewardData {
    std::vector<ZazEzuzRewardDataSingle> Rewards;
    FIELDS(Rewards)
};

/// One field of the spin wheel.
struct SpinItemInject {
    int Percent = 0;
    std::string Sprite;
    int Amount = 0;
    GiftTypes SpinItemtype{};
    FIELDS(Percent, Sprite, Amount, SpinItemtype)
    friend bool operator==(const SpinItemInject&, const SpinItemInject&) = default;
};

}  // namespace game

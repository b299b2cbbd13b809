/*
 * Bundles what a coin spawn needs: kind, reason, coin index and target place.
 */
#pragma once

#include <string>

#include "core/Engine.h"

namespace engine {
class Material;
}

namespace game {

class SlotPlacePoint;
// The fixed underlying type makes the enum complete here, so it can be a member by value without
// its list of values.
enum class CoinUsageType : unsigned char;

enum class CoinSpawnReason {
    ByCreatingLevel,
    ByDeal,
    ByShuffle,
    AfterMerge,
    ByOfferedRewardCoin,
    ByClaimedRewardCoin,
    ConvertFromHiddenCoin,
    RevertByRainbowCoin,
    RevertByBomb,
    RevertByLockedCoin,
    ConvertFromIcedCoin
};

/// What coin to make, and for which place.
struct SpawnCoinParameters {
    CoinUsageType coinUsageType{};
    // Left unset, this reads as ByCreatingLevel, the enumerator with value 0.
    CoinSpawnReason coinSpawnReason{};
    int spawnableCoinIndex = 0;
    std::string guiid;
    Ref<SlotPlacePoint> slotPlacePoint;
};

}  // namespace game

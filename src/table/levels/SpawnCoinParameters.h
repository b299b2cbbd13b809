#pragma once

#include <string>

#include "core/Engine.h"
#include "core/Enumerations.h"

namespace game {

class SlotPlacePoint;

/// What coin to make, and for which place.
struct SpawnCoinParameters {
    CoinUsageType coinUsageType{};
    CoinSpawnReason coinSpawnReason{};
    int spawnableCoinIndex = 0;
    std::string guiid;
    Ref<SlotPlacePoint> slotPlacePoint;
};

}  // namespace game

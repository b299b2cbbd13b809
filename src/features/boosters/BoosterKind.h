#pragma once

#include "core/Enumerations.h"
#include "core/EventTypes.h"
#include "reports/ads/AdsController.h"
#include "reports/ads/RVCapControllers.h"
#include "reports/analytics/EconomyRecord.h"

namespace game {

struct PlayerData;
struct RemoteConfigData;

/// What sets one booster apart from the others.
struct BoosterKind {
    BoosterTypes type;
    const char* title;
    const char* icon;

    int PlayerData::*count;
    int PlayerData::*usedCountInCheckpoint;  ///< null: uses aren't counted for each checkpoint
    bool PlayerData::*isUnlocked;            ///< null: never locked

    int RemoteConfigData::*price;
    int RemoteConfigData::*activationStage;  ///< null: no stage unlocks it
    int RemoteConfigData::*buyCount;         ///< how many are bought at once

    game::ItemName itemName;
    AdsController::RewardTypes videoReward;
    const char* videoPlacement;
    CapFinder videoCap;

    // While it is at work, no other booster is. `None` where it has no such event.
    EventTypesBooster started;
    EventTypesBooster ended;
    EventTypesBooster canceled;
    EventTypesBooster refused;  ///< the player tapped what it can't be used on

    /// Throws for kinds that can't be owned.
    static const BoosterKind& Of(BoosterTypes type);
};

}  // namespace game

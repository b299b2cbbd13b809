#pragma once

#include <vector>

#include "engine/Record.h"

namespace game {

/// When full-screen advertising between actions is due. Read from a JSON text; what the text leaves out is 0 or empty.
struct InterstitialAdsSetup {
    float MaxIdleTimer = 0;
    float CoinOfferMaxTimer = 0;
    float PassedTimeAfterLastAdShowLimit = 0;
    int RequiredTargetForShowInterstitial = 0;
    std::vector<int> RequiredMergeCountAfterAdShowInterstitial;
    std::vector<float> RequiredTimePassAfterLastAdShow;

    FIELDS(MaxIdleTimer, CoinOfferMaxTimer, PassedTimeAfterLastAdShowLimit, RequiredTargetForShowInterstitial,
           RequiredMergeCountAfterAdShowInterstitial, RequiredTimePassAfterLastAdShow)
};

struct RVCapForSessionsDataStructure {
    int Day = 0;
    int RVCap = 0;

    FIELDS(Day, RVCap)
};

/// How many rewarded videos a day of play allows.
struct RVCapForSessionsDataContainer {
    std::vector<RVCapForSessionsDataStructure> RVCapDataList{{1, 8}, {2, 7}, {3, 5}, {4, 5}, {5, 5}, {6, 5}};

    /// The entry of that day, or null.
    const RVCapForSessionsDataStructure* GetRvCapLimitBySessionNumber(int number) const;
    const RVCapForSessionsDataStructure* GetLastRVCapData() const;

    FIELDS(RVCapDataList)
};

/// The ZazEzuz tournament's switches.
struct ZazEzuzSetup {
    bool Active = false;
    int ActivationCheckPoint = 0;
    int AddScorePerCompleteCheckpoint = 0;
    int OfferNewRaceDelayInSeconds = 0;

    FIELDS(Active, ActivationCheckPoint, AddScorePerCompleteCheckpoint, OfferNewRaceDelayInSeconds)
};

/// Hearts of the whole game, in spite of the name: how many, and the seconds that one takes to refill.
struct ChallengeModeHeartSetup {
    int CModeHeartCount = 5;
    int CModeHeartRefillPeriod = 1800;
};

/// What a player who never bought anything is given when the caps of rewarded videos are released.
struct RVCapRemoteData {
    int RVReleasedCapForFreeMove = 6;
    int RVReleasedCapForHammer = 6;
    int RVReleasedCapForReverse = 6;
    int RVReleasedCapForShuffle = 6;
    int RVReleasedCapForUndo = 6;
    int RVReleasedCapForRevive = 6;
    int RVReleasedCapForRent = 6;
    int RVReleasedCapForHeart = 6;
    bool ActivateBanner = true;
};

}  // namespace game

#pragma once

#include <string>

#include "core/Enumerations.h"

namespace game {

/// What the shop's shelves depend on.
struct ShopSituation {
    bool isFullPage = false;
    bool ownsNoAds = false;
    bool newCoinPacksActive = true;
    int coinPacksType = 2;
    int noAds30Versions = 2;
};

/// Whether the shop sells that pack now.
bool IsPackShown(IAPProductType product, const ShopSituation& situation);

/// Whether the shop makes an offer after that many interstitials. The schedule lists the first ones ("1/6/11"); behind its last
/// one, every tenth follows.
bool IsLandingDue(const std::string& schedule, int interstitialCount);

}  // namespace game

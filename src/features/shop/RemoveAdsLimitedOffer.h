#pragma once

#include "core/Engine.h"
#include "core/GenericTimerSystem.h"
#include "features/shop/NoAdsOfferRules.h"

namespace game {

/// Decides what a game without forced advertising costs now. `NOAdsOfferTypeChanged` tells of a change.
class RemoveAdsLimitedOffer : public Singleton<RemoveAdsLimitedOffer> {
public:
    NoAdsOfferType OfferType() const { return _offerType; }
    /// Such as "07h 05m".
    std::string GetFormattedRemainingTime() const { return _offerTimer.GetFormattedRemainingTime(); }

    void OnFirstFrame() override;
    void OnFrame() override;
    void OnFocus(bool hasFocus) override;

private:
    static void TrackTodayLoginAndUpdate();
    NoAdsOfferType GetCurrentNoAdsOfferType();
    void Update();

    NoAdsOfferType _offerType = NoAdsOfferType::NoAds;
    GenericTimerSystem _offerTimer{"NoAdsLimitedOfferTimer", 24 * 3600};
    float _timeSinceLastCheck = 0;
};

}  // namespace game

/*
 * Declares a listener for events from several features, with a private handler for each kind of
 * report. Listen overrides the hook of the base class, and the handlers that take event data get
 * it by const reference, so they read it and leave it unchanged.
 */
#pragma once

#include "features/analytics/AnalyticsListener.h"

namespace game {

// Naming these types is enough here because they are only taken by reference. Code that reads
// their fields needs the full definitions.
struct BoostersCustomParameters;
struct CheckNotificationEParams;
struct HeartCountChangedEventParameters;
struct IAPPurchaseEventParameters;
struct InterstitialEventParameters;
struct InterstitialShowedEventParameters;
struct RaceCompletedEParams;
struct RaceStartEParams;
struct RewardedAdReceivedEventParameters;
struct RewardedEventParameters;
struct RVCapEParams;
struct UIActivationEventParameters;

/// Reports purchases, boosters, advertising, hearts, screens and races.
class FeatureEventListener : public AnalyticsListener {
protected:
    void Listen() override;

private:
    void CustomIAPPurchase(const IAPPurchaseEventParameters& purchase);
    void OnShopClickedManually();
    void OnBoosterCustomEvents(const BoostersCustomParameters& booster);
    void CustomEventInterstitialShowed(const InterstitialShowedEventParameters& ad);
    void CustomRewardedAdReceived(const RewardedAdReceivedEventParameters& video);
    void CustomInsterstitial(const InterstitialEventParameters& ad);
    void CustomRewarded(const RewardedEventParameters& video);
    // Row is fixed at compile time, so each value gives a member function of its own with the same
    // signature.
    template <std::size_t Row>
    void OnRVCapChanged(const RVCapEParams& cap);
    void OnHeartCountChanged(const HeartCountChangedEventParameters& hearts);
    void OnNotificationClick(const CheckNotificationEParams& notification);
    void OnUIActivation(const UIActivationEventParameters& screen);
    void OnRaceStarted(const RaceStartEParams& race);
    void OnRaceCompleted(const RaceCompletedEParams& race);
};

}  // namespace game

/*
 * Stands between the game and the advertising service. Requests to show something pass only if the
 * remote settings and the player's purchases allow that kind, and the service's answers become
 * REWARDED events and calls into AdsController. The first frame loads one rewarded video and one
 * interstitial; after that each load follows from an answer, when an ad was hidden, couldn't be
 * displayed or failed to load. AdsController may be absent when an answer comes, so it is looked
 * up and tested each time.
 */
#include "ads/AdsManager.h"

#include <algorithm>
#include <cmath>

#include "ads/AdsController.h"
#include "analytics/EconomyRecord.h"
#include "core/EventTypes.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/PlayerPrefManager.h"
#include "core/events/GameEvents.h"
#include "remoteconfig/RemoteConfigData.h"
#include "services/Services.h"

namespace game {

namespace {

using services::AdFormat;
using RewardedEvent = RewardedEventParameters::RewardedEventTypes;

constexpr float kInterstitialRetrySeconds = 30;

services::Advertising& Service() { return *services::Services::Current().ads; }

// Raises one REWARDED event for a step in a video's life. The level and count are read at this
// moment, so callers must change the count first if the event is to show the new one.
void Tell(RewardedEvent type, const services::AdInfo& ad, const std::string& errorCode = {}) {
    // The splash scene has no player yet.
    if (!GlobalVariables::GameData) return;
    RewardedEventParameters parameters;
    parameters.RewardedEventType = type;
    parameters.Level = GetSetPlayerDataValues::GetLevel();
    parameters.Placement = ad.placement;
    parameters.Network = ad.network;
    parameters.RewardedCount = GetSetPlayerDataValues::GetRV_Count();
    parameters.ErrorCode = errorCode;
    Raise(EventTypes::REWARDED, parameters);
}

}  // namespace

void AdsManager::OnCreated() {
    Object().KeepAcrossScenes();
    Service().SetListener(this);
}

void AdsManager::OnFirstFrame() {
    GlobalVariables::IsAllAdsInitialized = true;
    LoadRewardedAd();
    Service().Load(AdFormat::Interstitial);
}

// The service was given a bare pointer to this object, so it must be withdrawn before the object
// is gone.
void AdsManager::OnDestroyed() { Service().SetListener(nullptr); }

void AdsManager::LoadRewardedAd() { Service().Load(AdFormat::Rewarded); }

bool AdsManager::CanShowBanner() const {
    auto remote = GlobalVariables::FirebaseRemoteConfigData;
    // Missing remote settings count as permission, here and in the two checks below. An open GDPR
    // popup holds banners back in either case.
    return (!remote || remote->IsBannerActive) && !GlobalVariables::IsGDPRPopupOpen;
}

bool AdsManager::CanShowRewarded() const {
    auto remote = GlobalVariables::FirebaseRemoteConfigData;
    return !remote || remote->IsRewardedAdsActive;
}

bool AdsManager::CanShowInterstitial() const {
    auto remote = GlobalVariables::FirebaseRemoteConfigData;
    // A purchase that removes ads rules out interstitials, while CanShowRewarded doesn't ask about
    // it.
    return (!remote || remote->IsInterstitialActive) && !PlayerPrefManager::NoAdsBought();
}

void AdsManager::OnInterstitialOver() {
    // The old interstitial is used up, so the next is requested before AdsController may go on
    // with a restart.
    Service().Load(AdFormat::Interstitial);
    if (auto* pacing = AdsController::Instance()) pacing->OnInterstitialOver();
}

void AdsManager::ShowAds(AdsTypes type, const std::string& placementName, std::shared_ptr<MProductData> record) {
    if (type == AdsTypes::BANNER && CanShowBanner()) Service().Show(AdFormat::Banner, placementName);
    if (type == AdsTypes::INTERSTITIAL && CanShowInterstitial()) Service().Show(AdFormat::Interstitial, placementName);
    if (type != AdsTypes::REWARD || !CanShowRewarded()) return;
    // Set before the show, so the record is there for answers that come during it. A refused
    // request returns above and leaves the earlier record in place.
    currentMProductdata = std::move(record);
    Service().Show(AdFormat::Rewarded, placementName);
}

// Banners fall through to the second test and so are reported as not ready.
bool AdsManager::IsAdsReady(AdsTypes type) const {
    if (type == AdsTypes::INTERSTITIAL) return CanShowInterstitial() && Service().IsReady(AdFormat::Interstitial);
    return type == AdsTypes::REWARD && CanShowRewarded() && Service().IsReady(AdFormat::Rewarded);
}

void AdsManager::HideBanner() { Service().HideBanner(); }

void AdsManager::OnAdLoaded(AdFormat format, const services::AdInfo& ad) {
    if (format != AdFormat::Rewarded) return;
    _rewardedRetryAttempt = 0;
    Tell(RewardedEvent::LOAD, ad);
}

void AdsManager::OnAdLoadFailed(AdFormat format, const std::string& errorCode) {
    // Interstitials are tried again at a fixed interval; only rewarded videos use the growing
    // delay below.
    if (format != AdFormat::Rewarded) return CallLater(kInterstitialRetrySeconds, [format] { Service().Load(format); });
    // The wait doubles with each failure in a row: 2, 4, 8, 16, 32 and then 64 seconds, where the
    // limit of 6 holds it. A successful load starts the row again.
    _rewardedRetryAttempt = std::min(_rewardedRetryAttempt + 1, 6);
    CallLater(std::exp2(static_cast<float>(_rewardedRetryAttempt)), [this] { LoadRewardedAd(); });
    Tell(RewardedEvent::FAIL_TO_LOAD, {}, errorCode);
}

void AdsManager::OnAdDisplayed(AdFormat format, const services::AdInfo& ad) {
    if (format == AdFormat::Rewarded) Tell(RewardedEvent::SHOW, ad);
}

void AdsManager::OnAdDisplayFailed(AdFormat format, const services::AdInfo& ad, const std::string& errorCode) {
    // A failed show counts as over, so a restart that waits for the interstitial goes on at once
    // instead of at its timeout.
    if (format == AdFormat::Interstitial) return OnInterstitialOver();
    LoadRewardedAd();
    Tell(RewardedEvent::FAIL, ad, errorCode);
}

void AdsManager::OnAdRewardReceived(AdFormat, const services::AdInfo& ad) {
    // The count goes up before anything is told: with 4 videos so far, both the COLLECT event and
    // the events raised by the reward's own callback carry 5.
    GetSetPlayerDataValues::SetRV_Count(GetSetPlayerDataValues::GetRV_Count() + 1);
    ++GlobalVariables::SessionRVCount;
    Tell(RewardedEvent::COLLECT, ad);
    if (auto* relay = AdsController::Instance()) relay->OnGiveRewardedAdReward();
}

void AdsManager::OnAdHidden(AdFormat format, const services::AdInfo& ad) {
    if (format == AdFormat::Interstitial) return OnInterstitialOver();
    LoadRewardedAd();
    // The close callback runs before END is raised, so listeners of END see whatever it changed.
    if (auto* relay = AdsController::Instance()) relay->OnRewardedAdDismissed();
    Tell(RewardedEvent::END, ad);
}

}  // namespace game

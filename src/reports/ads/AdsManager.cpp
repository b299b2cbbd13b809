/*
 * Passes requests for advertising on to a banner, an interstitial and a rewarded unit on the same
 * object, after checking the remote switches, the purchase of a game without ads, the consent
 * popup and whether something full-screen shows already. Start-up runs from OnFirstFrame through
 * InitMaxSdk to InitializeAllAds, either directly or once the app-open ad has had its turn.
 * Several paths can reach that last step, so a global flag lets just the first one through.
 */
#include "reports/ads/AdsManager.h"

#include "core/GlobalVariables.h"
#include "core/PlayerPrefManager.h"
#include "core/remote/RemoteConfigData.h"
#include "kit/quality/QualityController.h"
#include "reports/ads/AppOpenController.h"
#include "reports/ads/Banner.h"
#include "reports/ads/Interstitial.h"
#include "reports/ads/QuietScreen.h"
#include "reports/ads/Rewarded.h"
#include "reports/analytics/EventQueue.h"
#include "services/Advertising.h"

namespace game {

namespace {

constexpr float kLongestWaitForAppOpenAd = 3;

// Null while there are no remote values. The CanShow checks then count their kind as switched on,
// whereas app-open ads count as off.
const RemoteConfigData* RemoteIfLoaded() { return GlobalVariables::FirebaseRemoteConfigData.get(); }

}  // namespace

void AdsManager::AddOnce() {
    if (Instance()) return;
    GameObject::Create("AdsManager", nullptr, [](GameObject& object) {
        object.Add<AdEventManager>();
        auto& manager = object.Add<AdsManager>();
        manager.banner = &object.Add<Banner>();
        manager.interstitial = &object.Add<Interstitial>();
        manager.rewarded = &object.Add<Rewarded>();
    });
}

void AdsManager::OnFirstFrame() {
    // The mediation brings up these services with itself.
    if (auto* queue = EventQueue::Instance())
        queue->FirebaseInitialized = queue->KestruneInitialized = queue->GameAnalyticsInitialized = true;
    // By then the quality of the device is known.
    CallLater(Time::Delta(), [this] { InitMaxSdk(); });
}

void AdsManager::InitMaxSdk() {
    const bool hasAppOpenAds = RemoteIfLoaded() && RemoteIfLoaded()->AppOpenActive;
    if (hasAppOpenAds) {
        // The first app-open ad has the line to itself; whatever becomes of it starts the others.
        CallLater(kLongestWaitForAppOpenAd, [this] { InitializeAllAdsForced(); });
        AppOpenController::LoadAppOpenAd();
    }
    // Asked after LoadAppOpenAd, because that call sets the flag at once for a player who bought
    // the game without ads, and then there is nothing to wait for.
    if (!hasAppOpenAds || GlobalVariables::InitialAppOpenLoadCompleted) InitializeAllAds();
}

void AdsManager::InitializeAllAds() {
    const auto* quality = QualityController::Instance();
    InitializeAllAds(quality && quality->ActiveQuality >= QualityController::QualityTypes::LOW);
}

void AdsManager::InitializeAllAdsForced() { InitializeAllAds(false); }

void AdsManager::InitializeAllAds(bool isSlowPhone) {
    // The flag is set even when the starts below are only scheduled. If the app-open ad answers
    // after 1 second on a slow phone, the forced call at 3 seconds returns here and the delays of
    // 15, 30 and 45 seconds stand.
    if (std::exchange(GlobalVariables::IsAllAdsInitialized, true)) return;
    if (!isSlowPhone) {
        banner->InitializeBannerAds();
        interstitial->Initialize();
        rewarded->Initialize();
        return;
    }
    CallLater(45, [this] { banner->InitializeBannerAds(); });
    CallLater(30, [this] { interstitial->Initialize(); });
    CallLater(15, [this] { rewarded->Initialize(); });
}

void AdsManager::MAXDebugger() { services::Advertising::Current().ShowDebugger(); }

bool AdsManager::CanShowBanner() const {
    return (!RemoteIfLoaded() || RemoteIfLoaded()->IsBannerActive) && !PlayerPrefManager::NoAdsBought() &&
           !GlobalVariables::IsGDPRPopupOpen;
}

// Unlike the other two kinds, this one depends on neither the purchase nor the consent popup.
bool AdsManager::CanShowRewarded() const { return !RemoteIfLoaded() || RemoteIfLoaded()->IsRewardedAdsActive; }

bool AdsManager::CanShowInterstitial(bool IsShowCall) const {
    return (!RemoteIfLoaded() || RemoteIfLoaded()->IsInterstitialActive) && !PlayerPrefManager::NoAdsBought() &&
           !GlobalVariables::IsGDPRPopupOpen && (IsShowCall || !QuietScreen::IsShown(QuietScreen::Kind::Sells));
}

bool AdsManager::IsShowingFullScreenAd() const { return interstitial->IsShowing() || IsRewardAwaited(); }

bool AdsManager::IsRewardAwaited() const { return rewarded->IsShowing(); }

void AdsManager::ShowAds(AdsTypes type, const std::string& placementName, std::shared_ptr<MProductData> record) {
    // Handled before the full-screen check, so a banner can be asked for while an interstitial or
    // a video shows.
    if (type == AdsTypes::BANNER) {
        if (CanShowBanner()) banner->ShowBanner();
        return;
    }
    if (IsShowingFullScreenAd()) return;
    if (type == AdsTypes::INTERSTITIAL) {
        if (CanShowInterstitial(true)) interstitial->ShowInterstitial(placementName);
    } else if (CanShowRewarded()) {
        // Replaced on each permitted request, also by null, so that no record of an earlier video
        // stays behind.
        currentMProductdata = std::move(record);
        rewarded->ShowRewardedAd(placementName);
    }
}

bool AdsManager::IsAdsReady(AdsTypes type) const {
    if (IsShowingFullScreenAd()) return false;
    if (type == AdsTypes::INTERSTITIAL) return CanShowInterstitial(false) && interstitial->IsReady();
    return type == AdsTypes::REWARD && CanShowRewarded() && rewarded->IsReady();
}

void AdsManager::HideBanner() { banner->HideBanner(); }

}  // namespace game

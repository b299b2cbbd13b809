/*
 * Offers the consent popup where the remote values ask for it, and keeps the banner away while it
 * is open.
 */
#include "reports/ads/GDPRController.h"

#include "core/CurrentGame.h"
#include "core/GlobalVariables.h"
#include "core/remote/RemoteConfigData.h"
#include "kit/SafeArea.h"
#include "reports/ads/AdsManager.h"
#include "services/Advertising.h"
#include "services/Services.h"

namespace game {

void GDPRController::OnEnabled() {
    const bool isActive = Remote().GDPRActive;
    GDPRButton->SetActive(isActive);
    Log(LogKind::Info, std::string("GDPR status = ") + (isActive ? "True" : "False"));
}

void GDPRController::GetGDPR() {
    if (Remote().GDPRActive) services::Services::Current().ads->ShowConsentFlow(&OnPopupOpened, &OnPopupClosed);
}

void GDPRController::OnPopupOpened() {
    // Besides hiding the banner, this flag makes AdsManager refuse new banners and interstitials.
    GlobalVariables::IsGDPRPopupOpen = true;
    if (auto* ads = AdsManager::Instance()) ads->HideBanner();
}

void GDPRController::OnPopupClosed() {
    // Must be cleared before the request below, which CanShowBanner would otherwise turn down.
    GlobalVariables::IsGDPRPopupOpen = false;
    if (auto* ads = AdsManager::Instance()) ads->ShowAds(AdsManager::AdsTypes::BANNER, "BANNER");
    if (auto* area = SafeArea::Instance()) area->SetSafeArea();
}

}  // namespace game

/*
 * Fills the page from HeartController's current state, on enabling and again on each frame, so the
 * timer and the buttons keep up without events.
 */
#include "table/flow/BuyHeartPage.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Label.h"
#include "reports/notifications/PushNotificationManager.h"
#include "table/flow/HeartController.h"

namespace game {

void BuyHeartPage::Refresh() {
    const HeartController& hearts = *HeartController::Instance();
    const HeartController::Offer offer = hearts.GetOffer();
    // The page may have fewer icons than the player has hearts: 7 hearts on 5 icons light all 5.
    const int shown = Clamp(hearts.currentHeartAmount, 0, static_cast<int>(heartsList.size()));
    for (int i = 0; i < static_cast<int>(heartsList.size()); ++i)
        heartsList[static_cast<std::size_t>(i)]->SetActive(i < shown);
    heartTimerTitleText->SetText(offer.title);
    heartTimerText->SetText(offer.time);
    buyButton->SetActive(offer.canBuy);
    buyWithRVButton->SetActive(offer.canWatchVideo);
    openNotificationsButton->SetActive(Remote().PushNotificationActive &&
                                       !PushNotificationManager::IsPushNotificationPermissionGranted());
    // Exactly one of the two is active when a page has both; pages outside a chain leave them
    // unset.
    if (nextSectionButton) nextSectionButton->SetActive(!hearts.HasHeartRanOut());
    if (closeButton) closeButton->SetActive(hearts.HasHeartRanOut());
}

}  // namespace game

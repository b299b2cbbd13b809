/*
 * Reacts to the end of an interstitial during play: the shop button pulses, and on scheduled
 * counts an offer follows. The offers alternate between the popup for a game without ads and the
 * shop itself, by a counter kept in the preferences.
 */
#include "features/shop/ShopUIController.h"

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "features/shop/ShopOfferController.h"
#include "features/shop/ShopRules.h"
#include "kit/UIShowController.h"
#include "reports/ads/BeforeInterstitialShowPanel.h"
#include "table/flow/GamePlayUIController.h"

namespace game {

void ShopUIController::ShopOpenButtonBlink(const InterstitialEventParameters& interstitial) {
    if (interstitial.InterstitalEventType != InterstitialEventParameters::InterstitialEventTypes::END) return;
    if (!GameStateManager::Instance()->CheckGameState(GameStates::PLAYING)) return;
    Pose& button = ShopPanelOpenButton->Transform();
    Tween& pulse = GamePlayUIController::Instance()->ShopPanelOfferTween;
    pulse.Kill();
    // A pulse cut short may leave the button enlarged, and the new one should start from its
    // normal size.
    button.SetLocalScale(1);
    pulse = Tween::ScaleTo(button, 1.4f, 1).Ease(Ease::InBounce).Loops(2, true);
    pulse.OnComplete([shown = Ref<GameObject>(ShopPanelOpenButton)] { shown->Transform().SetLocalScale(1); });
    LandAfterInterstitial(interstitial.InterCount);
}

void ShopUIController::LandAfterInterstitial(int interstitialCount) {
    constexpr const char* kLandings = "InterPopUpShowCount";
    if (!IsLandingDue(Remote().ShopLandingAfterInter, interstitialCount)) return;
    // The panel that announced the interstitial is about to close.
    const auto* queue = UIShowController::Instance();
    // Any other open panel makes this landing lapse; the counter stays as it is, so the next one
    // makes the same kind of offer.
    if (queue->IsShowingUI() && !queue->IsShowing(BeforeInterstitialShowPanel::Instance())) return;
    const int landings = Preferences::GetInt(kLandings);
    // A count of 0 offers the popup, 1 opens the shop, 2 offers the popup again.
    if (landings % 2 == 1)
        Raise(EventTypes::SHOP_BUTTON_CLICKED, OpenShopEParams{ShopOpenType::Normal, ShopOpenFrom::ShopOffer});
    else
        ShopOfferController::Instance()->OfferRemoveAds(false);
    Preferences::SetInt(kLandings, landings + 1);
}

}  // namespace game

/*
 * Keeps an offer's button on its coins and ends the offer when its time is up or its front coin is
 * gone. The countdown starts only after that coin has settled.
 */
#include "table/offers/FreeAdController.h"

#include "engine/render/Camera.h"
#include "engine/ui/Image.h"
#include "reports/ads/AdsManager.h"
#include "table/board/look/BoardLayout.h"
#include "table/board/slots/SlotSystem.h"
#include "table/offers/CoinOfferTransparent.h"
#include "table/offers/CoinOfferWithRewardedAd.h"

namespace game {

void FreeAdController::OnFrame() {
    const CoinList& coins = Object().Get<CoinOfferWithRewardedAd>()->coinList;
    if (!coins.front()) return TimerCompleted();
    if (!static_cast<const CoinOfferTransparent&>(*coins.front()).HasSettled()) return;
    // The button is placed before it is turned on, so it doesn't appear elsewhere first.
    FollowCoins();
    freeAdIconObject->SetActive(true);
    const auto* ads = AdsManager::Instance();
    // Time stands still during a full-screen ad.
    if (ads && ads->IsShowingFullScreenAd()) return;
    timer -= Time::Delta();
    timerImage->SetFillAmount(timer / timerInitialValue);
    if (timer <= 0) TimerCompleted();
}

void FreeAdController::FollowCoins() {
    const Camera* camera = Camera::Main();
    const auto& lowest = Object().Get<CoinOfferWithRewardedAd>()->coinList.front();
    if (!camera || !lowest) return;
    const vec3 coin = lowest->Transform().Position();
    const auto onCanvas = [camera](vec3 place) { return Canvas::FromPixels(vec2(camera->WorldToScreen(place))); };
    const vec2 middle = onCanvas(coin);
    // Projects a point one coin radius to the side to get the radius in canvas units.
    const float radius = onCanvas(coin + vec3(BoardLayout::Get().Coin.Radius, 0, 0)).x - middle.x;
    Rect().SetAnchoredPosition(middle - vec2(0, radius));
    // The outer object becomes 1.3 radii wide: for a radius of 100 and a width of 138 the scale is
    // 130 / 138.
    Transform().SetLocalScale(1.3f * radius / Rect().SizeDelta().x);
}

void FreeAdController::TimerCompleted() {
    // Detached first, as Remove destroys the offer to which the slot refers.
    if (parentSlotSystem) parentSlotSystem->SetAttachedCoinOffer(nullptr);
    Object().Get<CoinOfferWithRewardedAd>()->Remove();
}

}  // namespace game

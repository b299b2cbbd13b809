#include "table/offers/FreeAdController.h"

#include "engine/render/Camera.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "reports/ads/AdsManager.h"
#include "table/board/slots/SlotSystem.h"
#include "table/offers/CoinOfferTransparent.h"
#include "table/offers/CoinOfferWithRewardedAd.h"

namespace game {

void FreeAdController::OnFrame() {
    const CoinList& coins = Object().Get<CoinOfferWithRewardedAd>()->coinList;
    if (!coins.front()) return TimerCompleted();
    if (!static_cast<const CoinOfferTransparent&>(*coins.front()).HasSettled()) return;
    FollowCoins();
    freeAdIconObject->SetActive(true);
    const auto* ads = AdsManager::Instance();
    if (ads && ads->IsShowingFullScreenAd()) return;
    timer -= Time::Delta();
    timerImage->SetFillAmount(timer / timerInitialValue);
    if (timer <= 0) TimerCompleted();
}

void FreeAdController::FollowCoins() {
    const Camera* camera = Camera::Main();
    if (!camera) return;
    constexpr vec2 kBelow{0, -145};
    const Ref<CoinBase>& last = Object().Get<CoinOfferWithRewardedAd>()->coinList.back();
    if (!last) return;
    Rect().SetAnchoredPosition(Canvas::FromPixels(vec2(camera->WorldToScreen(last->Transform().Position()))) + kBelow);
}

void FreeAdController::TimerCompleted() {
    if (parentSlotSystem) parentSlotSystem->SetAttachedCoinOffer(nullptr);
    Object().Get<CoinOfferWithRewardedAd>()->Remove();
}

}  // namespace game

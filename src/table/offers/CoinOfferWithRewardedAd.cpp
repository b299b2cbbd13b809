/*
 * Lays see-through coins on a slot and builds the video button with its timer ring. Offer spawns
 * the coins, marks one of them with number and ice, creates the button and attaches the offer to
 * the slot. From then on FreeAdController, on the same object, places the button, counts down and
 * calls Remove at the end.
 */
#include "table/offers/CoinOfferWithRewardedAd.h"

#include "core/events/GameEvents.h"
#include "engine/render/MeshRenderer.h"
#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "kit/pieces/Pieces.h"
#include "reports/ads/AdsController.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotSystem.h"
#include "table/flow/GamePlayUIController.h"
#include "table/levels/SpawnManager.h"
#include "table/offers/CoinOfferTransparent.h"
#include "table/offers/FreeAdController.h"
#include "table/offers/FreeAdIcon.h"
#include "table/offers/FrozenCoinOfferMesh.h"

namespace game {

namespace {

/// A video sign in a ring that runs out.
CoinOfferWithRewardedAd& CreateButton(SlotOpened& slot, int coinIndex, int coinCount) {
    constexpr float kRing = 138, kButton = 112;
    GameObject& canvas = *GamePlayUIController::Instance()->HelperCanvas;
    GameObject& object = GameObject::CreateUI("CoinOffer", &canvas, [&](GameObject& offer) {
        offer.Rect().SetAnchor(vec2(0));
        offer.Rect().SetSizeDelta(vec2(kRing));
        offer.Add<CoinOfferWithRewardedAd>();
        // Only this inner object is hidden at first. The outer one stays active, since the timer
        // on it turns the inner one on when the coins have settled.
        GameObject& shown = kit::AddObject(offer, "Shown", {.size = vec2(kRing)});
        shown.SetActive(false);
        kit::AddBox(shown, "RingBack", kit::HollowShape(), {.size = vec2(kRing)});
        // The ring is 130 wide on a back of 138, which leaves a rim of 4 on each side.
        Image& ring = kit::AddBox(shown, "Ring", kit::BarFillShape(), {.size = vec2(kRing - 8)});
        ring.SetFillMethod(Image::FillMethod::Radial);
        Button& button = kit::AddSquareButton(shown, "FreeAdButton", "video", {.size = vec2(kButton)});
        // A corner radius of half the width makes the square button round.
        button.Object().Get<Image>()->SetShape(kit::ButtonShape(kit::Tone::Green, kButton / 2));
        kit::AddBadge(button.Object(), "+" + std::to_string(coinCount));
        auto& icon = button.Object().Add<FreeAdIcon>(&slot, coinIndex, coinCount);
        icon.button = &button;
        icon.canvasGroup = &button.Object().Add<CanvasGroup>();
        button.OnClick([&icon] { icon.OnRewardedButtonClicked(); });
        auto& timer = offer.Add<FreeAdController>();
        timer.freeAdIconObject = &shown;
        timer.timerImage = &ring;
        // Lets the timer detach the offer from the slot when the time is up.
        timer.parentSlotSystem = slot.parentSlotSystem;
    });
    return *object.Get<CoinOfferWithRewardedAd>();
}

}  // namespace

void CoinOfferWithRewardedAd::Offer(SlotOpened& slot, int coinIndex, int coinCount) {
    CoinList coins = SpawnManager::Instance()->COR_SpawnOfferCoin(
        *slot.parentSlotSystem, CoinSpawnReason::ByOfferedRewardCoin, coinIndex, coinCount);
    // Leaving here keeps the offer timer running as it was and raises no event, so a failed try
    // doesn't use up the offer.
    if (coins.empty()) return;

    // The last coin shows for all of them what is offered.
    auto& last = static_cast<CoinOfferTransparent&>(*coins.front());
    // The index counts from zero: a coin of index 8 shows 9.
    last.Object().GetInChildren<MeshRenderer>()->SetNumber(coinIndex + 1);
    last.label = &FrozenCoinOfferMesh::Create(last.Object()).Object();

    CoinOfferWithRewardedAd& offer = CreateButton(slot, coinIndex, coinCount);
    // The timer reads the front of this list each frame, so it must be filled, and the test above
    // has made sure that it isn't empty.
    offer.coinList = std::move(coins);
    slot.parentSlotSystem->SetAttachedCoinOffer(&offer);
    AdsController::Instance()->ResetMaxCoinOfferTimer();
    Raise(EventTypes::EXTRA_COIN_OFFERED,
          ExtraCoinOfferedEventParameters{coinIndex, coinCount,
                                          std::string(EnumName(AdsController::RewardTypes::EXTRACOIN))});
}

// Doesn't detach the offer from its slot; the timer does that before it calls this.
void CoinOfferWithRewardedAd::Remove() {
    // Coins that are gone already are skipped.
    for (const auto& coin : coinList)
        if (coin) coin->Object().Destroy();
    Object().Destroy();
}

}  // namespace game

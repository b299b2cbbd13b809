/*
 * Leads the player through one gift box after another. Appear flies the box in and shows the open
 * button, Open lifts the lid and deals out the gifts, and Claim collects them and has
 * GiftBoxManager grant them. Claim then starts Appear again for the next payout, or closes the
 * panel if none is left. The buttons show only when their stage is ready, which keeps the steps in
 * order.
 */
#include "features/rewards/GiftBoxUI.h"

#include "engine/render/ParticleSystem.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/UITweens.h"
#include "features/rewards/GiftBoxManager.h"
#include "features/rewards/GiftBoxPicture.h"
#include "features/rewards/GiftItem.h"
#include "table/flow/MoneyVirtualController.h"

namespace game {

namespace {

// Sets both the delay between gifts and the wait before the claim button, so the two stay in step.
constexpr float kGiftInterval = 0.5f;

}  // namespace

void GiftBoxUI::OnEnabled() {
    QueuedPanel::OnEnabled();
    StartSteps(Appear());
}

void GiftBoxUI::OnDisabled() {
    ResetGiftBox();
    QueuedPanel::OnDisabled();
}

StepSequence GiftBoxUI::Appear() {
    ResetGiftBox();
    const GiftBoxManager::Payout* payout = GiftBoxManager::Instance()->Current();
    // With nothing to show, the panel closes itself.
    if (!payout) co_return Object().SetActive(false);
    giftBox->Show(payout->picture);
    Pose& box = giftBox->Transform();
    // Without a starting object, the box grows from the panel's own position.
    box.SetPosition(payout->from ? payout->from->Transform().Position() : Transform().Position());
    box.SetLocalScale(0.35f);

    co_await Seconds(0.1f);
    giftBox->Object().SetActive(true);
    co_await UnscaledSeconds(0.5f);
    Tween::ScaleTo(giftBox->Transform(), 1, 1).Ease(Ease::OutBack);
    co_await Tween::MoveTo(giftBox->Transform(), giftBoxFirstPosition->Transform().Position(), 1).Ease(Ease::OutCubic);
    co_await UnscaledSeconds(1);
    openBoxButton->SetActive(true);
}

void GiftBoxUI::OnClickOpenButton() {
    // Hidden before the steps start, so a second tap can't open the box twice.
    openBoxButton->SetActive(false);
    StartSteps(Open());
}

StepSequence GiftBoxUI::Open() {
    co_await Tween::ScaleTo(giftBox->Transform(), 0.5f, 0.3f).Ease(Ease::OutQuad);
    co_await Tween::ScaleTo(giftBox->Transform(), 1, 0.3f).Ease(Ease::OutBack);
    giftBoxTitle->SetActive(true);
    StarEffect->Play();
    // Neither call waits, so the lid flies off while the gifts come out.
    LiftLid();
    SpawnGifts();
    // For 3 gifts this waits 1.5 seconds; the last one sets off after 1 second.
    co_await UnscaledSeconds(static_cast<float>(GiftBoxManager::Instance()->Current()->gifts.size()) * kGiftInterval);
    claimButton->SetActive(true);
}

void GiftBoxUI::LiftLid() {
    GameObject& lid = giftBox->Lid();
    Tween::AnchoredMoveTo(lid.Rect(), {190, 250}, 1).Ease(Ease::OutCubic);
    Tween::RotateTo(lid.Transform(), {0, 0, -40}, 1).Ease(Ease::OutCubic);
    FadeTo(*lid.Get<CanvasGroup>(), 0, 1);
}

void GiftBoxUI::SpawnGifts() {
    const auto& gifts = GiftBoxManager::Instance()->Current()->gifts;
    // Only an odd one out stands in the middle.
    const std::size_t first = gifts.size() % 2 == 1 ? 0 : 1;
    // Place 0 is the middle. Three gifts take places 0, 1 and 2, while two take 1 and 2 and leave
    // the middle free. The remainder wraps round when there are more gifts than places, so the
    // list of places must not be empty.
    for (std::size_t i = 0; i < gifts.size(); ++i) {
        const auto& place = giftSpawnTargetPoints[(first + i) % giftSpawnTargetPoints.size()];
        GiftItem::Create(*rewardSpawnStart, gifts[i])
            .Move(place->Transform().Position(), static_cast<float>(i) * kGiftInterval);
    }
}

void GiftBoxUI::OnClickClaimButton() {
    claimButton->SetActive(false);
    StartSteps(Claim());
}

StepSequence GiftBoxUI::Claim() {
    constexpr float kCollectDuration = 0.5f;
    CollectAllGift(kCollectDuration);
    co_await UnscaledSeconds(kCollectDuration);
    auto* gifts = GiftBoxManager::Instance();
    // Granted after the collecting animation. This also removes the payout, so the check below
    // sees the next one.
    gifts->ClaimCurrent();
    if (gifts->Current())
        StartSteps(Appear());
    else
        Object().SetActive(false);
}

void GiftBoxUI::CollectAllGift(float collectDuration) {
    // Each child of rewardSpawnStart must carry a GiftItem, as it is used without a check.
    for (GameObject* gift : rewardSpawnStart->Children()) {
        auto* item = gift->Get<GiftItem>();
        if (item->Type() != GiftTypes::gold) {
            item->Collect(collectGiftPosition->Transform().Position(), collectDuration);
            continue;
        }
        // Gold doesn't fly as an item: it vanishes and coin icons start from its place.
        gift->SetActive(false);
        MoneyVirtualController::Instance()->SpawnMoneyVirtualAndSetForCanvas(gift->Transform(), 15, nullptr, 1);
    }
}

// Runs before each box and when the panel closes. Killing the tweens keeps an interrupted flight
// or lid from moving the next box; the lid itself is put back by the Show call in Appear.
void GiftBoxUI::ResetGiftBox() {
    for (GameObject* gift : rewardSpawnStart->Children()) gift->Destroy();
    Tween::KillOf(giftBox->Object());
    Tween::KillOf(giftBox->Lid());
    for (const auto& piece : {openBoxButton, claimButton, giftBoxTitle, Ref(&giftBox->Object())})
        piece->SetActive(false);
}

}  // namespace game

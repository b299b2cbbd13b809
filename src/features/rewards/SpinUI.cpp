/*
 * Runs the wheel's screen, while SpinController keeps the waiting prize and settles what is given.
 * Spin gets a prize index from it, hides the buttons and turns the wheel; when that stops,
 * ShowPrize reads the prize back from the controller. From there the prize is claimed, or doubled
 * for a video and shown again. After a claim the buttons return, or the screen closes when the cap
 * is empty.
 */
#include "features/rewards/SpinUI.h"

#include "core/GetSetPlayerDataValues.h"
#include "core/events/FeatureEvents.h"
#include "engine/Wording.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "features/rewards/GiftItem.h"
#include "features/rewards/GiftKind.h"
#include "features/rewards/SpinController.h"
#include "features/rewards/SpinWheel.h"
#include "features/rewards/WatchToWinButton.h"
#include "kit/pieces/Pieces.h"
#include "reports/ads/RVCapControllers.h"
#include "table/flow/MoneyVirtualController.h"

namespace game {

namespace {

RVCapControllerBase& Cap() { return *RVCapContollerForSpin::Instance(); }

}  // namespace

void SpinUI::OnCreated() {
    RewardedButton->OnGivingReward = [] { Instance()->SpinForVideo(); };
}

void SpinUI::OnEnabled() {
    QueuedPanel::OnEnabled();
    Raise(EventTypesSpin::SpinOpened);
    Subscribe(RVCapEventTypes::SPIN_RVCAP_COUNT_CHANGED, this, &SpinUI::OnRVCapCountChanged);
    Subscribe(EventTypes::NewDay, this, &SpinUI::OnNewDay);
    spinnedCount = 0;
    RewardedButtonText->SetText("SPIN WHEEL");
    Wheel->CreateSpinItems(SpinController::Instance()->GetPrizes());
    RewardPanel->SetActive(false);
    ShowButtons();
}

void SpinUI::OnDisabled() {
    Unsubscribe(RVCapEventTypes::SPIN_RVCAP_COUNT_CHANGED, this, &SpinUI::OnRVCapCountChanged);
    Unsubscribe(EventTypes::NewDay, this, &SpinUI::OnNewDay);
    claimButtonTween.Kill();
    // Quitting and unloading disable the screen too. Then the prize is left waiting in the
    // controller instead of being claimed, and no closing event is raised.
    const bool isClosedByPlay = !IsQuitting() && !Object().IsUnloading();
    if (isClosedByPlay) SpinController::Instance()->ClaimPrize();
    QueuedPanel::OnDisabled();
    if (!isClosedByPlay) return;
    Raise(EventTypesSpin::SpinClosed);
    if (spinnedCount == 0) Raise(EventTypesSpin::SpinAbandoned);
}

void SpinUI::Spin(bool isFree) {
    std::optional<int> prize = SpinController::Instance()->Spin(isFree);
    if (!prize) return;
    HideButtons();
    ShowSpins(Cap().GetCurrentCharges(), Cap().GetMaxCharges());
    Wheel->Spin(*prize, [this] { ShowPrize(); });
}

void SpinUI::SpinForVideo() {
    // The controller refuses a spin while a prize waits, so that one is claimed first. The claim
    // may close the screen, which is why the screen's state is asked only afterwards.
    auto& spins = *SpinController::Instance();
    // A new day may have brought a free spin meanwhile.
    if (spins.GetPrize()) OnClickClaimButton();
    if (Object().ActiveInHierarchy())
        Spin(false);
    else
        spins.SpinUnseen();
    GetSetPlayerDataValues::SetSpinTotalCount(GetSetPlayerDataValues::GetSpinTotalCount() + 1);
    RewardedButtonText->SetText("SPIN AGAIN");
}

void SpinUI::ShowPrize() {
    // Throws when no prize waits, so this must run between a successful spin and its claim.
    const SpinItemInject& prize = SpinController::Instance()->GetPrize().value();
    for (GameObject* shown : RewardsParent->Children()) shown->Destroy();
    RewardPanel->SetActive(true);
    spin2XMultiplierButton->Object().SetActive(true);
    // A copy of the prize goes along, so DoublePrize can tell whether the same one still waits
    // when the video is over.
    spin2XMultiplierButton->OnGivingReward = [prize] { Instance()->DoublePrize(prize); };
    claimButtonTween.Kill();
    claimButton->Transform().SetLocalScale(1);
    GiftItem& item = GiftItem::Create(*RewardsParent, {prize.SpinItemtype, prize.Amount});
    Tween::ScaleTo(item.Transform(), 2, 0.5f).Ease(Ease::OutBack);
}

void SpinUI::DoublePrize(const SpinItemInject& prize) {
    auto& spins = *SpinController::Instance();
    if (!RewardPanel->ActiveInHierarchy() || spins.GetPrize() != prize) {
        // It was claimed before the video came, so here it is once more.
        FlyPrize(prize);
        return spins.GivePrize(prize);
    }
    spins.DoublePrize();
    // ShowPrize brings back the doubling button and kills the claim button's tween, so both are
    // set after it.
    ShowPrize();
    spin2XMultiplierButton->Object().SetActive(false);
    claimButtonTween = Tween::ScaleTo(claimButton->Transform(), 1.05f, 0.5f).Loops(-1, true);
}

void SpinUI::FlyPrize(const SpinItemInject& prize) const {
    auto& icons = *MoneyVirtualController::Instance();
    if (prize.SpinItemtype == GiftTypes::gold)
        icons.SpawnMoneyVirtualAndSetForCanvas(RewardsParent->Transform(), 5, nullptr, 1);
    if (prize.SpinItemtype == GiftTypes::heart || prize.SpinItemtype == GiftTypes::heart_with_second)
        icons.SpawnHeartVirtualAndSetForCanvas(RewardsParent->Transform(), 5, nullptr, 1);
    if (const GiftKind* kind = GiftKind::Of(prize.SpinItemtype); kind && kind->booster)
        icons.SpawnBoosterVirtualAndSetForCanvas(*kind->booster, RewardsParent->Transform(), 1, nullptr, 1);
}

void SpinUI::OnClickClaimButton() {
    const auto& prize = SpinController::Instance()->GetPrize();
    if (!prize) return;
    // The prize is a reference into the controller, so it has to fly before ClaimPrize can change
    // it.
    FlyPrize(*prize);
    // Counted before the screen may close below, since OnDisabled takes a count of 0 for an
    // abandoned wheel.
    ++spinnedCount;
    SpinController::Instance()->ClaimPrize();
    RewardPanel->SetActive(false);
    if (Cap().IsEmpty())
        OnClickCloseButton();
    else
        ShowButtons();
}

void SpinUI::ShowButtons() {
    const bool isFree = SpinController::GetHasDailyFreeSpin();
    const int available = Cap().GetCurrentCharges(), max = Cap().GetMaxCharges();
    // An empty cap hides both ways to spin, even when the free one is left.
    freeButton->SetActive(isFree && !Cap().IsEmpty());
    RewardedButton->Object().SetActive(!isFree && !Cap().IsEmpty());
    NoThanksButton->SetActive(true);
    RewardedDescriptionText->SetText(
        TextWith("Daily available: {count}", std::to_string(available) + "/" + std::to_string(max)));
    ShowSpins(available, max);
}

void SpinUI::HideButtons() {
    for (const auto& button : {freeButton, Ref(&RewardedButton->Object()), NoThanksButton}) button->SetActive(false);
}

void SpinUI::OnNewDay() {
    // While a prize waits the buttons stay hidden, and OnClickClaimButton shows them later with
    // the new day's state.
    if (!SpinController::Instance()->GetPrize()) ShowButtons();
}

void SpinUI::OnRVCapCountChanged(const RVCapEParams* count) {
    if (count) ShowSpins(count->RVCount, count->RVCap);
}

// The first sign is the free spin.
void SpinUI::ShowSpins(int available, int max) {
    GameObject& row = *spinAvilableImages;
    while (static_cast<int>(row.Children().size()) <= max) kit::AddIcon(row, "wheel", {.size = vec2(64)});
    // With a free spin left no sign is checked. Otherwise the free one counts as used too: with 3
    // of 5 charges left, 1 + 5 - 3 checks 3 of the 6 signs.
    const int used = SpinController::GetHasDailyFreeSpin() ? 0 : 1 + max - available;
    for (int i = 0; i <= max; ++i) {
        auto* sign = row.Children()[i]->Get<Image>();
        // Must be read before SetPicture, so that only signs that turn into a check now are
        // punched.
        const bool isNews = i < used && sign->Picture() != "check";
        sign->SetPicture(i < used ? "check" : "wheel");
        if (isNews) Tween::PunchScale(sign->Transform(), vec3(0.1f), 0.5f, 3).Delay(0.25f);
    }
}

}  // namespace game

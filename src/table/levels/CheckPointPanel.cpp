/*
 * Shows the reward for a checkpoint, pays it once per opening and makes way for the next queued
 * panel. The setters store the amounts and start the count-up; a claim or a watched video then
 * goes through Pay, which promises the sum, lets coins fly and calls Give for the money and the
 * piggy bank. Closing the panel leads to OnDisabled and, after a pause, to the removal of its
 * offer. A video that ends too late for Pay goes directly to Give.
 */
#include "table/levels/CheckPointPanel.h"

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "kit/UIShowController.h"
#include "reports/analytics/EconomyRecord.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/coins/InGameElementActivationController.h"
#include "table/flow/MoneyManager.h"
#include "table/flow/MoneyVirtualController.h"

namespace game {

namespace {

constexpr const char* kMultiplied = "check_point_multiplied";

// Does nothing without the icon controller or a source. An empty target means the controller's own
// money point.
void FlyCoins(const Ref<GameObject>& from, const Ref<GameObject>& to, float seconds) {
    auto* icons = MoneyVirtualController::Instance();
    if (!icons || !from) return;
    GameObject* target = to ? to.Get() : icons->moneyTransformPoint.Get();
    icons->SpawnMoneyVirtualAndSetForCanvas(from->Transform(), 10, nullptr, target, seconds);
}

void Announce(UIActivation activation) {
    Raise(EventTypes::UI_ACTIVATION, UIActivationEventParameters("CheckPointPanel", activation));
}

}  // namespace

void CheckPointPanel::OnEnabled() {
    Raise(AudioEnum::PlayLevelCompletedSound);
    // Opens the panel for a new payment; Pay sets the flag again.
    _isPaid = false;
    QueuedPanel::OnEnabled();
    ShowButtons(false);
    // The buttons stay hidden for the first second, so the panel can't be claimed by them straight
    // away.
    _waitForShowButtons = Tween::DelayedCall(1, [this] { ShowButtons(true); }).BelongsTo(*this);
    Announce(UIActivation::Opened);
    TitleIcon->SetPicture(Remote().HomePageActive ? "shield" : "star");
    if (piggyBankTargetIcon) piggyBankTargetIcon->SetActive(Remote().PiggyBankActive);
    Tween::DelayedCall(0.1f, [this] {
        Ref<GameObject> badge = &TitleIcon->Object();
        FlyCoins(badge, rewardTargetIcon, 1.5f);
        if (Remote().PiggyBankActive && !GetSetPlayerDataValues::IsPiggyBankFull())
            FlyCoins(badge, piggyBankTargetIcon, 1.5f);
    }).BelongsTo(*this);
}

void CheckPointPanel::OnDisabled() {
    popUpOpenTween.Kill();
    _waitForShowButtons.Kill();
    _rewardTween.Kill();
    _piggyBankTween.Kill();
    if (!IsQuitting()) OnClosed();
}

void CheckPointPanel::ShowButtons(bool isShown) {
    // Either button may be missing. Shown buttons start at half size and spring to full size.
    for (const auto& button : {continueButton, get3xButton}) {
        if (!button) continue;
        button->SetActive(isShown);
        if (!isShown) continue;
        button->Transform().SetLocalScale(0.5f);
        Tween::ScaleTo(button->Transform(), 1, 0.5f).Ease(Ease::OutBack);
    }
}

// Notes what is on its way but not yet paid. Pay calls it with the sums before the coins fly and
// with zeros just before Give, so that no sum is both promised and paid.
void CheckPointPanel::PromiseReward(int money, int piggyBankMoney) {
    _pendingReward.Promise(static_cast<float>(money));
    GlobalVariables::GameData->PiggyBankBorrowedMoney = piggyBankMoney;
}

void CheckPointPanel::SetBadgeText(int number) { badgeText->SetText(std::to_string(number)); }

void CheckPointPanel::SetRewardValue(int value) {
    _rewardAmount = value;
    _rewardTween = CountUp(rewardAmountText, rewardTargetIcon, value);
}

void CheckPointPanel::SetPiggyBankRewardValue(int value) {
    if (!piggyBankRewardAmountText) return;
    // A full bank shows a fixed text and starts no count.
    if (Remote().PiggyBankActive && GetSetPlayerDataValues::IsPiggyBankFull()) {
        piggyBankRewardAmountText->SetText("BottomMenu_EnergyFull");
        return;
    }
    _piggyBankRewardAmount = value;
    _piggyBankTween = CountUp(piggyBankRewardAmountText, piggyBankTargetIcon, value);
}

// Waits 0.75 seconds and counts for another 0.75, so it ends at 1.5 seconds, the time the coins
// are given to fly. The cast cuts off fractions, so whole numbers are shown. Label and icon are
// checked when the tween runs, as they may be gone by then.
Tween CheckPointPanel::CountUp(Ref<Label> label, Ref<GameObject> icon, int amount) {
    label->SetText("+0");
    auto show = [label](float value) {
        if (label) label->SetText("+" + std::to_string(static_cast<int>(value)));
    };
    return Tween::Value(0, static_cast<float>(amount), 0.75f, show).Delay(0.75f).OnStart([icon] {
        if (icon) Tween::ShakeScale(icon->Transform(), 0.1f, 0.2f, 2).Loops(4);
    });
}

void CheckPointPanel::OnClickClaimButton() { Pay(_rewardAmount, "check_point", 1); }

void CheckPointPanel::GiveMultipliedReward() {
    // With a multiplier of 3 and both amounts at 50, an unpaid open panel pays 150. If the plain
    // 50 was claimed already, the rest is 50 * 2 = 100, with two shares for the piggy bank, which
    // also makes 150.
    const int multiplier = Remote().CheckPointRewardMultiplier;
    if (Object().ActiveInHierarchy() && !_isPaid) return Pay(_rewardAmount * multiplier, kMultiplied, multiplier);
    // The player didn't wait for the video, but he has watched it: here is the rest.
    Give(Remote().LevelUpRewardAmount * (multiplier - 1), kMultiplied, multiplier - 1);
}

void CheckPointPanel::Pay(int amount, const char* purchaseName, int piggyBankMultiplier) {
    if (_isPaid) return;
    // Set before the delay, so a second click or a video ending while the coins fly can't start
    // another payment.
    _isPaid = true;
    PromiseReward(amount, piggyBankMultiplier * _piggyBankRewardAmount);
    FlyCoins(piggyBankMultiplier > 1 ? get3xButton : continueButton, nullptr, 1);
    // Time for the coins to fly.
    Tween::DelayedCall(0.8f, [this, amount, purchaseName, piggyBankMultiplier] {
        PromiseReward(0, 0);
        Give(amount, purchaseName, piggyBankMultiplier);
        // Only a multiplied claim raises the price of the second slot, and by the extra part
        // alone: 150 instead of 50 adds 100. There may be no active table, and then nothing is
        // raised.
        TableController* table = TableManager::Instance()->GetCurrentActiveTable();
        if (table && amount > _rewardAmount)
            table->GetSlotController()->AdaptiveIncreaseSecondSlotPrice(static_cast<float>(amount - _rewardAmount));
        OnClickCloseButton();
        Raise(EventTypes::LEVELUP_PANEL_CLOSED);
    }).BelongsTo(*this);
}

void CheckPointPanel::Give(int amount, const char* purchaseName, int piggyBankMultiplier) {
    ReportEconomy(purchaseName, MoneyRecord(ProcessType::Earned, amount), "CheckPoint");
    MoneyManager::Instance()->ChangeMoneyAmount(static_cast<float>(amount));
    GivePiggyBankMoney(piggyBankMultiplier);
}

// Adds the share for a checkpoint, multiplied, but never beyond the limit. With a limit of 1000
// and 980 saved, 3 * 20 = 60 is cut to 20. A full or inactive bank gets nothing and raises no
// event.
void CheckPointPanel::GivePiggyBankMoney(int multiplier) {
    if (!Remote().PiggyBankActive || GetSetPlayerDataValues::IsPiggyBankFull()) return;
    GameData& save = *GlobalVariables::GameData;
    int before = save.PiggyBankMoneyAmount;
    int added = Clamp(multiplier * Remote().PiggyBankRewardAmount, 0, Remote().PiggyBankMoneyLimit - before);
    if (added <= 0) return;
    // Saved before the events, so that listeners and the check for a full bank below see the new
    // amount.
    save.PiggyBankMoneyAmount = before + added;
    if (HomePiggyBank && GameStateManager::Instance()->CheckGameState(GameStates::MAIN_MENU))
        FlyCoins(continueButton, HomePiggyBank, 0.75f);
    Raise(EventTypesPiggyBank::PiggyBankMoneyChange, PiggyBankMoneyAddEventParameters{before, added});
    // The bank wasn't full on entry, so getting past this line means that this payment filled it,
    // and the completion is announced once.
    if (!GetSetPlayerDataValues::IsPiggyBankFull()) return;
    Raise(EventTypesPiggyBank::PiggyBankCompleted);
    // It can be broken on the home page only; without one, the offer would hold back others for ever.
    if (Remote().HomePageActive)
        UIShowController::Instance()->AddOfferForMoney(PiggyBankPanel.Get(), 2, false, {GameStates::MAIN_MENU});
}

void CheckPointPanel::OnClosed() {
    // What comes next waits a moment, except for the explanation of a new kind of coin.
    float delay = HasNewSpecialCoin() ? 0 : 1.5f;
    Tween::DelayedCall(delay, [this] {
        // Checked again, because the application may have begun to quit during the delay.
        if (IsQuitting()) return;
        RemoveOffer();
        Announce(UIActivation::Closed);
    }).BelongsTo(*this);
}

// True when one of the four kinds of coin starts at exactly the player's current real stage. A
// missing controller counts as no, and so does the whole check while the remote setting is off.
bool CheckPointPanel::HasNewSpecialCoin() {
    if (!Remote().IngameElementDeal) return false;
    int stage = GetSetPlayerDataValues::GetCheckPointRealStage();
    auto begins = [stage](auto* controller) { return controller && controller->GetActivationStage() == stage; };
    return begins(IcedCoinActivationController::Instance()) || begins(StickedCoinActivationController::Instance()) ||
           begins(HiddenCoinActivationController::Instance()) || begins(RainbowCoinActivationController::Instance());
}

}  // namespace game

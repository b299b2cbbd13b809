/*
 * Shows the piggy bank's content and lets it be bought open once full. `FetchAll` is the one place
 * that brings the panel up to date, at opening, when the bank's money changes, when it breaks and
 * after its purchase. The looping tweens that draw the eye to a full bank are started there and
 * ended by `StopPlayingFull`. A purchase of the breaking closes the panel after a short delay.
 */
#include "features/rewards/PiggyBankPanelUIController.h"

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/FeatureEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"

namespace game {

namespace {

int Limit() { return Remote().PiggyBankMoneyLimit; }

}  // namespace

std::string PiggyBankPanelUIController::AmountText() {
    return std::to_string(GetSetPlayerDataValues::GetPiggyBankMoneyAmount()) + "/" + std::to_string(Limit());
}

float PiggyBankPanelUIController::FilledShare() {
    // A full bank is 1 whatever it holds, so the bar needs no division then. Otherwise 300 of 1200
    // gives 0.25.
    if (GetSetPlayerDataValues::IsPiggyBankFull()) return 1;
    return static_cast<float>(GetSetPlayerDataValues::GetPiggyBankMoneyAmount()) / static_cast<float>(Limit());
}

void PiggyBankPanelUIController::OnEnabled() {
    Subscribe(EventTypesPiggyBank::PiggyBankBreak, this, &PiggyBankPanelUIController::FetchAll);
    Subscribe(EventTypesPiggyBank::PiggyBankMoneyChange, this, &PiggyBankPanelUIController::FetchAll);
    Subscribe(IAPResultType::PURCHASE_SUCCEED, this, &PiggyBankPanelUIController::OnPurchaseSucceed);
    Raise(EventTypesPiggyBank::PiggyBankOpened);
    QueuedPanel::OnEnabled();
    FetchAll();
    // The way out appears only after a second, with a small punch.
    noThanksButton->SetActive(false);
    noThanksTween = Tween::DelayedCall(1, [this] {
        noThanksButton->SetActive(true);
        Tween::PunchScale(noThanksButton->Transform(), vec3(0.1f), 0.5f, 3);
    });
}

void PiggyBankPanelUIController::OnDisabled() {
    Unsubscribe(EventTypesPiggyBank::PiggyBankBreak, this, &PiggyBankPanelUIController::FetchAll);
    Unsubscribe(EventTypesPiggyBank::PiggyBankMoneyChange, this, &PiggyBankPanelUIController::FetchAll);
    Unsubscribe(IAPResultType::PURCHASE_SUCCEED, this, &PiggyBankPanelUIController::OnPurchaseSucceed);
    StopPlayingFull();
    // Both delayed calls act on this panel and would otherwise still fire after it has closed, for
    // instance when the player closes it during the 1.5 seconds after a purchase.
    noThanksTween.Kill();
    timedClose.Kill();
    if (!IsQuitting()) Raise(EventTypesPiggyBank::PiggyBankClosed);
    QueuedPanel::OnDisabled();
}

void PiggyBankPanelUIController::FetchAll() {
    const bool isFull = GetSetPlayerDataValues::IsPiggyBankFull();
    piggyBankText->SetText(AmountText());
    slider->SetFillAmount(FilledShare());
    breakButton->SetInteractable(isFull);
    // Every event leads here, so the loops are ended before they may start again; otherwise each
    // call would add another pair, and a bank just emptied would go on shaking.
    StopPlayingFull();
    if (!isFull) return;
    pigFullTween = Tween::ShakeScale(pig->Transform(), 0.05f, 1, 5).Delay(1).Loops(-1);
    iapButtonPunchTween = Tween::PunchScale(breakButton->Transform(), vec3(0.1f), 1, 3).Loops(-1);
}

void PiggyBankPanelUIController::StopPlayingFull() {
    pigFullTween.Kill();
    iapButtonPunchTween.Kill();
    // The loops can be stopped at any moment of a swing, so the scales are set back by hand.
    pig->Transform().SetLocalScale(1);
    breakButton->Transform().SetLocalScale(1);
}

void PiggyBankPanelUIController::OnPurchaseSucceed(const IAPPurchaseEventParameters& purchase) {
    // The event tells of every kind of purchase, not just this panel's.
    if (purchase.IAPProductType != IAPProductType::break_piggy_bank) return;
    FetchAll();
    timedClose = Tween::DelayedCall(1.5f, [this] { OnClickCloseButton(); }).BelongsTo(*this);
}

}  // namespace game

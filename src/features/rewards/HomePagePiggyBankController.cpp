/*
 * Runs the piggy bank button on the home page. While enabled, it fetches the amount, the fill bar
 * and the notification again whenever the bank is broken or its money changes. The bar glides to
 * its new share, and unless the bank is empty the button pulses once it gets there. A tap queues
 * the panel as an offer.
 */
#include "features/rewards/HomePagePiggyBankController.h"

#include "core/CurrentGame.h"
#include "core/EventTypes.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "engine/ui/UITweens.h"
#include "features/rewards/PiggyBankPanelUIController.h"
#include "kit/NotificationIndicator.h"
#include "kit/UIShowController.h"

namespace game {

void HomePagePiggyBankController::OnEnabled() {
    Subscribe(EventTypesPiggyBank::PiggyBankBreak, this, &HomePagePiggyBankController::FetchPiggyMoneyText);
    Subscribe(EventTypesPiggyBank::PiggyBankMoneyChange, this, &HomePagePiggyBankController::FetchPiggyMoneyText);
    buttonPlace->SetActive(Remote().PiggyBankActive);
    // The subscriptions stand before this return, so `OnDisabled` has the same ones to undo
    // whether the button shows or not.
    if (!buttonPlace->ActiveSelf()) return;
    FetchPiggyMoneyText();
    pigTween = Tween::ShakeScale(pig->Transform(), 0.05f, 1, 3).Delay(0.8f).Loops(-1);
}

void HomePagePiggyBankController::OnDisabled() {
    Unsubscribe(EventTypesPiggyBank::PiggyBankBreak, this, &HomePagePiggyBankController::FetchPiggyMoneyText);
    Unsubscribe(EventTypesPiggyBank::PiggyBankMoneyChange, this, &HomePagePiggyBankController::FetchPiggyMoneyText);
    // The pig's shake loops without end and a pulse may be cut off halfway, so both scales are put
    // back to 1 below.
    for (Tween* tween : {&blinkPiggyBankTween, &pigTween, &sliderTween}) tween->Kill();
    for (const auto& piece : {buttonPlace, pig}) piece->Transform().SetLocalScale(1);
}

void HomePagePiggyBankController::FetchPiggyMoneyText() {
    const bool isFull = GetSetPlayerDataValues::IsPiggyBankFull();
    piggyBankAmountText->SetText(isFull ? "BottomMenu_EnergyFull" : PiggyBankPanelUIController::AmountText());
    notificationIndicator->Activation(isFull);
    const float share = PiggyBankPanelUIController::FilledShare();
    // Changes can come faster than the half second of filling; the older tween would go on driving
    // the same bar.
    sliderTween.Kill();
    sliderTween = FillTo(*slider, share, 0.5f);
    if (share > 0) sliderTween.OnComplete([this] { IndicatePiggyBank(); });
}

void HomePagePiggyBankController::IndicatePiggyBank() {
    blinkPiggyBankTween.Kill();
    // The pulse returns to the scale it began at, so one that starts in the middle of another
    // would leave the button too large.
    buttonPlace->Transform().SetLocalScale(1);
    blinkPiggyBankTween = Tween::ScaleTo(buttonPlace->Transform(), 1.075f, 0.5f).Loops(2, true);
}

void HomePagePiggyBankController::OnClickPiggyBankButton() {
    auto* panel = PiggyBankPanelUIController::Instance();
    // The mark is set by the panel's show action rather than by the tap, because the offer is
    // queued and may have to wait.
    if (!GlobalVariables::GameData->PiggyBankStarted)
        panel->OnShowAction = [] {
            GlobalVariables::GameData->PiggyBankStarted = true;
            Raise(EventTypesPiggyBank::PiggyBankStarted);
        };
    UIShowController::Instance()->AddOffer(panel, 1, true);
    blinkPiggyBankTween.Complete();
}

}  // namespace game

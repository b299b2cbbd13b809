/*
 * Sells a reshuffle of the stuck board. The price decides on enabling whether the button shows a
 * number or pulses as free, and a click either pays and closes the panel or shows that money is
 * missing.
 */
#include "table/flow/NoMoreMovesPlayOnButton.h"

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "kit/pieces/PriceTag.h"
#include "table/flow/ControlAndCheckManager.h"
#include "table/flow/MoneyVirtualController.h"
#include "table/flow/NoMoreMovesController.h"
#include "table/flow/NoMoreMovesPanel.h"

namespace game {

namespace {

// Worked out on each call, so a click uses the current price and not the one from when the button
// was enabled.
int Price() { return GetSetPlayerDataValues::GetPlayOnFreeCondition() ? 0 : Remote().NMMPlayPriceEndless; }

}  // namespace

void NoMoreMovesPlayOnButton::OnEnabled() { SetPlayOnFree(Price() == 0); }

void NoMoreMovesPlayOnButton::OnDisabled() {
    _bounceTween.Kill();
    // A killed bounce can stop anywhere between 1 and 1.075.
    Transform().SetLocalScale(1);
}

void NoMoreMovesPlayOnButton::SetPlayOnFree(bool value) {
    value ? playOnPriceText->SetFree() : playOnPriceText->SetPrice(std::to_string(Price()));
    _bounceTween.Kill();
    if (!value) return;
    // Up and down take 0.75 seconds each, so one round lasts 1.5 seconds and repeats until killed.
    _bounceTween = Tween::Sequence();
    _bounceTween.Append(Tween::ScaleTo(Transform(), 1.075f, 0.75f))
        .Append(Tween::ScaleTo(Transform(), 1, 0.75f))
        .Loops(-1);
}

void NoMoreMovesPlayOnButton::OnClickPlayOnButton() {
    const auto price = static_cast<float>(Price());
    const bool canPay = ControlAndCheckManager::Instance()->HasAmountMoney(price);
    if (canPay) {
        NoMoreMovesController::Instance()->OnClickPlayOnButton(price);
        NoMoreMovesPanel::Instance()->ClosePanel();
    } else {
        Raise(AudioEnum::PlayWrongMove);
        MoneyVirtualController::Instance()->SpawnNotEnoughMoneyVirtualAndSet(Transform().Position(), 1, 2, true);
    }
    // Raised for a failed try as well; the type tells the two apart.
    Raise(EventTypes::PLAYON, PlayOnEventParameters{canPay ? PlayOnTypes::Purchased : PlayOnTypes::NotEnoughMoney});
}

}  // namespace game

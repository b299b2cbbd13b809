/*
 * Sells all missing hearts at once for money. Price and amount on the button are refreshed on
 * enabling and at each HEART_COUNT_CHANGED, while OnClick asks HeartController again and doesn't
 * rely on the texts.
 */
#include "table/flow/BuyHeartWithMoney.h"

#include "core/events/GameEvents.h"
#include "engine/ui/Label.h"
#include "kit/pieces/PriceTag.h"
#include "table/flow/HeartController.h"
#include "table/flow/HeartRewards.h"
#include "table/flow/MoneyManager.h"

namespace game {

namespace {

void ReportPurchase(int price, int hearts) {
    MProductData record = MoneyRecord(ProcessType::Spent, price);
    record.ReceivedList.push_back({ItemType::heart, ItemName::heart, hearts, 0, "", "", ""});
    ReportEconomy("heart", record, "Heart");
}

}  // namespace

void BuyHeartWithMoney::OnEnabled() {
    Subscribe(EventTypes::HEART_COUNT_CHANGED, this, &BuyHeartWithMoney::Refresh);
    Refresh();
    // Ends a pulse that may still run, so that two don't scale the button at once.
    _pulse.Kill();
    _pulse = Tween::ScaleTo(Transform(), 1.05f, 0.5f);
    _pulse.Loops(-1, true);
}

void BuyHeartWithMoney::OnDisabled() {
    _pulse.Kill();
    // A killed pulse leaves the scale wherever it was, up to 1.05, and the next one would start
    // from there.
    Transform().SetLocalScale(1);
    Unsubscribe(EventTypes::HEART_COUNT_CHANGED, this, &BuyHeartWithMoney::Refresh);
}

void BuyHeartWithMoney::Refresh() {
    priceText->SetPrice(std::to_string(HeartController::Instance()->GetPriceToFull()));
    heartAmountText->SetText("+" + std::to_string(HeartController::Instance()->GetMissingHeartAmount()));
}

void BuyHeartWithMoney::OnClick() {
    const HeartController& hearts = *HeartController::Instance();
    if (hearts.IsHeartFull()) return;
    if (!hearts.HasAmountMoneytoBuyHeartToFull()) {
        Raise(AudioEnum::PlayWrongMove);
        Raise(EventTypes::NotEnoughMoneyForHeart);
        return;
    }
    // Both are read before anything is paid or given, since the missing amount changes with the
    // hearts. The report and the gift then use the same numbers.
    const int price = hearts.GetPriceToFull(), missing = hearts.GetMissingHeartAmount();
    MoneyManager::Instance()->ChangeMoneyAmount(static_cast<float>(-price));
    ReportPurchase(price, missing);
    GivePurchasedHearts(Transform(), missing, HeartCountChangeType::Purchased, GainedType::Currency);
}

}  // namespace game

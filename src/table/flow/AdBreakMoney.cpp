/*
 * Pays out the money of an ad break in two steps: the amount is promised and saved at once, then
 * credited after the coins have flown.
 */
#include "table/flow/AdBreakMoney.h"

#include "core/CurrentGame.h"
#include "core/PendingReward.h"
#include "core/SaveLoadController.h"
#include "core/remote/RemoteConfigData.h"
#include "reports/analytics/EconomyRecord.h"
#include "table/flow/MoneyManager.h"
#include "table/flow/MoneyVirtualController.h"

namespace game {

void AdBreakMoney::CollectMoney() {
    if (auto* icons = MoneyVirtualController::Instance())
        icons->SpawnMoneyVirtualAndSetForCanvas(Transform(), 15, nullptr, 1);
    Object().SetActive(false);
    // Read once, so that the sum promised, reported and paid is the same even if the remote value
    // changes meanwhile.
    const int amount = Remote().AdbreakReward;
    PendingReward reward;
    reward.Promise(static_cast<float>(amount));
    SaveLoadController::SaveForGood();
    // Time for the coins to fly. The panel may be gone by then.
    Tween::DelayedCall(0.8f, [reward, amount]() mutable {
        auto* money = MoneyManager::Instance();
        // Without a MoneyManager nothing is settled, so the promise stays open instead of being
        // lost.
        if (!money) return;
        ReportEconomy("ad_break_reward", MoneyRecord(ProcessType::Earned, amount), "AdBreak");
        reward.Settle();
        money->ChangeMoneyAmount(static_cast<float>(amount));
    });
}

}  // namespace game

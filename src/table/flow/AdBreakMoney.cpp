#include "table/flow/AdBreakMoney.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "reports/analytics/EconomyRecord.h"
#include "table/flow/MoneyManager.h"
#include "table/flow/MoneyVirtualController.h"

namespace game {

void AdBreakMoney::CollectMoney() {
    if (auto* icons = MoneyVirtualController::Instance())
        icons->SpawnMoneyVirtualAndSetForCanvas(Transform(), 15, nullptr, 1);
    Object().SetActive(false);
    // Time for the coins to fly. The panel may be gone by then.
    Tween::DelayedCall(0.8f, [] {
        const int amount = Remote().AdbreakReward;
        ReportEconomy("ad_break_reward", MoneyRecord(ProcessType::Earned, amount), "AdBreak");
        if (auto* money = MoneyManager::Instance()) money->ChangeMoneyAmount(static_cast<float>(amount));
    });
}

}  // namespace game

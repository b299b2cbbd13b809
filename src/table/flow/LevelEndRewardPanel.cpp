/*
 * Shows a coin reward and pays it on the continue button. SetCoinRewardAmount has to come before
 * the click, since it sets both the amount to pay and the promise in PendingReward. A flag that
 * each opening clears keeps a second click from paying again.
 */
#include "table/flow/LevelEndRewardPanel.h"

#include <cstdio>

#include "core/GlobalVariables.h"
#include "core/records/LevelValuesVirtual.h"
#include "engine/ui/Label.h"
#include "reports/analytics/EconomyRecord.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/look/CameraController.h"
#include "table/flow/MoneyManager.h"
#include "table/flow/MoneyVirtualController.h"

namespace game {

void LevelEndRewardPanel::OnEnabled() {
    _isOnContinueButtonClicked = false;
    popUpOpenTween.Kill();
    QueuedPanel::OnEnabled();
    if (auto* camera = CameraController::Instance()) camera->PlayConfettiParticles();
}

void LevelEndRewardPanel::SetCoinRewardAmount(float value) {
    _coinRewardAmount = value;
    _pendingReward.Promise(value);
    char text[32];
    // %g drops trailing zeros: 50.0 is written as 50, and 12.5 stays 12.5.
    std::snprintf(text, sizeof text, "%g", value);
    if (CoinRewardValueText) CoinRewardValueText->SetText(text);
}

void LevelEndRewardPanel::OnClickContinueButton() {
    if (_isOnContinueButtonClicked) return;
    _isOnContinueButtonClicked = true;
    // The record changes at once, but the shown number waits for the end of the frame and so finds
    // the coins spawned below already flying.
    MoneyManager::Instance()->ChangeMoneyAmount(_coinRewardAmount);
    ReportEconomy("stage_complete", MoneyRecord(ProcessType::Earned, static_cast<int>(_coinRewardAmount)),
                  "StageComplete");
    // Settled only after the money was added, so the promise stands until then.
    _pendingReward.Settle();
    if (auto* icons = MoneyVirtualController::Instance())
        icons->SpawnMoneyVirtualAndSetForCanvas(noThanksVirtualMoneySpawnPoint->Transform(), 10, nullptr, 1);
    ChangeActivation(false);
    if (TableController* table = TableManager::Instance()->GetCurrentActiveTable())
        table->GetSlotController()->AdaptiveSetFirstLockedSlotPrice(0);
}

}  // namespace game

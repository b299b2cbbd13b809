/*
 * Handles the money for a won level in two stages: PromiseReward notes the sum and saves as soon
 * as the win is certain, and PayReward settles the promise when the player continues. With an
 * active calendar no money is paid here, and the calendar takes over once the level is closed.
 */
#include "features/challenge/ChallengeModeLevelComplete.h"

#include "core/CurrentGame.h"
#include "core/EventTypes.h"
#include "core/SaveLoadController.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Label.h"
#include "features/challenge/ChallengeModeGamePlayManager.h"
#include "features/rewards/CalendarHandler.h"
#include "reports/analytics/EconomyRecord.h"
#include "table/flow/MoneyManager.h"
#include "table/flow/MoneyVirtualController.h"

namespace game {

void ChallengeModeLevelComplete::SetRewardMoneyAmountTextValue(int amount) {
    rewardMoneyAmountText->SetText(std::to_string(amount));
    coinRewardTransform->SetActive(amount != 0 && !Remote().CalendarActive);
}

void ChallengeModeLevelComplete::PromiseReward(int amount) {
    _pendingReward.Promise(static_cast<float>(amount));
    SaveLoadController::SaveForGood();
}

void ChallengeModeLevelComplete::PayReward(int amount) {
    ReportEconomy("challenge_level_completed", MoneyRecord(ProcessType::Earned, amount), "Calendar");
    // Settled along with the payment, or the same sum would still be owed.
    _pendingReward.Settle();
    MoneyManager::Instance()->ChangeMoneyAmount(static_cast<float>(amount));
    if (amount > 0)
        MoneyVirtualController::Instance()->SpawnMoneyVirtualAndSetForCanvas(coinRewardTransform->Transform(), 10,
                                                                             nullptr, 1);
}

void ChallengeModeLevelComplete::OnClickContinueButton() {
    // Read once, so that paying and handing over to the calendar can't both happen in one click.
    const bool hasCalendar = Remote().CalendarActive;
    auto& level = *ChallengeModeGamePlayManager::Instance();
    if (!hasCalendar) PayReward(level.GetChallengeLevelRewardAmount());
    level.CloseLevel(ChallengeLevelCloseType::Complete);
    Raise(EventTypesChallengeMode::CHALLENGE_CONTINUE_CLICKED_ON_LEVELCOMPLETE);
    ChangeActivation(false);
    if (hasCalendar) CalendarHandler::Instance()->OnLevelComplete();
}

}  // namespace game

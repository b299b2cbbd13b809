#include "features/challenge/ChallengeRewardButtons.h"

#include "core/events/FeatureEvents.h"
#include "features/challenge/ChallengeModeGamePlayManager.h"
#include "features/challenge/ChallengeModeMoveController.h"
#include "features/challenge/ChallengeModeTimerController.h"

namespace game {

namespace {

// A video that was started before the level closed gives nothing to the next one.
int RunningLevel() { return ChallengeModeGamePlayManager::Instance()->GetLastCLevelOrderID(); }

}  // namespace

void AddMoveToChallengeLevelButton::GiveReward() {
    if (RunningLevel() < 0) return;
    ChallengeModeMoveController::Instance()->AddMove(kAmount);
    Raise(EventTypesChallengeMode::CHALLENGE_LEVEL_MOVE_ADDED,
          ChallengeLevelAddMoveEventParameters{RunningLevel(), kAmount});
}

void AddTimeToChallengeLevelButton::GiveReward() {
    if (RunningLevel() < 0) return;
    ChallengeModeTimerController::Instance()->AddTime(kAmount);
    Raise(EventTypesChallengeMode::CHALLENGE_LEVEL_TIME_ADDED,
          ChallengeLevelAddTimeEventParameters{RunningLevel(), kAmount});
}

void ChallengeModeRetryButton::GiveReward() { ChallengeModeGamePlayManager::Instance()->RestartLevel(); }

}  // namespace game

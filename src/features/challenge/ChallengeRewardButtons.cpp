/*
 * Ties each rewarded button to one kind of help and decides, when the reward falls due, whether
 * that help still applies. The constructors hand a plain function to the base, and PromisedReward
 * wraps it together with the level that was running at the time.
 */
#include "features/challenge/ChallengeRewardButtons.h"

#include "core/events/FeatureEvents.h"
#include "features/challenge/ChallengeModeGamePlayManager.h"
#include "features/challenge/ChallengeModeMoveController.h"
#include "features/challenge/ChallengeModeTimerController.h"
#include "features/rewards/CalendarManager.h"

namespace game {

namespace {

int RunningLevel() { return ChallengeModeGamePlayManager::Instance()->GetLastCLevelOrderID(); }

// A failed level still counts as unfinished, so moves or time can be added after its limit has run
// out.
bool IsUnfinished(int level) {
    return RunningLevel() == level &&
           ChallengeModeGamePlayManager::Instance()->GetChallengeLevelState() != ChallengeLevelStates::Complete;
}

// The moves are added before the event is raised, so listeners already find the new count.
void AddMoves() {
    constexpr int kAmount = AddMoveToChallengeLevelButton::kAmount;
    ChallengeModeMoveController::Instance()->AddMove(kAmount);
    Raise(EventTypesChallengeMode::CHALLENGE_LEVEL_MOVE_ADDED,
          ChallengeLevelAddMoveEventParameters{RunningLevel(), kAmount});
}

void AddTime() {
    constexpr int kAmount = AddTimeToChallengeLevelButton::kAmount;
    ChallengeModeTimerController::Instance()->AddTime(kAmount);
    Raise(EventTypesChallengeMode::CHALLENGE_LEVEL_TIME_ADDED,
          ChallengeLevelAddTimeEventParameters{RunningLevel(), kAmount});
}

void Restart() { ChallengeModeGamePlayManager::Instance()->RestartLevel(); }

}  // namespace

std::function<void()> ChallengeRewardButton::PromisedReward() {
    // Both values are copied now and used later. A promise made in level 7 helps if level 7 is
    // still the running one and isn't complete; otherwise it becomes a paid calendar play.
    return [help = _help, level = RunningLevel()] { IsUnfinished(level) ? help() : CalendarManager::AddPaidPlay(); };
}

AddMoveToChallengeLevelButton::AddMoveToChallengeLevelButton()
    : ChallengeRewardButton(AdsController::RewardTypes::CHALLENGEADDMOVE, ItemName::move, &AddMoves) {}

AddTimeToChallengeLevelButton::AddTimeToChallengeLevelButton()
    : ChallengeRewardButton(AdsController::RewardTypes::CHALLENGEADDTIME, ItemName::time, &AddTime) {}

ChallengeModeRetryButton::ChallengeModeRetryButton()
    : ChallengeRewardButton(AdsController::RewardTypes::CHALLENGERETRY, ItemName::retry, &Restart) {}

}  // namespace game

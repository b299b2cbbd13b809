/*
 * Decides when a challenge level opens the panel for the free move or the reverse. An initialized
 * level that counts moves and has no clock leads to CheckTutorial, which can also be called from
 * outside. The check itself runs a moment later in ShowTutorial, against the state and progress of
 * that moment.
 */
#include "features/boosters/TutorialControllerChallengeBoosters.h"

#include "core/GlobalVariables.h"
#include "core/events/FeatureEvents.h"
#include "features/boosters/ChallengeBoosterTutorial.h"
#include "features/challenge/ChallengeGameData.h"
#include "features/challenge/ChallengeModeGamePlayManager.h"

namespace game {

using enum EventTypesChallengeMode;

void TutorialControllerChallengeBoosters::OnEnabled() {
    Subscribe(CHALLENGE_LEVEL_INITIALIZED, this, &TutorialControllerChallengeBoosters::OnChallengeLevelInitialized);
}

void TutorialControllerChallengeBoosters::OnDisabled() {
    Unsubscribe(CHALLENGE_LEVEL_INITIALIZED, this, &TutorialControllerChallengeBoosters::OnChallengeLevelInitialized);
}

// Levels with a clock say themselves when the player has let it start.
void TutorialControllerChallengeBoosters::OnChallengeLevelInitialized(
    const ChallengeLevelInitializedEventParameters& parameters) {
    if (parameters.MoveBasedLevel && !parameters.TimeBasedLevel) CheckTutorial();
}

void TutorialControllerChallengeBoosters::CheckTutorial() {
    CallLater(0.1f, [this] { ShowTutorial(); });
}

void TutorialControllerChallengeBoosters::ShowTutorial() {
    const auto& challenge = *ChallengeModeGamePlayManager::Instance();
    // Opening a panel stops the level, which must be one that can go on.
    if (challenge.GetChallengeLevelState() != ChallengeLevelStates::Playing) return;
    const ChallengeGameData& progress = *GlobalVariables::ChallengeGameData;
    const int level = challenge.GetLastCLevelOrderID();
    // The free move goes first. At level 5 with both still locked only its panel opens, and the
    // reverse gets its turn at a later check, once FreeMoveUnLocked is set.
    if (!progress.FreeMoveUnLocked && level >= freeMoveActiveCLevelIndex)
        FreeMoveTutorialChallenge::Instance()->ChangeActivation(true);
    else if (!progress.ReverseUnLocked && level >= reverseActiveCLevelIndex)
        ReverseTutorial::Instance()->ChangeActivation(true);
}

}  // namespace game

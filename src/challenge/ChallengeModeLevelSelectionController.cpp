/*
 * Looks up a challenge level by its place in the order and hands it to the gameplay manager;
 * without a match nothing starts and the result is false.
 */
#include "challenge/ChallengeModeLevelSelectionController.h"

#include "challenge/ChallengeLevelsContainer.h"
#include "challenge/ChallengeModeGamePlayManager.h"

namespace game {

bool ChallengeModeLevelSelectionController::PlayChallengeLevel(int levelOrderIndex) {
    const auto* level = ChallengeLevelsContainer::Instance()->GetLevelByOrderIndex(levelOrderIndex);
    if (level) ChallengeModeGamePlayManager::Instance()->PlayChallengeLevel(level);
    return level != nullptr;
}

}  // namespace game

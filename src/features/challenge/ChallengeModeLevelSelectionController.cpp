/*
 * Turns a list position into a level and hands it to the gameplay manager; a position without a
 * level starts nothing and leaves a running one alone.
 */
#include "features/challenge/ChallengeModeLevelSelectionController.h"

#include "features/challenge/ChallengeLevelsContainer.h"
#include "features/challenge/ChallengeModeGamePlayManager.h"

namespace game {

bool ChallengeModeLevelSelectionController::PlayChallengeLevel(int levelOrderIndex) {
    const auto* level = ChallengeLevelsContainer::Instance()->GetLevelByOrderIndex(levelOrderIndex);
    if (level) ChallengeModeGamePlayManager::Instance()->PlayChallengeLevel(level);
    return level != nullptr;
}

}  // namespace game

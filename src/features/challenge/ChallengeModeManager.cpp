/*
 * Keeps the challenge levels open to the player in step with his coins, first on the opening frame
 * and then with each new coin. Both paths work on the same saved level data and are started only
 * when challenge mode is active in the remote configuration.
 */
#include "features/challenge/ChallengeModeManager.h"

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "features/challenge/ChallengeGameData.h"
#include "features/challenge/ChallengeLevelsContainer.h"

namespace game {

void ChallengeModeManager::OnEnabled() {
    if (Remote().ChallengeModeActive)
        Subscribe(EventTypes::NEW_COIN_OPENED, this, &ChallengeModeManager::CheckAndOpenNewLevel);
}

void ChallengeModeManager::OnDisabled() {
    Unsubscribe(EventTypes::NEW_COIN_OPENED, this, &ChallengeModeManager::CheckAndOpenNewLevel);
}

void ChallengeModeManager::OnFirstFrame() {
    if (Remote().ChallengeModeActive) FetchChallengeLevelInfos();
}

void ChallengeModeManager::FetchChallengeLevelInfos() {
    // Without level data the player counts as having opened no coin.
    const int opened = GlobalVariables::CurrentLevelData ? GetSetPlayerDataValues::GetLastOpenedCoinNumber() : 0;
    GlobalVariables::ChallengeGameData->ChallangeLevelData.Refresh(
        ChallengeLevelsContainer::Instance()->GetSelectedList(), opened);
}

void ChallengeModeManager::CheckAndOpenNewLevel(const NewCoinOpenedEventParameters& parameters) {
    ChallengeLevelData& levels = GlobalVariables::ChallengeGameData->ChallangeLevelData;
    // The event carries an index from zero, while the levels are asked by number: index 4 asks for
    // 5.
    const std::vector<int> open = levels.GetUnlockableLevels(parameters.OpenedCoinIndex + 1);
    if (open.empty()) return;
    ChallengeLevelAvailableEventParameters available;
    for (int level : open) {
        auto& progress = levels.LevelDatas[static_cast<std::size_t>(level)].levelProgressEnum;
        // A level that is already open keeps its progress and isn't announced again.
        if (progress != ChallengeLevelTypeEnum::Disable) continue;
        progress = ChallengeLevelTypeEnum::NewChallenge;
        available.LevelOrderIDs.push_back(level);
    }
    Raise(EventTypesChallengeMode::CHALLENGE_NEW_LEVEL_AVAILABLE, available);
}

}  // namespace game

/*
 * Loads the challenge progress into a global record on creation and writes it back at the events
 * in kSavedAt, on a pause and on quitting. The record is shared, so a save writes whatever it
 * holds at that moment. The player's GameData must be there before OnCreated runs, since it is
 * read for the boosters.
 */
#include "features/challenge/ChallengeSaveLoadController.h"

#include "core/CurrentGame.h"
#include "core/DataManager.h"
#include "core/EventTypes.h"
#include "core/GameStateManager.h"
#include "core/GlobalVariables.h"
#include "core/records/GameData.h"
#include "core/remote/RemoteConfigData.h"
#include "features/challenge/ChallengeGameData.h"
#include "features/challenge/ChallengeModeGamePlayManager.h"

namespace game {

namespace {

constexpr EventTypesChallengeMode kSavedAt[]{
    EventTypesChallengeMode::CHALLENGE_LEVEL_COMPLETED, EventTypesChallengeMode::CHALLENGE_LEVEL_CLOSED,
    EventTypesChallengeMode::CHALLENGE_NEW_LEVEL_AVAILABLE, EventTypesChallengeMode::CHALLENGE_LEVEL_UNLOCKED};

// The caller gets a record in each case: a missing file gives a fresh one, and so does a file that
// fails to load.
std::shared_ptr<ChallengeGameData> Load() {
    const char* file = ChallengeSaveLoadController::kFile;
    if (!DataManager::FileExists(file)) return std::make_shared<ChallengeGameData>();
    try {
        return std::make_shared<ChallengeGameData>(DataManager::Load<ChallengeGameData>(file));
    } catch (const std::exception& error) {
        Log(LogKind::Warning, std::string(file) + " can't be read: " + error.what());
        // The next save writes to the same name, so the unreadable file is moved out of its way
        // first.
        DataManager::SetAside(file);
        return std::make_shared<ChallengeGameData>();
    }
}

}  // namespace

void ChallengeSaveLoadController::OnCreated() {
    const auto progress = GlobalVariables::ChallengeGameData = Load();
    // This record isn't part of every save. A booster that the player has is not given to him again.
    const PlayerData& player = GlobalVariables::GameData->Player;
    // The flags are joined with OR, so an unlock found in either record holds and none is taken
    // back.
    progress->FreeMoveUnLocked |= player.FreeMoveUnLocked;
    progress->ReverseUnLocked |= player.ReverseUnLocked;
}

void ChallengeSaveLoadController::OnEnabled() {
    for (auto event : kSavedAt) Subscribe(event, this, &ChallengeSaveLoadController::SaveGameData);
}

void ChallengeSaveLoadController::OnDisabled() {
    for (auto event : kSavedAt) Unsubscribe(event, this, &ChallengeSaveLoadController::SaveGameData);
}

void ChallengeSaveLoadController::SaveGameData() { DataManager::Save(*GlobalVariables::ChallengeGameData, kFile); }

void ChallengeSaveLoadController::OnPause(bool isPaused) {
    if (isPaused) LeaveGame();
}

void ChallengeSaveLoadController::LeaveGame() {
    if (!Remote().ChallengeModeActive) return;
    using enum ChallengeLevelStates;
    auto* challenge = ChallengeModeGamePlayManager::Instance();
    // Without a manager, or outside the challenge mode, there is no level to judge and the
    // progress is just saved.
    if (challenge && GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE)) {
        // Leaving in the middle of a level counts as failing it. There may be no current record,
        // hence the null check.
        if (challenge->CheckChallengeLevelState({Opened, Initialized, Playing, Paused, Fail, Closed}))
            if (auto* record = challenge->GetCurrentRecord()) record->MarkFailed();
        if (challenge->CheckChallengeLevelState({Complete, Fail, Closed})) return;
    }
    SaveGameData();
}

}  // namespace game

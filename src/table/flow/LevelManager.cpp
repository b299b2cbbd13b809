/*
 * Brings the game from saved data to a running table. The first frame puts a level record in
 * place, and the later steps work on it in a fixed order: highest coin, rewind after a restart,
 * return of borrowed money, display of the money. Only then is it decided whether the main menu or
 * the table opens. CustomLoadLevel is the other way in and starts from a checkpoint.
 */
#include "table/flow/LevelManager.h"

#include "core/CurrentGame.h"
#include "core/CustomLogger.h"
#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "kit/language/LanguageManager.h"
#include "table/flow/GamePlayManager.h"
#include "table/flow/MoneyManager.h"
#include "table/flow/PlayerActions.h"
#include "table/flow/RestartController.h"
#include "table/levels/CheckRemoteLevelData.h"
#include "table/levels/LevelUpPointsController.h"
#include "table/levels/LoadCustomCheckpoint.h"
#include "table/levels/RestartDataManipulation.h"

namespace game {

namespace {

constexpr int kFirstStageWithHomePage = 2;

}  // namespace

void LevelManager::OnCreated() {
    ActivateBuildTypeObjects(BuildType == DEVELOPMENT);
    CustomLogger::IsSilent = BuildType != DEVELOPMENT;
}

void LevelManager::ActivateBuildTypeObjects(bool value) {
    for (const auto& object : BuildTypeObjects)
        if (object) object->SetActive(value);
}

void LevelManager::ActivationAllDebugObjects(bool value) {
    for (const auto& object : DebugButtonObjects)
        if (object) object->SetActive(value);
    Preferences::SetInt("Debug_DevelopmentButtonsActive", value);
}

void LevelManager::OnFirstFrame() {
    if (auto* language = LanguageManager::Instance()) language->InitLanguage();
    // Has to come before the steps below, which work on the record it sets.
    TakeCurrentLevelData();
    DecideAndSetSlowCoins();
    // Also notes the highest number ever reached.
    Level().SetLastOpenedCoinNumber(Level().LastOpenedCoinNumber);
    RestartController::Instance()->GoOn();
    if (GlobalVariables::IsRestarted) RestarDataManipulation();
    // Must precede the next line, which shows the money: with 100 in the record and 20 borrowed,
    // the player sees 120.
    ReceiveBorrowedMoney();
    MoneyManager::Instance()->SetMoneyAmount(Level().CurrentMoneyAmount);

    // A player whose real stage is below 2 goes straight to the table, and so does a restart,
    // whatever the stage.
    bool hasHomePage =
        Remote().HomePageActive && GetSetPlayerDataValues::GetCheckPointRealStage() >= kFirstStageWithHomePage;
    if (hasHomePage && !GlobalVariables::IsRestarted)
        GameStateManager::Instance()->ChangeState(GameStates::MAIN_MENU);
    else
        LoadLevel();
}

void LevelManager::TakeCurrentLevelData() {
    const LevelValuesVirtual* saved = GlobalVariables::GameData->Player.GetCurrentLevelValuesVirtual();
    auto level =
        std::make_shared<LevelValuesVirtual>(CheckRemoteLevelData::GetLevelData(saved ? saved->CurrentTableIndex : 1));
    // Only a player without a saved record gets the start money; one who has spent everything
    // stays at 0.
    if (!saved && level->CurrentMoneyAmount == 0) level->CurrentMoneyAmount = level->StartMoneyAmount;
    GlobalVariables::CurrentLevelData = std::move(level);
}

void LevelManager::ReceiveBorrowedMoney() {
    LevelValuesVirtual& level = Level();
    level.CurrentMoneyAmount += level.BorrowedMoneyFromUser;
    // Cleared as soon as it is paid back, so a second call adds nothing. The piggy bank below
    // works alike, but with its setting off the loan stays noted and comes back once the setting
    // is on.
    level.BorrowedMoneyFromUser = 0;
    if (!Remote().PiggyBankActive) return;
    GameData& save = *GlobalVariables::GameData;
    save.PiggyBankMoneyAmount += save.PiggyBankBorrowedMoney;
    save.PiggyBankBorrowedMoney = 0;
}

void LevelManager::DecideAndSetSlowCoins() { Level().SetSlowCoins(Level().SlowCoins); }

void LevelManager::RestarDataManipulation() {
    RestartDataManipulation rewind;
    rewind.ManipulateSlotDataForRestart();
    rewind.SetLastOpenedCoinNumberForMultipleTableAfterRestart();
    rewind.RemoveFromCeilInCoinInfoList();
    rewind.CloseCoinFromFloor(Preferences::GetInt("SmallestCoinIndexInTable"));
    rewind.ResetMergeCountInCurrentTable();
}

void LevelManager::LoadLevel() {
    const bool isTutorialOver = MayPlayer(PlayerAction::PlayFreely);
    GameStateManager::Instance()->ChangeState(isTutorialOver ? GameStates::PLAYING : GameStates::TUTORIAL);
    StartSteps(GamePlayManager::Instance()->SetCreatedLevelValues());
}

void LevelManager::CustomLoadLevel(int realCheckPointValue) {
    // Reset before the lookup, so it is done on the early return as well.
    GlobalVariables::CustomLoadLevel = -1;
    LevelUpPointsController& checkpoints = *LevelUpPointsController::Instance();
    // Real checkpoints begin at 2 and the lookup at 0: 2 asks for entry 0, 5 for entry 3. Without
    // an entry the level loads as usual, and no migration is announced.
    const auto checkpoint = checkpoints.GetRealLevelUpPoint(realCheckPointValue - 2);
    if (!checkpoint) return LoadLevel();
    LoadCustomCheckpoint::CustomLoadLevel(*checkpoint);
    GameStateManager::Instance()->ChangeState(GameStates::PLAYING);
    StartSteps(GamePlayManager::Instance()->SetCreatedLevelValues());
    // Done before the event is raised, so that listeners hear of it only afterwards.
    checkpoints.CheckPointMigration(checkpoint->CoinNumber, checkpoint->PointNumber);
    Raise(EventTypes::CHECKPOINT_MIGRATED);
}

}  // namespace game

/*
 * Prepares the level record on the first frame, then either shows the main menu or starts the
 * table build. The record goes into GlobalVariables::CurrentLevelData first, because the later
 * steps read and change it through Level(). A pending restart then rewinds it, and borrowed money
 * is added before MoneyManager is given the amount. The build itself is a step sequence of
 * GamePlayManager that LoadLevel starts here.
 */
#include "flow/LevelManager.h"

#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/records/LevelValuesVirtual.h"
#include "engine/Preferences.h"
#include "flow/GamePlayManager.h"
#include "flow/MoneyManager.h"
#include "levels/CheckRemoteLevelData.h"
#include "levels/RestartDataManipulation.h"
#include "localization/LanguageManager.h"
#include "remoteconfig/RemoteConfigData.h"
#include "ui/tutorial/TutorialController.h"

namespace game {

namespace {

constexpr int kFirstStageWithHomePage = 2;

LevelValuesVirtual& Level() { return *GlobalVariables::CurrentLevelData; }

}  // namespace

void LevelManager::OnFirstFrame() {
    if (auto* language = LanguageManager::Instance()) language->InitLanguage();
    TakeCurrentLevelData();
    DecideAndSetSlowCoins();
    // Also notes the highest number ever reached.
    Level().SetLastOpenedCoinNumber(Level().LastOpenedCoinNumber);
    if (GlobalVariables::IsRestarted) RestarDataManipulation();
    ReceiveBorrowedMoney();
    MoneyManager::Instance()->SetMoneyAmount(Level().CurrentMoneyAmount);

    bool hasHomePage = GlobalVariables::FirebaseRemoteConfigData->HomePageActive &&
                       GetSetPlayerDataValues::GetCheckPointRealStage() >= kFirstStageWithHomePage;
    // A pending restart goes straight back to the table, even where the home page is active.
    if (hasHomePage && !GlobalVariables::IsRestarted)
        GameStateManager::Instance()->ChangeState(GameStates::MAIN_MENU);
    else
        LoadLevel();
}

void LevelManager::TakeCurrentLevelData() {
    const LevelValuesVirtual* saved = GlobalVariables::GameData->Player.GetCurrentLevelValuesVirtual();
    // Without a saved record the level data is requested for table index 1.
    auto level = std::make_shared<LevelValuesVirtual>(CheckRemoteLevelData::GetLevelData(saved ? saved->CurrentTableIndex : 1));
    // Start money is only for a player without a saved record; a saved balance of 0 stays 0.
    if (!saved && level->CurrentMoneyAmount == 0) level->CurrentMoneyAmount = level->StartMoneyAmount;
    GlobalVariables::CurrentLevelData = std::move(level);
}

void LevelManager::ReceiveBorrowedMoney() {
    LevelValuesVirtual& level = Level();
    // Clearing the borrowed sum right after adding it keeps a second call from paying twice: 50
    // with 20 borrowed becomes 70 with 0.
    level.CurrentMoneyAmount += level.BorrowedMoneyFromUser;
    level.BorrowedMoneyFromUser = 0;
    // With the piggy bank switched off, its borrowed money stays in the save untouched.
    if (!GlobalVariables::FirebaseRemoteConfigData->PiggyBankActive) return;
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
    bool isTutorialOver = TutorialController::Instance()->IsTutorialCompleted();
    // The state changes before the build sequence is started.
    GameStateManager::Instance()->ChangeState(isTutorialOver ? GameStates::PLAYING : GameStates::TUTORIAL);
    StartSteps(GamePlayManager::Instance()->SetCreatedLevelValues());
}

}  // namespace game

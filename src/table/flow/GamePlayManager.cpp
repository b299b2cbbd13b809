/*
 * Builds a table from level data, swaps it for the next one when its last target is done, and
 * takes the player back to the main menu. SetCreatedLevelValues spawns the table and its coins,
 * then FinishTableBuild sets targets and prices and announces that play can start.
 * LastTargetComplete runs the change as a sequence of steps: new table and level record first,
 * then celebration, camera move, coins and reward. While _isTableChanging is set, requests to
 * return home are only remembered, and PlayAgain carries out the last one.
 */
#include "table/flow/GamePlayManager.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/ParticlePlayer.h"
#include "core/events/GameEvents.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "kit/ThemeManager.h"
#include "kit/UIShowController.h"
#include "reports/ads/AdsManager.h"
#include "reports/ads/BeforeInterstitialShowPanel.h"
#include "reports/analytics/EVentLevelSystem.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/coins/CoinBase.h"
#include "table/board/coins/GameDataContainer.h"
#include "table/board/look/CameraController.h"
#include "table/board/slots/SlotActivateController.h"
#include "table/board/slots/SlotLocked.h"
#include "table/board/slots/SlotSystem.h"
#include "table/flow/ControlAndCheckManager.h"
#include "table/flow/GamePlayUIController.h"
#include "table/flow/LevelEndRewardPanel.h"
#include "table/flow/MoneyManager.h"
#include "table/flow/PlayerActions.h"
#include "table/levels/CheckRemoteLevelData.h"
#include "table/levels/CreateTargetListValues.h"
#include "table/levels/DealController.h"
#include "table/levels/LevelUpPointsController.h"
#include "table/levels/SetSlotValuesForTableCreate.h"
#include "table/levels/ShuffleController.h"
#include "table/levels/SpawnPlacedCoinsOnTable.h"
#include "table/levels/TargetController.h"
#include "table/levels/TargetUIControllerBase.h"

namespace game {

namespace {

bool IsCheckpointRestart() {
    return GlobalVariables::IsRestarted && GlobalVariables::RestartType == RestartType::RestartFromCheckpoint;
}

int HighestPlacedValue(const std::vector<SlotVirtual>& slots) {
    // Starts at 0, so a table without coins gives 0; slots holding 3, 5 and 2 give 5.
    int highest = 0;
    for (const SlotVirtual& slot : slots)
        for (int value : slot.PlacedCoinIndexes) highest = std::max(highest, value);
    return highest;
}

void ShowTargets() {
    if (auto* display = TargetController::Instance()->GetAttachedTargetUISystem()) display->SetTargetValues(0);
}

void RecountSpecialCoins() {
    if (Remote().InGameBoostersActive) Raise(EventTypes::CHECK_INGAME_ELEMENTCOUNT);
}

/// The finished table's coins take their leave.
StepSequence Celebrate(Ref<SlotController> finished, CoinList coins) {
    co_await Seconds(1);
    finished->DeleteAllCoinOffers();
    CameraController::Instance()->PlayConfettiParticles();
    co_await Seconds(CameraController::Instance()->GetConfettiTotalPlayTime());
    // A coin may be gone before its turn, hence the test. The pause of one frame between coins
    // makes them leave one after another.
    for (const Ref<CoinBase>& coin : coins) {
        if (coin) coin->CoinSequenceInLevelEnd(0, false);
        co_await EndOfFrame();
    }
}

void RetestMergesLater(Ref<SlotController> controller) {
    // The delay outlasts the coin movement by 0.1 seconds, so the merges are tested on coins at
    // rest. The table may have been removed during the wait, which is why the reference is tested.
    Tween::DelayedCall(GlobalVariables::CoinMovementTimeWithoutTransition + 0.1f, [controller] {
        if (!controller) return;
        ControlAndCheckManager::Instance()->RetestMerges();
        ControlAndCheckManager::Instance()->HandleMergeButtons();
    }).Unscaled();
}

}  // namespace

void GamePlayManager::OnCreated() {
    OnLastTargetCompleted = [this] { LastTargetComplete(); };
}

void GamePlayManager::OnEnabled() {
    if (!Remote().HomePageActive) return;
    Subscribe(EventTypes::GAME_STATE_CHANGED, this, &GamePlayManager::OnGameStateChanged);
    Subscribe(EventTypes::LEVELUP_PANEL_CLOSED, this, &GamePlayManager::OnLevelUpPanelClosed);
    Subscribe(EventTypes::ExitLevelButtonClicked, this, &GamePlayManager::ReturnToMainMenuByQuit);
}

void GamePlayManager::OnDisabled() {
    Unsubscribe(EventTypes::GAME_STATE_CHANGED, this, &GamePlayManager::OnGameStateChanged);
    Unsubscribe(EventTypes::LEVELUP_PANEL_CLOSED, this, &GamePlayManager::OnLevelUpPanelClosed);
    Unsubscribe(EventTypes::ExitLevelButtonClicked, this, &GamePlayManager::ReturnToMainMenuByQuit);
}

void GamePlayManager::OnFirstFrame() {
    // With a home page the state is left as it is; without one the game begins on the table, in
    // the tutorial or in play.
    if (Remote().HomePageActive) return;
    const bool isTutorialOver = MayPlayer(PlayerAction::PlayFreely);
    GameStateManager::Instance()->ChangeState(isTutorialOver ? GameStates::PLAYING : GameStates::TUTORIAL);
}

// The table build

StepSequence GamePlayManager::SetCreatedLevelValues() {
    DealController::Instance()->ForgetRunningDeal();
    auto& rules = *ControlAndCheckManager::Instance();
    // A deal, shuffle or throw that was cut off when the last table was left could still have its
    // flag set.
    rules.IsDealing = rules.IsShuffling = rules.IsCoinThrowing = false;

    TableManager::Instance()->SpawnFirstTable(GamePlayType::InGameMode);
    Raise(EventTypes::GAME_INITIALIZATION_START);
    if (auto* theme = ThemeManager::Instance()) theme->ChangeTheme(Level().LevelThemeValue);
    Ref<SlotController> controller = TableManager::GetNormalSlots();
    SetSlotValuesForTableCreate writer;
    // Fills the slots from the records and also yields the highest value, which the coin list
    // below needs, so it must run before SetCoinInfosFromScratch.
    int highestValue = CalculateMaxCoinIndexInTable(*controller, writer);
    Raise(EventTypes::SLOTS_INITIALIZED);
    GameDataContainer::Instance()->SetCoinInfosFromScratch(highestValue);
    if (Level().InitialLastOpenedCoinValueForCheckpoint != Level().LastOpenedCoinNumber)
        LevelUpPointsController::Instance()->SaveCheckpoint();

    co_await SpawnCoins(controller);
    // The player may have gone home meanwhile, and even be on another table by now.
    const TableController* table = TableManager::Instance()->GetCurrentActiveTable();
    if (table && controller && table->slotController == controller) FinishTableBuild(*controller);
}

int GamePlayManager::CalculateMaxCoinIndexInTable(SlotController& controller, SetSlotValuesForTableCreate& writer) {
    const std::vector<SlotVirtual>* source = &Level().Slots;
    // A checkpoint restart has IsRestarted set as well, so it must be tested first. SpawnCoins
    // chooses in the same order, and both have to agree, or slots and coins would come from
    // different records.
    if (IsCheckpointRestart()) {
        source = &Level().SlotInitialDatasForCheckpoint;
        writer.SetSlotValuesFromSlotInitialSlotDatasForCheckpoint(controller);
    } else if (GlobalVariables::IsRestarted) {
        source = &Level().SlotInitialDatas;
        writer.SetSlotValuesFromInitialSlotDatas(controller);
    } else {
        writer.SetSlotValuesFromSlots(controller);
    }
    return HighestPlacedValue(*source);
}

StepSequence GamePlayManager::SpawnCoins(Ref<SlotController> controller) {
    if (IsCheckpointRestart()) return spawnPlacedCoinsOnTable->COR_SpawPlacedCoinsFromCheckpoint(controller);
    if (GlobalVariables::IsRestarted) return spawnPlacedCoinsOnTable->COR_SpawnPlacedCoinsFromRestart(controller);
    return spawnPlacedCoinsOnTable->COR_SpawnPlacedCoins(controller);
}

void GamePlayManager::FinishTableBuild(SlotController& controller) {
    // Both are kept in locals because the flags behind them are cleared halfway through, while
    // later steps still depend on the kind of build.
    const bool isRestarted = GlobalVariables::IsRestarted;
    const bool isCheckpointRestart = IsCheckpointRestart();
    if (isRestarted && Level().CurrentTableIndex > 1) controller.AdaptiveSetFirstLockedSlotPrice(0);
    BuildTargets();
    if (ControlAndCheckManager::Instance()->DiscountCondition()) controller.DiscountingSlotPrice();
    if (!isRestarted) RemoveClosedCoins(controller);
    controller.FetchSaveableSlotsList();
    MoneyManager::Instance()->CheckAndFetchLockedSlotOpenableIndicators();
    if (isRestarted) {
        // A full restart saves its checkpoint here; a checkpoint restart waits until the board has
        // been relieved below.
        if (!isCheckpointRestart) LevelUpPointsController::Instance()->SaveCheckpoint();
        // Cleared only after BuildTargets has read it, and before the events below, so that their
        // handlers no longer see a restart.
        GlobalVariables::IsRestarted = false;
        GlobalVariables::RestartType = RestartType::None;
    }

    RecountSpecialCoins();
    Raise(EventTypes::GAME_INITIALIZATION_END);
    RaiseGameInitializationCompleteEvent();

    if (isCheckpointRestart) {
        // The next restart shall not lead to a board that is stuck.
        LevelUpPointsController::RelieveStuckBoard();
        LevelUpPointsController::Instance()->SaveCheckpoint();
    }
    ShuffleController::Instance()->GiveOwedWayOn();
    if (!isRestarted) TargetController::Instance()->CatchUpWithOpenedCoins();
}

void GamePlayManager::BuildTargets() {
    LevelValuesVirtual& level = Level();
    std::vector<Target> targets;
    if (GlobalVariables::IsRestarted) {
        targets = CreateTargetListValues::SetMultipleTargetValueAfterRestart(level.TargetList);
        level.TargetList = targets;
        // The first target not yet reached becomes the current one: with reached, reached, open
        // the index is 2. If all are reached, the old current target stays.
        auto current = std::ranges::find(targets, false, &Target::isTargetReached);
        if (current != targets.end()) {
            level.CurrentTarget = *current;
            level.CurrentTargetIndex = static_cast<int>(current - targets.begin());
        }
    } else {
        targets = CreateTargetListValues::SetMultipleTargetValue(level.TargetList);
    }
    TargetController& controller = *TargetController::Instance();
    controller.CheckAndSetCurrentTargetUISystem(true);
    controller.attachedTargetSystem = {std::move(targets)};
    ShowTargets();
}

void GamePlayManager::RemoveClosedCoins(SlotController& controller) {
    // Removing a value shortens the lists that are walked here.
    for (std::size_t i = 0; i < Level().Slots.size(); ++i) {
        for (std::size_t j = 0; j < Level().Slots[i].PlacedCoinIndexes.size(); ++j) {
            // Kept in a local because the deletion below can change the list it was read from.
            int value = Level().Slots[i].PlacedCoinIndexes[j];
            // Values below 0 or beyond the coin list have no entry to look up and stay where they
            // are.
            if (value >= 0 && value < Level().GetCoinInfosCount() && Level().CoinInfos[value].HasClosed)
                controller.DeleteAllGivenCoinTypeEvent(value);
        }
    }
}

void GamePlayManager::RaiseGameInitializationCompleteEvent() {
    SlotController& controller = *TableManager::GetNormalSlots();
    // The merge marks are renewed before the event, since its handlers, ControlAndCheckManager's
    // among them, set the buttons.
    controller.ReSetAllSlotsIsMergeable();
    controller.HasAnyMergeableSlotSystems();
    Raise(EventTypes::LEVEL_INITIALIZATION_COMPLETE, GameInitializationCompleteEventParameters{});
}

// The next table

void GamePlayManager::LastTargetComplete() {
    // A second call during the change is ignored. This flag falls once the new coins lie on the
    // table, while _isTableChanging stays up until PlayAgain.
    if (!isLastTargetCompletingRunning) StartSteps(SetNexTableValues());
}

StepSequence GamePlayManager::SetNexTableValues() {
    ScopedFlag changing{_isTableChanging};
    TableManager& tables = *TableManager::Instance();
    // Both values describe the finished table and are read before the next one is spawned; the
    // spawn and the camera distance use them later.
    const bool isAllSlotActive = SlotActivateController::Instance()->IsAllSlotActive();
    const float cameraOffset = SlotActivateController::Instance()->CameraCurrentOffset;
    isLastTargetCompletingRunning = true;
    // First the state: what waits behind the panels that the lock closes shall go on waiting.
    GameStateManager::Instance()->ChangeState(GameStates::TABLE_CHANGING);
    GamePlayUIController::Instance()->ChangeInteractableGamePlayCanvasGroup(false);
    Raise(EventTypes::TABLE_CHANGING);

    // Taken before the spawn, because GetNormalSlots gives the new table afterwards. The coins are
    // listed now too, since the slots give up their references below while the celebration still
    // needs them.
    Ref<SlotController> finished = TableManager::GetNormalSlots();
    CoinList coins = finished->GetAllCoinsInTheGame();
    if (SlotSystem* locked = finished->GetFirstLockedSlot()) locked->SlotLocked->TutorialHandActivation(false, 0);
    tables.SpawnNextTable(isAllSlotActive);
    // Switches the current level record, so Level() below means the new table although the old one
    // is still in view.
    TakeNextTableData();
    _nextTableTransition.RemoveCoinReferencesFromSlots(coins, *finished);
    Raise(AudioEnum::PlayLevelCompletedSound);
    co_await Celebrate(finished, std::move(coins));
    const float reward = _nextTableTransition.CalculateNextTableRewardAmount();
    co_await Seconds(0.1f);

    Ref<SlotController> controller = TableManager::GetNormalSlots();
    controller->AdaptiveSetFirstLockedSlotPrice(reward);
    Raise(EventTypes::TABLE_CHANGED);
    vec3 camera = CameraController::Instance()->GetCameraCurrentPosition();
    camera.z += tables.GetCurrentNextTableDistance(isAllSlotActive, cameraOffset);
    co_await CameraController::Instance()->MoveCameraSequence(camera, tables.GetTransitionDurationBetweenTables());

    TargetController& targets = *TargetController::Instance();
    targets.CheckAndSetCurrentTargetUISystem(true);
    targets.attachedTargetSystem = {Level().TargetList};
    ShowTargets();
    // Waits until the camera has arrived, as the old table is in sight during the move.
    tables.DisablePreviousActiveTable();
    co_await spawnPlacedCoinsOnTable->COR_SpawnPlacedCoins(controller);

    RecountSpecialCoins();
    targets.RaiseTargetReachEvent(true);
    RetestMergesLater(controller);
    isLastTargetCompletingRunning = false;
    // The checkpoint has to follow the coin spawn, so that it can take in the new table's coins.
    LevelUpPointsController::Instance()->SaveCheckpoint();
    co_await Seconds(1.5f);

    constexpr int kBeforeAllOthers = -1;
    // Queued before PlayAgain, which may send the player home at once if a return was put off.
    UIShowController::Instance()->AddOffer(LevelEndRewardPanel::Instance(), kBeforeAllOthers, false);
    PlayAgain();
}

void GamePlayManager::TakeNextTableData() {
    using Player = GetSetPlayerDataValues;
    // A copy, not a reference, since the current record is replaced below.
    const LevelValuesVirtual finished = Level();
    const int lastReachedTarget = finished.CurrentTarget.targetNumberValue;
    auto next =
        std::make_shared<LevelValuesVirtual>(CheckRemoteLevelData::GetLevelData(finished.CurrentTableIndex + 1));
    // Coin values and money carry over to the new table; its targets and slots start from the
    // level data.
    next->CoinInfos = finished.CoinInfos;
    next->CurrentMoneyAmount = finished.CurrentMoneyAmount;
    next->BorrowedMoneyFromUser = finished.BorrowedMoneyFromUser;
    next->CurrentTableIndex = finished.CurrentTableIndex + 1;
    GlobalVariables::CurrentLevelData = next;

    // These note where the player stood when the table began; the level within the table and the
    // restarts are counted anew.
    Player::SetTableStartLevel(Player::GetLevel());
    Player::SetLevelInTable(1);
    Player::SetRestart_Count(0);
    Player::SetTableStartRealCheckPointStage(Player::GetCheckPointRealStage());
    Player::SetTableStartCheckPointStage(Player::GetCheckPointStage());
    Player::SetTableStartLastReachedCheckPointRealStageIndex(Player::GetLastReachedCheckPointRealStageIndex());
    EVentLevelSystem::ResetTimerTableLevel();
    next->MergeCountInCurrentTable = 0;
    LevelEndRewardPanel::Instance()->SetCoinRewardAmount(_nextTableTransition.CalculateNextTableRewardAmount());

    constexpr int kNoCoin = 9999;
    int smallestValue = _nextTableTransition.ManipulateCurrentLevelDataForNextLevel(lastReachedTarget, kNoCoin, true);
    _nextTableTransition.CreateTargetListAndTargetSystem(next->TargetList, lastReachedTarget);
    _nextTableTransition.SetNewTableAllValuesToSlotSystem(*TableManager::GetNormalSlots());
    TableManager::Instance()->SetSpawnedTableValues(TableManager::Instance()->GetCurrentActiveTable());
    // The preference keeps the size without the sign, -4 as 4, while the removal below gets the
    // signed value.
    Preferences::SetInt("SmallestCoinIndexInTable", std::abs(smallestValue));
    _nextTableTransition.RemoveCoinsFromCoinInfoSystem(smallestValue);
}

void GamePlayManager::PlayAgain() {
    GamePlayUIController::Instance()->ChangeInteractableGamePlayCanvasGroup(true);
    GameStateManager::Instance()->ChangeState(GameStates::PLAYING);
    // Must fall before the postponed return runs, or PutReturnOff would put it off again. The
    // exchange empties the member before the call, so the return runs once.
    _isTableChanging = false;
    if (auto way = std::exchange(_returnAfterChange, nullptr)) (this->*way)();
}

// The way back to the home page

void GamePlayManager::OnGameStateChanged(const GameStateChangedEParams& change) {
    switch (change.GameState) {
        case GameStates::PLAYING:
        case GameStates::TUTORIAL:
        case GameStates::CHALLENGE_MODE: AdsManager::Instance()->ShowAds(AdsManager::AdsTypes::BANNER, "BANNER"); break;
        default: break;
    }
}

void GamePlayManager::OnLevelUpPanelClosed() {
    // Both limits must be reached. With limits of 3 and 2, a player at stage 5 goes home after the
    // second checkpoint, not after the first; the count starts again at 0 on each return home.
    if (GetSetPlayerDataValues::GetCheckPointRealStage() < Remote().ForceToMainMenuAfterCheckPoint ||
        GlobalVariables::ReachedCheckPointCountInLevel < Remote().ForceToMainMenuInEveryCheckPoint)
        return;
    // An advertisement that is due comes first.
    auto* adBreak = BeforeInterstitialShowPanel::Instance();
    if (adBreak && UIShowController::Instance()->IsInQueue(adBreak))
        adBreak->OnRemoveAction = [this] { ReturnToMainMenu(); };
    else
        ReturnToMainMenu();
}

bool GamePlayManager::PutReturnOff(void (GamePlayManager::*way)()) {
    // There is room for one request only, and a later one replaces an earlier one. The result
    // tells the caller to stop, as its own method is called again after the change.
    if (_isTableChanging) _returnAfterChange = way;
    return _isTableChanging;
}

void GamePlayManager::StageComplete() {
    if (CompleteParticle) CompleteParticle->PlayParticle();
    EndLevel(GameStates::LEVEL_COMPLETE);
}

void GamePlayManager::StageFail() { EndLevel(GameStates::LEVEL_FAIL); }

void GamePlayManager::EndLevel(GameStates end) {
    constexpr float kDelay = 2;
    CallLater(kDelay, [end] { GameStateManager::Instance()->ChangeState(end); });
}

void GamePlayManager::ReturnToMainMenu() {
    if (PutReturnOff(&GamePlayManager::ReturnToMainMenu)) return;
    GameStateManager::Instance()->ChangeState(GameStates::MAIN_MENU);
    GlobalVariables::ReachedCheckPointCountInLevel = 0;
    // Tells listeners that a checkpoint led home; ReturnToMainMenuByQuit raises no such event.
    Raise(EventTypes::ReturnedMainMenuAfterCheckPointReached);
}

void GamePlayManager::ReturnToMainMenuByQuit() {
    if (PutReturnOff(&GamePlayManager::ReturnToMainMenuByQuit)) return;
    GameStateManager::Instance()->ChangeState(GameStates::MAIN_MENU);
    GlobalVariables::ReachedCheckPointCountInLevel = 0;
}

}  // namespace game

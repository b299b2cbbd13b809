/*
 * Runs one challenge level at a time, from building its table to closing it. PlayLevel announces
 * the opening, builds the table, sets target and limits, and starts the steps that place the
 * coins; after them the level is Playing or, if timed, waits in Initialized. Clearing the table or
 * merging up to the target leads to CompleteLevel, a spent limit to FailLevel. Both raise events
 * that this class handles itself to stop the limits and update the player's record.
 * challengeLevelState decides which input and results count, and lastCLevelLevelOrderID finds the
 * record, so it has to stay set until the closing event is out.
 */
#include "features/challenge/ChallengeModeGamePlayManager.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/GlobalVariables.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteConfigData.h"
#include "features/challenge/ChallengeGameData.h"
#include "features/challenge/ChallengeLevelTimeLimitUI.h"
#include "features/challenge/ChallengeLevelsContainer.h"
#include "features/challenge/ChallengeModeLevelComplete.h"
#include "features/challenge/ChallengeModeLevelFailUI.h"
#include "features/challenge/ChallengeModeMoveController.h"
#include "features/challenge/ChallengeModeQuitUI.h"
#include "features/challenge/ChallengeModeTimerController.h"
#include "features/challenge/ChallengeModeUI.h"
#include "features/rewards/CalendarManager.h"
#include "kit/ThemeManager.h"
#include "table/board/MergeController.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/look/CameraController.h"
#include "table/board/look/TableViewController.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotSystem.h"
#include "table/flow/ControlAndCheckManager.h"
#include "table/flow/GamePlayUIController.h"
#include "table/levels/SetSlotValuesForTableCreate.h"
#include "table/levels/SpawnPlacedCoinsOnTable.h"
#include "table/levels/TargetController.h"
#include "table/levels/TargetUIControllerBase.h"

namespace game {

using enum EventTypesChallengeMode;
using State = ChallengeLevelStates;

// One list serves both OnEnabled and OnDisabled, so a handler added here is also removed again.
// Visit is a template because the handlers take different parameters.
template <class Visit>
void ChallengeModeGamePlayManager::ForEachSubscription(Visit visit) {
    using Self = ChallengeModeGamePlayManager;
    visit(CHALLENGE_LEVEL_FAILED, &Self::OnChallengeLevelFailed);
    visit(CHALLENGE_LEVEL_COMPLETED, &Self::OnChallengeLevelCompleted);
    visit(CHALLENGE_LEVEL_MOVE_ADDED, &Self::OnLimitExtended);
    visit(CHALLENGE_LEVEL_TIME_ADDED, &Self::OnLimitExtended);
    visit(CHALLENGE_LEVEL_CLOSED, &Self::OnChallengeLevelClosed);
    visit(CHALLENGE_LEVEL_PAUSED, &Self::OnChallengeLevelPaused);
    visit(CHALLENGE_LEVEL_QUITCANCEL, &Self::ResumeLevel);
    visit(CHALLENGE_LEVEL_MERGE, &Self::OnHandleMergeInChallengeLevel);
    visit(EventTypes::MERGEABLE_SLOT, &Self::OnDetectMergeableSlot);
    visit(EventTypes::OPENED_SLOTS_FULLNESS, &Self::OnCheckSlotFullness);
}

void ChallengeModeGamePlayManager::OnEnabled() {
    ForEachSubscription([this](auto event, auto handler) { Subscribe(event, this, handler); });
}

void ChallengeModeGamePlayManager::OnDisabled() {
    ForEachSubscription([this](auto event, auto handler) { Unsubscribe(event, this, handler); });
}

// What runs

void ChallengeModeGamePlayManager::SetCurrentChallengeLevel(const Level* level) {
    // The level is kept as a pointer, not a copy. One taken from the container's vector would
    // dangle if that vector were refilled while the level runs.
    _currentChallengeLevel = level;
    lastCLevelLevelOrderID = ChallengeLevelsContainer::Instance()->GetLevelOrderIndexByGivenLevel(level);
    lastCLevelLevelUniqueID = level ? level->UniqueID : -1;
}

LevelHardnessEnum ChallengeModeGamePlayManager::GetLevelType() const {
    return _currentChallengeLevel ? _currentChallengeLevel->LevelHardness : LevelHardnessEnum::None;
}

// Looked up anew on each call by the current position. Callers have to check for null.
ChallengeLevelInfo* ChallengeModeGamePlayManager::GetCurrentRecord() const {
    return GlobalVariables::ChallengeGameData->ChallangeLevelData.GetLevelDataByGivenOrderID(lastCLevelLevelOrderID);
}

bool ChallengeModeGamePlayManager::CheckChallengeLevelState(std::initializer_list<State> states) const {
    return std::ranges::find(states, challengeLevelState) != states.end();
}

// The first result stands: if the time runs out after a win, the state is Complete and Fail is
// ignored. Playing is let through from both, which is how a failed level goes on after more time
// or moves.
void ChallengeModeGamePlayManager::SetChallengeLevelState(State state) {
    if (state == State::Complete && challengeLevelState == State::Fail) return;
    if (state == State::Fail && challengeLevelState == State::Complete) return;
    challengeLevelState = state;
    if (state != State::Playing) return;
    ChallengeModeUI::Instance()->ActivationLevelButtons(true);
    // A slot may have filled while the level stood still, and nothing else would clear it.
    if (SlotController* slots = TableManager::GetSlotsInPlay()) slots->ReSetAllSlotsIsMergeable();
}

// Opening

void ChallengeModeGamePlayManager::PlayChallengeLevel(const Level* level) {
    // DestroyTable also stops the old level's unfinished coin placing, which would otherwise go on
    // beside the new one.
    if (_currentChallengeLevel) DestroyTable();
    SetCurrentChallengeLevel(level);
    PlayLevel();
}

void ChallengeModeGamePlayManager::PlayLevel() {
    const Level& level = *_currentChallengeLevel;
    ChallengeLevelInfo* record = GetCurrentRecord();
    // The event carries the number of earlier plays, and the record is raised afterwards. With a
    // count of 2 the event says 2, the record becomes 3, and CHALLENGE_LEVEL_INITIALIZED later
    // reports 3.
    Raise(CHALLENGE_LEVEL_OPENED, ChallengeLevelOpenedEventParameters{
                                      lastCLevelLevelOrderID, record ? record->PlayedCount++ : 0, level.LevelHardness});
    challengeLevelState = State::Opened;
    // The steps in ClearSlot end with their table and may never count down again. A table
    // destroyed while two slots clear leaves 2 here, and without the reset the next table could
    // not be won by clearing.
    _clearingSlots = 0;

    TableController& table = BuildTable();
    ShowLevel();
    rewardCoinAmount = level.MoneyRewardAmount;
    ChallengeModeLevelComplete::Instance()->SetRewardMoneyAmountTextValue(rewardCoinAmount);
    TargetController::Instance()->CheckAndSetCurrentTargetUISystem(level.TargetFeatureActive);
    if (level.TargetFeatureActive) SetTargetSystemAndUI();
    SetLimits();
    // The handle is kept so that DestroyTable can stop the steps midway.
    _initializing = StartSteps(InitializeChallengeLevel(table.GetSlotController()));
}

TableController& ChallengeModeGamePlayManager::BuildTable() {
    const Level& level = *_currentChallengeLevel;
    TableManager& tables = *TableManager::Instance();
    TableController& table = *tables.SpawnChallengeLevel(level.SlotCount);
    if (auto* theme = ThemeManager::Instance()) theme->ChangeTheme(level.LevelThemeValue);
    // DestroyTable and the merge handler find the table through TableManager, so it has to be
    // registered there before play begins.
    tables.SetChallengeLevelTable(&table);
    CameraController::Instance()->MoveCameraToChallengeLevelArea();
    TableViewController::Instance()->LookAtTable(0);
    SetSlotValuesForTableCreate().SetSlotValuesForChallengeLevel(level.SlotInitialValues, level.SlotCount,
                                                                 *table.GetSlotController());
    return table;
}

void ChallengeModeGamePlayManager::ShowLevel() {
    const Level& level = *_currentChallengeLevel;
    ControlAndCheckManager::Instance()->ActivationDealButton(level.DealFeatureActive);
    ControlAndCheckManager::Instance()->ActivationMergeButton(level.MergeFeatureActive);
    GamePlayUIController::Instance()->SwitchUIPartsForChallengeMode(false);
    ChallengeModeUI& screen = *ChallengeModeUI::Instance();
    screen.Object().SetActive(true);
    const auto& records = GlobalVariables::ChallengeGameData->ChallangeLevelData;
    // The screen gets one more than the number from the records, so 0 is shown as 1.
    screen.ShowLevel(records.GetLevelText(lastCLevelLevelOrderID, level.LevelHardness) + 1, level);
}

// Only taps on the table are held back, and only in challenge mode. A tap while Paused is refused
// there, but the same tap in another game state passes, as does any other action.
bool ChallengeModeGamePlayManager::Allows(PlayerAction action, int) const {
    return action != PlayerAction::TapTable || challengeLevelState == State::Playing ||
           !GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE);
}

void ChallengeModeGamePlayManager::SetTargetSystemAndUI() {
    TargetController& targets = *TargetController::Instance();
    // Starts from an empty system, or a restart would add the same targets a second time.
    targets.attachedChallengeLevelTargetSystem = {};
    for (const Target& target : _currentChallengeLevel->TargetList)
        targets.attachedChallengeLevelTargetSystem.AddTarget(target.targetNumberValue);
    // The win comes by this callback and not by an event. CompleteLevel checks for itself that a
    // level is still running.
    targets.OnChallengeTargetReached = [this] { CompleteLevel(); };
    if (auto* display = targets.GetAttachedChallengeTargetUISystem()) display->SetTargetValues(0);
}

// A level can have a time limit, a move limit, both or neither. The values of a limit it lacks are
// not touched here, since its controller stays disabled.
void ChallengeModeGamePlayManager::SetLimits() {
    const Level& level = *_currentChallengeLevel;
    // They begin anew with each table.
    ActivateLimits(false);
    ActivateLimits(true);
    if (level.TimeCounter) {
        challengeModeTimerController->SetMaxTimer(level.TimeLeft);
        challengeModeTimerController->SetTimerLeftValue(level.TimeLeft);
        ChallengeLevelTimeLimitUI::Instance()->SetCompleteTimerText(level.TimeLeft);
        ChallengeLevelTimeLimitUI::Instance()->ChangeActivation(true);
    }
    if (level.MovementCounter) challengeModeMoveController->SetMoveLeft(level.MoveLeft);
}

// Turning on affects only the limits the level has: with TimeCounter alone, the timer runs and the
// move controller stays off. Without a level both go off.
void ChallengeModeGamePlayManager::ActivateLimits(bool isOn) {
    const Level* level = _currentChallengeLevel;
    challengeModeTimerController->SetEnabled(isOn && level && level->TimeCounter);
    challengeModeMoveController->SetEnabled(isOn && level && level->MovementCounter);
}

// The level is read again after the wait, so it must not change while these steps run.
// DestroyTable stops them before another level is set.
StepSequence ChallengeModeGamePlayManager::InitializeChallengeLevel(Ref<SlotController> slots) {
    const Level& level = *_currentChallengeLevel;
    co_await spawnPlacedCoinsOnTable->COR_SpawnChallengeModeCoins(level.SlotInitialValues, level.SlotCount, slots);
    challengeLevelState = State::Initialized;
    const ChallengeLevelInfo* record = GetCurrentRecord();
    Raise(CHALLENGE_LEVEL_INITIALIZED,
          ChallengeLevelInitializedEventParameters{lastCLevelLevelOrderID, record ? record->PlayedCount : 0,
                                                   level.TimeCounter, level.MovementCounter});
    // The clock of a timed level starts when the player has read how much time there is.
    if (!level.TimeCounter) SetStateToPlaying();
}

// Clearing the table

void ChallengeModeGamePlayManager::OnDetectMergeableSlot(const MergeableSlotEventParameters& parameters) {
    // A slot that fills outside of Playing is passed over here. SetChallengeLevelState has the
    // slots checked again on the return to Playing.
    const bool isPlaying = GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE) &&
                           challengeLevelState == State::Playing;
    // isPlaying is tested first because outside of play there may be no level to read.
    if (!isPlaying || !_currentChallengeLevel->ClearTable) return;
    SlotController* slots = TableManager::GetSlotsInPlay();
    // It ends with its table.
    slots->StartSteps(ClearSlot(slots, parameters.SlotIndex));
}

// Several slots can clear at the same time, each in its own run of these steps. _clearingSlots
// counts the runs, so that only the last one to finish may end the level.
StepSequence ChallengeModeGamePlayManager::ClearSlot(Ref<SlotController> slots, int index) {
    ++_clearingSlots;
    Raise(CHALLENGE_LEVEL_MERGE_STARTED);
    Ref<SlotSystem> slot = slots->GetSlotSystemByGivenIndex(index);
    slot->SlotOpened->SetIsClickable(false);
    // The list is taken before the coins leave the slot, as the animation still needs them.
    const CoinList coins = slot->SlotOpened->GetAllAttachedCoins();
    RemoveCoinReferencesFromSlots(coins, *slots);
    // The coins are already out of their slots, so the win is known before the animation ends and
    // is secured at once.
    if (IsTableEmpty(*slots)) HoldVictory();
    Tween vanishing = Tween::Sequence();
    // All coins are inserted at the start of the sequence and overlap. The value passed grows by
    // one frame's time for each coin: at 0.02 s a frame it is 0, 0.02, 0.04 and so on.
    for (std::size_t i = 0; i < coins.size(); ++i)
        vanishing.Insert(0, coins[i]->CoinSequenceForSlotComplete(static_cast<float>(i) * Time::Delta(), false, false));
    co_await vanishing;

    slot->ChangeSlotType(SlotType::SlotCompleted, true, false);
    slot->SlotOpened->SetIsClickable(true);
    --_clearingSlots;
    Raise(CHALLENGE_LEVEL_MERGE_ENDED);
    // With two slots clearing, the first to finish brings the count from 2 to 1 and leaves; the
    // second brings it to 0 and goes on to win, if the table is empty.
    if (_clearingSlots > 0 || !IsTableEmpty(*slots)) co_return;
    for (SlotSystem* empty : slots->GetAllOpenedSlots()) empty->ChangeSlotType(SlotType::SlotCompleted, true, false);
    CompleteLevel();
}

// The answer comes back by way of the OPENED_SLOTS_FULLNESS event, which OnCheckSlotFullness
// stores in slotFullnessPercent, so this works only while the object is subscribed. The negated
// comparison also takes a NaN, such as 0/0 gives, as empty, which <= 0 would not.
bool ChallengeModeGamePlayManager::IsTableEmpty(SlotController& slots) const {
    ControlAndCheckManager::Instance()->GetSlotPlacePointsFillPercentage(0, &slots);
    // A table without an opened slot has no fullness, and is cleared too.
    return !(slotFullnessPercent > 0);
}

// The slots are checked again only after the last coin has left, so none is judged half emptied.
void ChallengeModeGamePlayManager::RemoveCoinReferencesFromSlots(const CoinList& coins, SlotController& slots) {
    for (const auto& coin : coins) coin->RemoveFromSlot(true);
    slots.ReSetAllSlotsIsMergeable();
}

void ChallengeModeGamePlayManager::OnCheckSlotFullness(const OpenedSlotsFullnessEventParameters& parameters) {
    slotFullnessPercent = parameters.fullnessPercentage;
}

// Merging up to the target

void ChallengeModeGamePlayManager::OnHandleMergeInChallengeLevel(const MergeEventParametersChallenge& parameters) {
    if (!_currentChallengeLevel || !_currentChallengeLevel->MergeFeatureActive) return;
    const Target* target = TargetController::Instance()->attachedChallengeLevelTargetSystem.GetCurrentTarget(0);
    const Ref<CoinBase> coin = parameters.CreatedCoinAfterMerge;
    // Targets count coins from one and coin indices from zero: index 9 meets a target of 10. Only
    // an exact match counts.
    if (!coin || !target || coin->GetCoinIndex() + 1 != target->targetNumberValue) return;
    HoldVictory();
    coin->RemoveFromSlot(true);
    // A coin of a table that is gone must not win the next one.
    coin->Object().SetParent(&TableManager::Instance()->GetChallengeLevelTable()->Object());
    // The coin is tested again after the delay because its table, and the coin with it, may be
    // gone by then.
    Tween::DelayedCall(GlobalVariables::TargetUIImageMovementDuration, [coin] {
        if (!coin) return;
        coin->ChangeTransferMaterial();
        MergeController::Instance()->SendChallengeCoinToTarget(coin.Get());
    });
}

// The level is won, but the last coins are still on their way.
void ChallengeModeGamePlayManager::HoldVictory() {
    // An open quit question is closed, since quitting now would mark a won level as failed.
    auto& question = *ChallengeModeQuitUI::Instance();
    if (question.Object().ActiveSelf()) question.OnClickCloseButton();
    // The clock must not run out while the last coins move. The state itself becomes Complete only
    // in CompleteLevel.
    ActivateLimits(false);
    ChallengeModeUI::Instance()->ActivationLevelButtons(false);
    KeepVictory();
}

// Whenever the game ends from now on, the player has what he won.
void ChallengeModeGamePlayManager::KeepVictory() {
    if (Remote().CalendarActive)
        CalendarManager::Instance()->KeepVictory();
    else
        ChallengeModeLevelComplete::Instance()->PromiseReward(rewardCoinAmount);
}

// Results

void ChallengeModeGamePlayManager::CompleteLevel() {
    if (!_currentChallengeLevel) return;
    const ChallengeLevelInfo* record = GetCurrentRecord();
    // The progress is read before the event goes out, so listeners get the value from before
    // MarkCompleted. Without a record the play count is -1.
    Raise(CHALLENGE_LEVEL_COMPLETED,
          ChallengeLevelCompleteEventParameters{lastCLevelLevelOrderID, record ? record->PlayedCount : -1,
                                                record ? record->levelProgressEnum : ChallengeLevelTypeEnum::None});
    SetChallengeLevelState(State::Complete);
}

// The table and the level stay, so that OnLimitExtended can carry on from here. Listeners to the
// event still see the state from before the failure.
void ChallengeModeGamePlayManager::FailLevel(ChallengeLevelFailReason reason) {
    ++GlobalVariables::ChallengeGameData->FailCountAfterCBundleOffer;
    Raise(CHALLENGE_LEVEL_FAILED, ChallengeLevelFailEventParameters{lastCLevelLevelOrderID, reason, GetLevelType()});
    SetChallengeLevelState(State::Fail);
}

void ChallengeModeGamePlayManager::OnChallengeLevelFailed() {
    ActivateLimits(false);
    if (auto* record = GetCurrentRecord()) record->MarkFailed();
}

void ChallengeModeGamePlayManager::OnChallengeLevelCompleted() {
    ActivateLimits(false);
    if (auto* record = GetCurrentRecord()) record->MarkCompleted();
    KeepVictory();
}

void ChallengeModeGamePlayManager::OnChallengeLevelClosed(const ChallengeLevelCloseEventParameters& parameters) {
    // The other ways of closing follow a result that has already been marked when it happened.
    if (parameters.ChallengeLevelCloseType != ChallengeLevelCloseType::Quit) return;
    if (auto* record = GetCurrentRecord()) record->MarkFailed();
}

// Only switches the limits back on. SetLimits is not called, as it would put the level's starting
// values back.
void ChallengeModeGamePlayManager::OnLimitExtended() {
    ActivateLimits(true);
    SetStateToPlaying();
}

// Panels that pause the level open at any time, also while it is being built and after its end.

void ChallengeModeGamePlayManager::OnChallengeLevelPaused() {
    if (challengeLevelState == State::Playing) challengeLevelState = State::Paused;
}

void ChallengeModeGamePlayManager::ResumeLevel() {
    if (challengeLevelState == State::Paused) SetStateToPlaying();
}

// Closing

void ChallengeModeGamePlayManager::DestroyTable() {
    // The steps work on the table's slots, so they stop before it goes.
    _initializing.Stop();
    TableManager& tables = *TableManager::Instance();
    if (TableController* table = tables.GetChallengeLevelTable()) {
        table->Object().SetActive(false);
        tables.DestroyTable(table);
    }
    tables.SetChallengeLevelTable(nullptr);
}

// No closing event is raised, so a restart isn't marked as a quit. Listeners to the restart event
// find the old table gone and the new one not yet built.
void ChallengeModeGamePlayManager::RestartLevel() {
    if (!_currentChallengeLevel) return;
    ChallengeModeLevelComplete::Instance()->ChangeActivation(false);
    ChallengeModeLevelFailUI::Instance()->ChangeActivation(false);
    DestroyTable();
    Raise(CHALLENGE_LEVEL_RESTARTED, ChallengeLevelRestartEventParameters{lastCLevelLevelOrderID});
    PlayLevel();
}

void ChallengeModeGamePlayManager::CloseLevel(ChallengeLevelCloseType closeType) {
    if (!_currentChallengeLevel) return;
    ActivateLimits(false);
    DestroyTable();
    // Level is a type here: a newly made level supplies the default theme, not the theme of the
    // one that ran.
    if (auto* theme = ThemeManager::Instance()) theme->ChangeTheme(Level().LevelThemeValue);
    TableController* mainTable = TableManager::Instance()->GetCurrentActiveTable();
    if (mainTable && !Remote().HomePageActive) {
        mainTable->Object().SetActive(true);
        Raise(EventTypes::SLOTCONTROLLER_RESUBSCRIBE);
    }
    TargetController& targets = *TargetController::Instance();
    targets.attachedChallengeLevelTargetSystem = {};
    targets.SetAttachedTargetUISystem(targets.targetUIControllerNew, true);
    CameraController::Instance()->MoveCameraToInGameLevelArea();
    ControlAndCheckManager::Instance()->ActivationDealButton(true);
    ControlAndCheckManager::Instance()->ActivationMergeButton(true);
    GamePlayUIController::Instance()->SwitchUIPartsForChallengeMode(true);

    challengeLevelState = State::Closed;
    // The level is cleared only after this event. Otherwise the event would carry the wrong
    // position, and OnChallengeLevelClosed would not find the record of a level that was quit.
    Raise(CHALLENGE_LEVEL_CLOSED, ChallengeLevelCloseEventParameters{lastCLevelLevelOrderID, closeType});
    ChallengeModeUI::Instance()->Object().SetActive(false);
    SetCurrentChallengeLevel(nullptr);
}

}  // namespace game

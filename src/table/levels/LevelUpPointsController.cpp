/*
 * Checks after certain board events whether the next checkpoint is reached, then moves the saved
 * counters, raises events and queues the checkpoint panel. CheckCheckPoint leads the way: it reads
 * the counters, updates the bar, and either counts one checkpoint or migrates the counters when
 * the coins have outrun them. AnnounceCheckPoint follows with LEVEL_UP at once and
 * CHECKPOINT_REACHED a little later, after a real checkpoint has been saved. The stage fields
 * mirror the player data and are set together with it.
 */
#include "table/levels/LevelUpPointsController.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "kit/UIShowController.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/flow/NoMoreMovesController.h"
#include "table/levels/BalancesController.h"
#include "table/levels/CheckPointBarUIController.h"
#include "table/levels/CheckPointPanel.h"
#include "table/levels/LevelUpActivationSCO.h"
#include "table/levels/LevelUpCalculations.h"

namespace game {

namespace {

using Player = GetSetPlayerDataValues;

// Where the bar starts before the first real checkpoint.
constexpr CheckPointInfo kBeforeFirst{3, 8, true};
// Marks in the preferences that the first event went out; under another key it would go out again
// for players who already had it.
constexpr const char* kFirstEventSent = "LevelUp_LevelUpStarted_FirstEventSent";

LevelUpActivationSCO& List() { return *BalancesController::Instance()->levelUpActivationSCO; }

int CountLastOpenedCoins() {
    // Without an active table the count is 0, so a checkpoint that asks for coins of the last
    // opened number is not reached.
    TableController* table = TableManager::Instance()->GetCurrentActiveTable();
    if (!table) return 0;
    return table->GetSlotController()->GetSpesificCoinCountInTable(CoinUsageType::InGameCoin,
                                                                   Level().LastOpenedCoinNumber);
}

void LogStages() {
    Log(LogKind::Info, "CheckPoint: " + std::to_string(Player::GetCheckPointStage()));
    Log(LogKind::Info, "CheckPoint Real: " + std::to_string(Player::GetCheckPointRealStage()));
    Log(LogKind::Info, "CheckPoint LastReachedCheckPointRealStageIndex: " +
                           std::to_string(Player::GetLastReachedCheckPointRealStageIndex()));
}

/// Visits every event that can reach a checkpoint.
template <class Visit>
void ForEachTrigger(Visit visit) {
    // OnEnabled and OnDisabled both go through this list, so an event added here is subscribed and
    // unsubscribed alike. The events come from three enum types, which is why the callers pass
    // generic lambdas.
    for (EventTypes event : {EventTypes::MERGE, EventTypes::EXTRA_COIN_ADDED, EventTypes::GAMEHACK_SPAWN_LAST_COINS,
                             EventTypes::GAME_INITIALIZATION_END})
        visit(event);
    for (EventTypesInGameElements event :
         {EventTypesInGameElements::IcedCoinsConverted, EventTypesInGameElements::StickedCoinsConverted,
          EventTypesInGameElements::RainbowCoinsConverted})
        visit(event);
    visit(EventTypesBooster::BOOSTER_HAMMER_HIT_ENDED);
}

}  // namespace

// Until the lists are built, GetLevelUpPoint finds nothing and CheckCheckPoint returns early.
void LevelUpPointsController::OnCreated() { List().Execute(); }

void LevelUpPointsController::OnEnabled() {
    if (auto* bar = CheckPointBarUIController::Instance()) bar->Activation(true);
    Subscribe(EventTypes::GAME_INITIALIZATION_START, this, &LevelUpPointsController::OnGameInitializationStart);
    ForEachTrigger([this](auto event) { Subscribe(event, this, &LevelUpPointsController::CheckCheckPoint); });
    if (auto* bar = CheckPointBarUIController::Instance()) bar->UpdateBadgeText();
}

void LevelUpPointsController::OnDisabled() {
    // A panel that is still waiting for its delay must not open after the controller has been
    // disabled.
    _waitForOpenCheckPointPanel.Kill();
    Unsubscribe(EventTypes::GAME_INITIALIZATION_START, this, &LevelUpPointsController::OnGameInitializationStart);
    ForEachTrigger([this](auto event) { Unsubscribe(event, this, &LevelUpPointsController::CheckCheckPoint); });
}

std::optional<CheckPointInfo> LevelUpPointsController::GetLevelUpPoint(int index) const {
    return List().GetLevelUpPoint(index);
}
std::optional<CheckPointInfo> LevelUpPointsController::GetRealLevelUpPoint(int index) const {
    return List().GetRealLevelUpPoint(index);
}
int LevelUpPointsController::GetLoopStartPointForStagesIndex() const { return List().LoopStartPointForStagesIndex; }
int LevelUpPointsController::ConvertSubStageToRealStage(int subStage) const {
    // The checkpoint passed last is the one before subStage: 5 looks up entry 4. Substage 1 has
    // none before it and gives real stage 1.
    auto point = List().GetSpesificStageItem(subStage - 1);
    return point ? List().GetRealCheckPointNumberWithSubCheckPointData(*point) : 1;
}

int LevelUpPointsController::GetRealCheckPointByLastOpenedCoin(int coinNumber) const {
    return LevelUpCalculations::GetRealCheckPointByLastOpenedCoin(List().GetFlatListRealPoints(), coinNumber);
}

void LevelUpPointsController::CheckCheckPoint(const EventParameters* parameters) {
    int lastOpened = Level().LastOpenedCoinNumber;
    auto* merge = dynamic_cast<const MergeEventParameters*>(parameters);
    // Events without merge parameters always count as real updates. A merge does so only when its
    // CoinIndex + 2 is the last opened number, as with index 5 and number 7.
    bool realUpdate = !merge || lastOpened == merge->CoinIndex + 2;
    // Read anew for each event, because CountCheckPoint increments these fields and saves the
    // result.
    LastReachedCheckPointStage = Player::GetCheckPointStage();
    LastReachedRealCheckPointStage = Player::GetCheckPointRealStage();
    // Stages count from 1 and list positions from 0, so stage 1 waits for entry 0.
    auto next = GetLevelUpPoint(LastReachedCheckPointStage - 1);
    if (!next) return;

    int coinCount = CountLastOpenedCoins();
    // The counters have not moved yet, so the bar is measured against the checkpoint that may just
    // have been reached.
    UpdateBar(coinCount, realUpdate);
    // A checkpoint at number 8 with 5 coins stays open while the last opened number is below 8, or
    // is 8 with fewer than 5 coins on the table.
    if (next->CoinNumber > lastOpened || (next->CoinNumber == lastOpened && coinCount < next->PointNumber)) return;

    // The player has opened a higher number than the checkpoint asks for. Several checkpoints may
    // lie behind by now, so the counters are worked out anew instead of going up by one.
    if (next->CoinNumber < lastOpened) {
        CheckPointMigration(lastOpened, coinCount);
        next = GetLevelUpPoint(LastReachedCheckPointStage - 1);
        Raise(EventTypes::CHECKPOINT_MIGRATED);
        // The migration may have moved the index of the next real checkpoint, so the bar is
        // measured again against the new goal.
        UpdateBar(coinCount, realUpdate);
    } else {
        // One event counts a single checkpoint here; if the following one is met as well, it waits
        // for the next event.
        CountCheckPoint(next->IsRealCheckPoint);
    }
    LogStages();
    AnnounceCheckPoint(next && next->IsRealCheckPoint);
}

void LevelUpPointsController::UpdateBar(int coinCount, bool realUpdate) {
    // The saved index is the number of real checkpoints passed and thereby also the position of
    // the next one in the real list.
    int nextIndex = Player::GetLastReachedCheckPointRealStageIndex();
    auto next = GetRealLevelUpPoint(nextIndex);
    if (!next) return;
    // At index 0 the lookup of the previous checkpoint finds nothing, and kBeforeFirst serves as
    // the start of the bar.
    _checkPointBarCalculations.CalculateAndSetFillBarValue(*next,
                                                           GetRealLevelUpPoint(nextIndex - 1).value_or(kBeforeFirst),
                                                           Level().LastOpenedCoinNumber, coinCount, realUpdate);
}

void LevelUpPointsController::CountCheckPoint(bool isReal) {
    // A real checkpoint is also an entry of the full list, so it moves both stages: from 4 and
    // real 2 to 5 and real 3. Any other moves only the first, to 5.
    if (isReal) {
        Log(LogKind::Info, "CheckPoint Real Reached");
        Player::SetCheckPointRealStage(++LastReachedRealCheckPointStage);
        Player::SetLastReachedCheckPointRealStageIndex(Player::GetLastReachedCheckPointRealStageIndex() + 1);
        ++GlobalVariables::ReachedCheckPointCountInLevel;
    }
    Log(LogKind::Info, "CheckPoint Reached");
    Player::SetCheckPointStage(++LastReachedCheckPointStage);
}

void LevelUpPointsController::AnnounceCheckPoint(bool isReal) {
    LevelUpEParams reached{LastReachedCheckPointStage, LastReachedRealCheckPointStage, isReal};
    Raise(EventTypes::LEVEL_UP, reached);
    // The lambda holds its own copy of the numbers, so a checkpoint reached in the meantime does
    // not change them. The wait is five times the current frame's duration.
    CallLater(5 * Time::Delta(), [this, reached]() mutable {
        if (reached.IsRealCheckPoint) {
            // The relief goes before the save, so the snapshot includes what listeners have
            // changed on the board by then. CHECKPOINT_REACHED comes last, when the snapshot is in
            // place.
            RelieveStuckBoard();
            SaveCheckpoint();
        }
        Raise(EventTypes::CHECKPOINT_REACHED, reached);
    });
    CallLater(0.75f, [] {
        if (auto* bar = CheckPointBarUIController::Instance()) bar->UpdateBadgeText();
    });
    auto* state = GameStateManager::Instance();
    // While the table changes or a challenge runs, the panel stays away, but the counters and
    // events above are handled as usual.
    if (isReal && !state->CheckGameState(GameStates::TABLE_CHANGING) &&
        !state->CheckGameState(GameStates::CHALLENGE_MODE))
        SetCheckPoint(GlobalVariables::CheckPointOpenDelay);
}

void LevelUpPointsController::RelieveStuckBoard() {
    // The conditions are checked again before the second event, so a board that the first one has
    // relieved gets no other.
    for (int attempt = 0; attempt < 2; ++attempt) {
        auto* detector = NoMoreMovesController::Instance();
        if (!detector || !detector->CheckNMMConditions()) return;
        Raise(EventTypes::NMMConditionsWhileCheckpointCheck);
    }
}

void LevelUpPointsController::CheckPointMigration(int lastOpenedCoinNumber, int lastOpenedCoinCountInTable) {
    CheckPointCounters counters = MigrateCheckPoints(List(), lastOpenedCoinNumber, lastOpenedCoinCountInTable,
                                                     {Player::GetCheckPointStage(), Player::GetCheckPointRealStage(),
                                                      Player::GetLastReachedCheckPointRealStageIndex()});
    Player::SetCheckPointStage(counters.CheckPointStage);
    Player::SetCheckPointRealStage(counters.CheckPointRealStage);
    Player::SetLastReachedCheckPointRealStageIndex(counters.LastReachedCheckPointRealStageIndex);
    // CheckCheckPoint reads this field right after the migration to find the next checkpoint, so
    // it has to follow the saved value.
    LastReachedCheckPointStage = counters.CheckPointStage;
    LastReachedRealCheckPointStage = counters.CheckPointRealStage;
    if (auto* bar = CheckPointBarUIController::Instance()) bar->UpdateBadgeText();
}

void LevelUpPointsController::SetCheckPoint(float delayTime) {
    // The reward is promised at once, before the delay, and again with the values of that moment
    // when the panel is filled.
    CheckPointPanel::Instance()->PromiseReward(Remote().LevelUpRewardAmount, Remote().PiggyBankRewardAmount);
    // The handle is kept so that OnDisabled can cancel the call.
    _waitForOpenCheckPointPanel =
        Tween::DelayedCall(delayTime, [this] {
            // Stage and amounts are read when the delay has passed, so the panel shows what holds
            // then.
            const auto& remote = Remote();
            SetCheckPointPanelValues(Player::GetCheckPointRealStage(), remote.LevelUpRewardAmount,
                                     remote.PiggyBankRewardAmount);
            UIShowController::Instance()->AddOffer(CheckPointPanel::Instance(), 0, true,
                                                   {GameStates::PLAYING, GameStates::TUTORIAL});
        }).BelongsTo(*this);
}

void LevelUpPointsController::SetCheckPointPanelValues(int checkPointStage, int rewardValue, int piggyBankRewardValue) {
    CheckPointPanel& panel = *CheckPointPanel::Instance();
    panel.SetBadgeText(checkPointStage);
    panel.SetRewardValue(rewardValue);
    if (Remote().PiggyBankActive) panel.SetPiggyBankRewardValue(piggyBankRewardValue);
    panel.PromiseReward(rewardValue, piggyBankRewardValue);
}

void LevelUpPointsController::SaveCheckpoint() {
    Player::SetCheckPointTableStartLevel(Player::GetTableStartLevel());
    Player::SetCheckPointLevel(Player::GetLevel());
    Player::SetCheckPointLevelInTable(Player::GetLevelInTable());

    LevelValuesVirtual& level = Level();
    level.InitialLastOpenedCoinValueForCheckpoint = level.LastOpenedCoinNumber;
    auto& snapshot = level.SlotInitialDatasForCheckpoint;
    // The snapshot only ever grows, which gives the copy enough room. If it holds 10 slots and the
    // table now has 8, the last two keep their earlier contents.
    snapshot.resize(std::max(snapshot.size(), level.Slots.size()));
    std::ranges::copy(level.Slots, snapshot.begin());
    // Saved slots get the default rent time in place of what was left at the checkpoint; the slots
    // in play keep theirs.
    for (SlotVirtual& slot : snapshot) slot.RentRemainingTimeToClose = SlotVirtual().RentRemainingTimeToClose;
}

void LevelUpPointsController::OnGameInitializationStart() {
    // The event is for players still at real stage 1 with a checkpoint bucket other than 0. The
    // mark is set before the event is raised, so later starts skip it.
    if (Remote().CheckPointBucket != 0 && !Preferences::Has(kFirstEventSent) && Player::GetCheckPointRealStage() == 1) {
        Preferences::SetInt(kFirstEventSent, 1);
        Raise(EventTypes::LEVEL_UP_START_FIRST_EVENT, LevelUpEParams{1, 1, true});
    }
    LogStages();
}

}  // namespace game

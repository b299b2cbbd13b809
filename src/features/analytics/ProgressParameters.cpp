/*
 * Fills an event with a snapshot of the player's progress, gathered from saved player data,
 * preferences, remote settings and the running managers. AddProgressParameters passes the same
 * EventData through four helpers in turn, for the player, the table, the boosters and the live-ops
 * features. Several parts are left out when their table, manager or feature is absent or inactive,
 * so the set of keys can differ from event to event. A separate function adds the challenge level.
 */
#include "features/analytics/ProgressParameters.h"

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/TimeConverter.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "features/analytics/DailyEventManager.h"
#include "features/analytics/SaveLoadLiveOps.h"
#include "features/challenge/ChallengeModeGamePlayManager.h"
#include "features/competitions/RaceManager.h"
#include "features/competitions/WinStreakEndlessAdapter.h"
#include "features/competitions/ZazEzuzController.h"
#include "features/rewards/SpinController.h"
#include "features/shop/IAPPurchaseTracking.h"
#include "reports/analytics/EventFunctions.h"
#include "table/board/CurrentTable.h"
#include "table/board/TableManager.h"
#include "table/board/coins/GameDataContainer.h"

namespace game {

namespace {

using Player = GetSetPlayerDataValues;
using Boosters = BoosterTypes;

void AddPlayer(EventData& data, const std::string& date) {
    // SessionCount is -1 when no count was ever stored, which keeps that case apart from a real
    // count.
    data.Add({{"ABName", Remote().ABName},
              {"AbVariantName", Remote().AbAndVariantName},
              {"RealCheckPoint", Player::GetCheckPointRealStage()},
              {"SubCheckPoint", Player::GetCheckPointStage()},
              {"SessionCount", Preferences::GetInt("PlayerSessionCount", -1)},
              {"AdjustID", GlobalVariables::AdjustID},
              {"IAPCount", Player::GetIAP_Count()},
              {"HeartCount", Player::GetHeartCount()},
              {"HeartPurchase", Player::GetHeartPurchaseCount()},
              {"EventDate", date},
              {"RestartInCheckpoint", Player::GetRestartInCheckpoint()},
              {"AttemptCount", Player::GetAttemptId(Player::LevelAttemptTypes::level_up)}});
    // A value that the caller has already put in is kept.
    if (!data.Has("MigratedUser"))
        data.Set("MigratedUser", GlobalVariables::GameData->IsMigrateCompletedFromOldToNewControl);
    const auto* purchases = IAPPurchaseTracking::Instance();
    // The mean price also gives way to the caller's value, and it is left out when there is no
    // purchase tracker.
    if (purchases && !data.Has("AVGIAPPricePoint")) data.Set("AVGIAPPricePoint", purchases->MeanPrice);
}

// There is no table before the first one is built.
void AddTable(EventData& data, bool decreaseTarget) {
    data.Set("Level", Player::GetLevel());
    if (GlobalVariables::CurrentLevelData) {
        // If coin 12 was opened last, LastTarget is 12 and Target is 13. With decreaseTarget they
        // become 11 and 12. UiTarget is read on its own and does not follow the flag.
        const int lastTarget = Player::GetLastOpenedCoinNumber() - (decreaseTarget ? 1 : 0);
        // LevelInTable packs two numbers into one: table 3 and level 7 give 30007. The two can be
        // told apart only while levels stay below this factor, and changing it would make new
        // values incomparable with those already sent.
        constexpr int kTableDigits = 10000;
        data.Add({{"Target", lastTarget + 1},
                  {"LastTarget", lastTarget},
                  {"UiTarget", Player::GetCurrentTargetNumber()},
                  {"TableLevel", Player::GetCurrentTableNumber()},
                  {"LevelInTable", Player::GetCurrentTableNumber() * kTableDigits + Player::GetLevelInTable()}});
    }
    data.Add({{"Money", Player::GetMoney()},
              {"SpentMoneyInCP", Player::GetSpentMoneyInCheckpoint()},
              {"EarnedMoneyInCP", Player::GetEarnedMoneyInCheckpoint()},
              {"RVSegmentation", GlobalVariables::RVSegmentedUser},
              {"NMMCount", Player::GetNoMoreMovesCount()}});
    const auto* states = GameStateManager::Instance();
    const auto* tables = TableManager::Instance();
    // The slot figures describe the table in play, so they need an active table as well as the
    // playing or tutorial state.
    if (tables && tables->currentActiveTable && states &&
        (states->CheckGameState(GameStates::PLAYING) || states->CheckGameState(GameStates::TUTORIAL)))
        data.Add({{"OpenSlotCount", CurrentTable::GetOpenedSlotCount()},
                  {"NextSlotPrice", CurrentTable::GetNextSlotPrice()}});
    // The number of coin types needs the container and the level data, but does not depend on the
    // game state.
    if (GameDataContainer::Instance() && GlobalVariables::CurrentLevelData)
        data.Set("CoinTypeCount", CurrentTable::GetCoinTypesCount());
    data.Add({{"TimerLevel", Player::GetTimerLevel()},
              {"TimerTableLevel", Player::GetTimerTableLevel()},
              {"RestartCount", Player::GetRestart_Count()}});
}

// The overall booster counts are read from counters of their own and not added up from the single
// boosters here, so a new booster needs its own line and its own counting elsewhere.
void AddBoosterUse(EventData& data) {
    data.Add({{"BoosterUsedInCP", Player::GetBoostersUsedCountInCP()},
              {"ShuffleUsedInCP", Player::GetShuffleUsedCountInCP()},
              {"HammerUsedInCP", Player::GetHammerUsedCountInCP()},
              {"FreeMoveUsedInCP", Player::GetFreeMoveUsedCountInCP()},
              {"RentUsedInCP", Player::GetRentUsedCountInCP()},
              {"PlayOnUsedInCP", Player::GetPlayOnUsedCountInCheckpoint()},
              {"ReviveUsedInCP", Player::GetReviveUsedCountInCP()},
              {"ShuffleUsedTotal", Player::GetBoosterUsedCount(Boosters::SHUFFLE)},
              {"HammerUsedTotal", Player::GetBoosterUsedCount(Boosters::HAMMER)},
              {"FreeMoveUsedTotal", Player::GetBoosterUsedCount(Boosters::FREE_MOVE)},
              {"RentUsedTotal", Player::GetBoosterUsedCount(Boosters::RENT)},
              {"ReviveUsedTotal", Player::GetReviveUsedCount()},
              {"PlayOnUsedTotal", Player::GetPlayOnUsedCount()},
              {"BoosterUsedTotal", Player::GetBoostersUsedCount()}});
}

void AddWinStreak(EventData& data) {
    // One reading of the clock serves both the day and the time, so the two can't fall on
    // different sides of midnight.
    const DateTime now = Time::UtcNow();
    char time[16];
    // The remainders keep each part to two digits, so five past nine becomes " 09:05" and fits the
    // buffer. The leading space separates it from the day.
    std::snprintf(time, sizeof time, " %02d:%02d", now.Hour() % 24, now.Minute() % 60);
    data.Add({{"EventDateTime", TimeConverter::DayText(now) + time},
              {"StreakLevel", SaveLoadLiveOps::GetStepId(LiveOpsMissionTypes::win_streak)},
              {"StreakId", SaveLoadLiveOps::GetMissionId(LiveOpsMissionTypes::win_streak)},
              {"StreakReward", Player::GetStreakReward()},
              {"StreakRewardTotal", Player::GetStreakRewardTotal()}});
}

void AddTournament(EventData& data) {
    // Outside a session the keys are still sent, but with 0, and the controller is not asked for
    // session values.
    const bool isActive = ZazEzuzController::IsZazEzuzSessionActive();
    data.Add({{"HatMultiplier", isActive ? ZazEzuzController::GetMultiplierValue() : 0},
              {"TotalHat", isActive ? ZazEzuzController::GetScoreValue() : 0},
              {"HatRank", isActive ? ZazEzuzController::GetPlayerRankValue() : 0}});
}

void AddLiveOps(EventData& data) {
    // EventDateTime is added in there too, so this snapshot has it only while the win-streak
    // system is on. It gives the present moment, whereas EventDate is whatever date the caller
    // passed.
    if (Remote().WinstreakSystemActive) AddWinStreak(data);
    data.Add({{"Day", DailyEventManager::GetDay()}, {"Daily_Series", DailyEventManager::GetStoredSeries()}});
    const auto* spin = SpinController::Instance();
    // The setting alone is not enough, since the step is read from the controller itself.
    if (Remote().SpinActive && spin)
        data.Add({{"SpinStep", spin->SpinStep()}, {"SpinTotal", Player::GetSpinTotalCount()}});
    if (Remote().PiggyBankActive)
        data.Add({{"PiggyPurchasedTotal", Player::GetPiggyPuchasedCountTotal()},
                  {"PiggyCurrency", Player::GetPiggyBankMoneyAmount()}});
    // Missing hat keys therefore mean that the feature is off, while zeros can also mean that it
    // is on without a running session.
    if (Remote().ZazEzuzSetup.Active) AddTournament(data);
    data.Set("mission_data", EventFunctions::MissionData());
    if (Remote().DailyBonusActive)
        data.Add({{"DailyRewardLevel", Player::GetDailyRewardLevel()},
                  {"DailyRewardID", Player::GetDailyRewardID()},
                  {"DailyRewardTotal", Player::GetDailyRewardTotal()}});
    // These go out without a check of the remote settings. SpentMoneyInCheckpoint repeats the
    // value of SpentMoneyInCP under a second key.
    data.Add({{"RaceStatus", RaceManager::GetRaceActive()},
              {"RaceRanking", RaceManager::GetLastOrder()},
              {"WinStreakStatus", WinStreakEndlessAdapter::WinStreakIsActive()},
              {"WinStreakRanking", WinStreakEndlessAdapter::GetWinCount()},
              {"SpentMoneyInCheckpoint", Player::GetSpentMoneyInCheckpoint()}});
}

}  // namespace

// Changes the caller's data in place. A caller that wants its own MigratedUser or AVGIAPPricePoint
// must set it before this call.
void AddProgressParameters(EventData& data, bool decreaseTarget, const std::string& date) {
    AddPlayer(data, date);
    AddTable(data, decreaseTarget);
    AddBoosterUse(data);
    AddLiveOps(data);
}

EventData AddFixedEventsForChallengeLevels(EventData additionalData) {
    // Without a challenge manager the data comes back as it was given. A stored order id of 4 is
    // sent as 5, while the unique id goes out unchanged.
    if (const auto* challenge = ChallengeModeGamePlayManager::Instance()) {
        additionalData.Set("CLevelOrderID", challenge->lastCLevelLevelOrderID + 1);
        additionalData.Set("CLevelUniqueID", challenge->lastCLevelLevelUniqueID);
    }
    return additionalData;
}

}  // namespace game

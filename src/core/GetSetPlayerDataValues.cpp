/*
 * Answers questions from the player's saved counters, the record of the table being played and the
 * preferences, with remote values as limits. The booster getter and setter share one lookup, and
 * the attempt methods share one key builder. Changes to the player stay in memory here, while
 * attempts go straight to the preferences.
 */
#include "core/GetSetPlayerDataValues.h"

#include <cmath>
#include <limits>
#include <stdexcept>
#include "core/CurrentGame.h"

#include "core/Engine.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"

namespace game {

namespace {

/// The counter of a booster's uses; null for the kinds that have none.
int* UsedCount(PlayerData& player, BoosterTypes type) {
    switch (type) {
        case BoosterTypes::RENT: return &player.RentUsedCount;
        case BoosterTypes::UNDO: return &player.UndoUsedCount;
        case BoosterTypes::FREE_MOVE: return &player.FreeMoveUsedCount;
        case BoosterTypes::SHUFFLE: return &player.ShuffleUsedCount;
        case BoosterTypes::REVERSE: return &player.ReverseUsedCount;
        case BoosterTypes::HAMMER: return &player.HammerUsedCount;
        case BoosterTypes::SLOT_BUY: return &player.SlotBuyUsedCount;
        case BoosterTypes::TIME_FREEZE: break;
    }
    return nullptr;
}

std::string AttemptKey(GetSetPlayerDataValues::LevelAttemptTypes type) {
    return "Level_Attempt_" + std::string(EnumName(type));
}

}  // namespace

int GetSetPlayerDataValues::GetBoosterUsedCount(BoosterTypes type) {
    // A known kind without a counter, so it answers 0 and not the -1 below, which is left for
    // values that the lookup doesn't name.
    if (type == BoosterTypes::TIME_FREEZE) return 0;
    const int* count = UsedCount(Player(), type);
    return count ? *count : -1;
}

void GetSetPlayerDataValues::SetBoosterUsedCount(BoosterTypes type, int value) {
    // Kinds without a counter are passed over silently.
    if (int* count = UsedCount(Player(), type)) *count = value;
}

int GetSetPlayerDataValues::GetAllBoostersUsedCount() {
    // Adds undo, reverse and play-on to the four kinds of GetBoostersUsedCount; bought slots are
    // in neither sum.
    return GetBoostersUsedCount() + GetUndoUsedCount() + GetReverseUsedCount() + GetPlayOnUsedCount();
}

int GetSetPlayerDataValues::GetBoostersUsedCount() {
    return GetFreeMoveUsedCount() + GetShuffleUsedCount() + GetRentUsedCount() + GetHammerUsedCount();
}

int GetSetPlayerDataValues::GetBoostersUsedCountInCP() {
    return GetShuffleUsedCountInCP() + GetHammerUsedCountInCP() + GetFreeMoveUsedCountInCP() + GetRentUsedCountInCP();
}

int GetSetPlayerDataValues::GetLastOpenedCoinNumber() { return Level().LastOpenedCoinNumber; }

int GetSetPlayerDataValues::GetCurrentTargetNumber() { return Level().CurrentTarget.targetNumberValue; }

int GetSetPlayerDataValues::GetCurrentTableNumber() { return Level().CurrentTableIndex; }

int GetSetPlayerDataValues::GetMoney() {
    const auto& level = GlobalVariables::CurrentLevelData;
    return level ? static_cast<int>(std::ceil(level->CurrentMoneyAmount)) : 0;
}

int GetSetPlayerDataValues::GetCoinBaseLevel(int coinIndex) {
    const auto& level = GlobalVariables::CurrentLevelData;
    if (!level) return 0;
    // The largest int stands for no coin in play. With 3 closed and 4, 5 and 6 open, the lowest is
    // 4 and coin 6 gives 2; a coin below the lowest gives a negative number.
    int lowest = std::numeric_limits<int>::max();
    for (const CoinInfo& info : level->CoinInfos)
        if (info.HasOpened && !info.HasClosed) lowest = std::min(lowest, info.coinIndex);
    return lowest == std::numeric_limits<int>::max() ? 0 : coinIndex - lowest;
}

bool GetSetPlayerDataValues::GetPlayOnFreeCondition() { return GetLastOpenedCoinNumber() < 6; }

bool GetSetPlayerDataValues::IsPiggyBankFull() { return GetPiggyBankMoneyAmount() >= Remote().PiggyBankMoneyLimit; }

bool GetSetPlayerDataValues::RaceActivationCondition() {
    const auto& remote = Remote();
    // The preference replaces only the target condition; RaceActive must hold in both cases. With
    // a first target of 10, the coin number has to reach 11.
    return remote.RaceActive &&
           (GetLastOpenedCoinNumber() >= remote.RaceFirstStartTarget + 1 || Preferences::GetInt("RaceButtonShow") == 1);
}

int GetSetPlayerDataValues::GetHeartCount() { return Preferences::GetInt("HeartEndless_HeartAmount"); }

// The default of 1 makes an attempt that was never stored read as the first, so the first
// IncreaseAttempt stores 2.
int GetSetPlayerDataValues::GetAttemptId(LevelAttemptTypes type) { return Preferences::GetInt(AttemptKey(type), 1); }
void GetSetPlayerDataValues::SetAttemptId(LevelAttemptTypes type, int value) {
    Preferences::SetInt(AttemptKey(type), value);
}
void GetSetPlayerDataValues::IncreaseAttempt(LevelAttemptTypes type) { SetAttemptId(type, GetAttemptId(type) + 1); }
void GetSetPlayerDataValues::ResetAttempt(LevelAttemptTypes type) { SetAttemptId(type, 1); }

void GetSetPlayerDataValues::ReorganizePlayerValues(RestartType restartType) {
    PlayerData& player = Player();
    switch (restartType) {
        // None is handled as a restart from the table's start.
        case RestartType::None:
        case RestartType::RestartFromTableStart: {
            // A table that starts at level 1 gets the stages 1 and 1 and the index 0, whatever the
            // saved TableStart values are.
            bool isFirstTable = player.TableStartLevel == 1;
            player.Level = player.TableStartLevel;
            player.CheckPointRealStage = isFirstTable ? 1 : player.TableStartRealCheckPointStage;
            player.CheckPointStage = isFirstTable ? 1 : player.TableStartCheckPointStage;
            player.LastReachedCheckPointRealStageIndex =
                isFirstTable ? 0 : player.TableStartLastReachedCheckPointRealStageIndex;
            player.LevelInTable = 1;
            player.TimerTableLevel = 1;
            return;
        }
        case RestartType::RestartFromCheckpoint:
            // The table's start goes back as well, so that a later restart from there leads to the
            // checkpoint's table. The checkpoint stages stay as they are.
            player.TableStartLevel = player.CheckPointTableStartLevel;
            player.Level = player.CheckPointLevel;
            player.LevelInTable = player.CheckPointLevelInTable;
            return;
    }
    // The cases above all return, so only a value without a case gets here.
    throw std::invalid_argument("Unknown restart type");
}

}  // namespace game

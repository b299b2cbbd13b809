#pragma once

#include "core/GlobalVariables.h"
#include "core/records/GameData.h"

namespace game {

/// Reads and changes the player's saved counters, and answers questions about the player and the record of his table.
/// There is a `Get` and a `Set` for each value of PLAYER_DATA_VALUES; setting one neither saves nor tells anybody.
class GetSetPlayerDataValues {
public:
    enum class LevelAttemptTypes : uint8_t { level_up };

#define PLAYER_ACCESSORS(Type, Name, Default)         \
    static Type Get##Name() { return Player().Name; } \
    static void Set##Name(Type value) { Player().Name = value; }
    PLAYER_DATA_VALUES(PLAYER_ACCESSORS)
#undef PLAYER_ACCESSORS

    static int GetPiggyBankMoneyAmount() { return GlobalVariables::GameData->PiggyBankMoneyAmount; }

    /// -1 for an undeclared kind.
    static int GetBoosterUsedCount(BoosterTypes type);
    static void SetBoosterUsedCount(BoosterTypes type, int value);
    static int GetAllBoostersUsedCount();
    static int GetBoostersUsedCount();
    static int GetBoostersUsedCountInCP();

    // The current table
    static int GetLastOpenedCoinNumber();
    static int GetCurrentTargetNumber();
    static int GetCurrentTableNumber();
    /// Rounded up; 0 without a table.
    static int GetMoney();
    /// How far a coin value lies above the lowest one in play.
    static int GetCoinBaseLevel(int coinIndex);
    static bool GetPlayOnFreeCondition();

    static bool IsPiggyBankFull();
    static bool RaceActivationCondition();
    static int GetHeartCount();

    /// Attempts are counted from 1.
    static int GetAttemptId(LevelAttemptTypes type);
    static void SetAttemptId(LevelAttemptTypes type, int value);
    static void IncreaseAttempt(LevelAttemptTypes type);
    static void ResetAttempt(LevelAttemptTypes type);

    /// Takes levels and checkpoint stages back to where a restart leads.
    static void ReorganizePlayerValues(RestartType restartType);

private:
    static PlayerData& Player() { return GlobalVariables::GameData->Player; }
};

}  // namespace game

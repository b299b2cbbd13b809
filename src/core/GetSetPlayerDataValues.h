#pragma once

#include "core/GlobalVariables.h"
#include "core/records/GameData.h"

namespace game {

/// Reads and changes the player's saved counters, and answers questions about the player and the current table. There
/// is a `Get` and a `Set` for each value of PLAYER_DATA_VALUES; setting one neither saves nor tells anybody.
class GetSetPlayerDataValues {
public:
    enum class LevelAttemptTypes : uint8_t { level_up };

#define PLAYER_ACCESSORS(Type, Name, Default)         \
    static Type Get##Name() { return Player().Name; } \
    static void Set##Name(Type value) { Player().Name = value; }
    PLAYER_DATA_VALUES(PLAYER_ACCESSORS)
#undef PLAYER_ACCESSORS

    // The same under the names that their users know.
#define PLAYER_ACCESSORS(Name, Field)                 \
    static int Get##Name() { return Player().Field; } \
    static void Set##Name(int value) { Player().Field = value; }
    PLAYER_ACCESSORS(CoinMovedCount, CoinMoved)
    PLAYER_ACCESSORS(PiggyBankTotalCount, PiggyPuchasedCountTotal)
    PLAYER_ACCESSORS(ShuffleUsedCountInCheckpoint, ShuffleUsedCountInCP)
    PLAYER_ACCESSORS(HammerUsedCountInCheckpoint, HammerUsedCountInCP)
    PLAYER_ACCESSORS(FreeMoveUsedCountInCheckpoint, FreeMoveUsedCountInCP)
    PLAYER_ACCESSORS(RentUsedCountInCheckpoint, RentUsedCountInCP)
    PLAYER_ACCESSORS(ReviveUsedCountInCheckpoint, ReviveUsedCountInCP)
#undef PLAYER_ACCESSORS
    static void SetUndoUnlocked(bool value) { Player().UndoUnLocked = value; }
    static int GetPiggyBankMoneyAmount() { return GlobalVariables::GameData->PiggyBankMoneyAmount; }

    // Renting is never locked, and there is no time freeze to own.
    static bool GetRentUnLocked() { return true; }
    static void SetRentUnlocked(bool) {}
    static int GetTimeFreezeCount() { return 0; }
    static void SetTimeFreezeCount(int) {}
    static int GetTimeFreezeUsedCount() { return 0; }
    static void SetTimeFreezeUsedCount(int) {}
    static bool GetTimeFreezeUnlocked() { return false; }
    static void SetTimeFreezeUnlocked(bool) {}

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
    static int GetOpenedSlotCount();
    /// What the first locked slot costs now; -1 when there is none or nobody plays.
    static float GetNextSlotPrice();
    /// How far a coin value lies above the lowest one in play.
    static int GetCoinBaseLevel(int coinIndex);
    static int GetCoinTypesCount();
    static bool CheckUITargetReached();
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

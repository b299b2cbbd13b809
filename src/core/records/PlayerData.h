/*
 * Keeps the player's progress as one flat set of counters and flags plus a map of table records. A
 * single macro list is expanded twice inside the struct, first into members and then into visits,
 * so a new entry in the list gets both without further edits. The map stands outside the list and
 * is declared and visited by hand. The table being played lives in it under the fixed key 1, which
 * the two current-level methods use, while the other two methods take any key.
 */
#pragma once

#include <map>

#include "core/records/LevelValuesVirtual.h"

// The player's counters and flags: kind, name, value for a new player. The save file and the accessors of
// GetSetPlayerDataValues are made from this list. "CP" counters start anew at each checkpoint.
#define PLAYER_DATA_VALUES(VALUE)                                \
    VALUE(int, RentedCount, 0)                                   \
    VALUE(int, DealCount, 0)                                     \
    VALUE(int, MergeCount, 0)                                    \
    VALUE(int, ComboCount, 0)                                    \
    VALUE(int, ShuffleCount, 0)                                  \
    VALUE(int, ExtraCoinCount, 0)                                \
    VALUE(int, X2IncomeCount, 0)                                 \
    VALUE(int, LevelEnd2xCount, 0)                               \
    VALUE(int, CoinMoved, 0)                                     \
    VALUE(int, CoinWrongMoved, 0)                                \
    VALUE(int, CoinMovedEveryMerge, 0)                           \
    VALUE(int, CoinWrongMovedEveryMerge, 0)                      \
    VALUE(int, NoMoreMovesCount, 0)                              \
    VALUE(int, RV_Count, 0)                                      \
    VALUE(int, Inter_Count, 0)                                   \
    VALUE(int, IAP_Count, 0)                                     \
    VALUE(int, Restart_Count, 0)                                 \
    VALUE(int, CheckPointStage, 1)                               \
    VALUE(int, CheckPointRealStage, 1)                           \
    VALUE(int, LastReachedCheckPointRealStageIndex, 0)           \
    VALUE(int, HeartPurchaseCount, 0)                            \
    VALUE(int, HeartPurchaseStepCount, 0)                        \
    VALUE(int, DailyRewardLevel, 0)                              \
    VALUE(int, DailyRewardID, 0)                                 \
    VALUE(int, DailyRewardTotal, 0)                              \
    VALUE(int, StreakReward, 0)                                  \
    VALUE(int, StreakRewardTotal, 0)                             \
    VALUE(int, SpinTotalCount, 0)                                \
    VALUE(int, PiggyPuchasedCountTotal, 0)                       \
    VALUE(int, LastCheckpointPlayedCount, 0)                     \
    VALUE(int, Level, 1)                                         \
    VALUE(int, LevelInTable, 1)                                  \
    VALUE(int, TableStartLevel, 1)                               \
    VALUE(int, TimerLevel, 1)                                    \
    VALUE(int, TimerTableLevel, 1)                               \
    VALUE(int, UndoCount, 0)                                     \
    VALUE(int, FreeMoveCount, 0)                                 \
    VALUE(int, ReverseCount, 0)                                  \
    VALUE(int, RentCount, 0)                                     \
    VALUE(int, ShuffleCountBooster, 0)                           \
    VALUE(int, HammerCount, 0)                                   \
    VALUE(bool, FreeMoveUnLocked, false)                         \
    VALUE(bool, ReverseUnLocked, false)                          \
    VALUE(bool, ShuffleUnLocked, false)                          \
    VALUE(bool, UndoUnLocked, false)                             \
    VALUE(bool, HammerUnLocked, false)                           \
    VALUE(int, UndoUsedCount, 0)                                 \
    VALUE(int, FreeMoveUsedCount, 0)                             \
    VALUE(int, ReverseUsedCount, 0)                              \
    VALUE(int, RentUsedCount, 0)                                 \
    VALUE(int, ShuffleUsedCount, 0)                              \
    VALUE(int, HammerUsedCount, 0)                               \
    VALUE(int, PlayOnUsedCount, 0)                               \
    VALUE(int, ReviveUsedCount, 0)                               \
    VALUE(int, SlotBuyUsedCount, 0)                              \
    VALUE(int, CheckPointLevel, 0)                               \
    VALUE(int, CheckPointLevelInTable, 0)                        \
    VALUE(int, CheckPointTableStartLevel, 0)                     \
    VALUE(int, TableStartRealCheckPointStage, 1)                 \
    VALUE(int, TableStartCheckPointStage, 1)                     \
    VALUE(int, TableStartLastReachedCheckPointRealStageIndex, 0) \
    VALUE(int, RestartInCheckpoint, 0)                           \
    VALUE(bool, HiddenCoinUnlocked, false)                       \
    VALUE(bool, RainbowCoinUnlocked, false)                      \
    VALUE(bool, IcedCoinUnlocked, false)                         \
    VALUE(bool, StickedCoinUnlocked, false)                      \
    VALUE(bool, LockAndKeyCoinUnlocked, false)                   \
    VALUE(int, CompleteRacesCount, 0)                            \
    VALUE(int, RunnerUpRacesCount, 0)                            \
    VALUE(int, WonRacesCount, 0)                                 \
    VALUE(int, RVCapForEconomyRelatedButtons, 0)                 \
    VALUE(int, SpentMoneyInCheckpoint, 0)                        \
    VALUE(int, EarnedMoneyInCheckpoint, 0)                       \
    VALUE(int, ShuffleUsedCountInCP, 0)                          \
    VALUE(int, HammerUsedCountInCP, 0)                           \
    VALUE(int, FreeMoveUsedCountInCP, 0)                         \
    VALUE(int, RentUsedCountInCP, 0)                             \
    VALUE(int, ReviveUsedCountInCP, 0)                           \
    VALUE(int, PlayOnUsedCountInCheckpoint, 0)                   \
    VALUE(int, PlayOnIncreasePriceCountInCP, 0)                  \
    VALUE(int, PlayOnUsedCountWithMoneyInCheckpoint, 0)

namespace game {

/// The player's progress: counters, boosters and the record of the table being played.
struct PlayerData {
// Turns each entry of the list into a member with its starting value: VALUE(int, Level, 1) becomes
// "int Level = 1;". The members therefore stand in the order of the list, and a name used twice in
// it would not compile.
#define DECLARE_VALUE(Type, Name, Default) Type Name = Default;
    PLAYER_DATA_VALUES(DECLARE_VALUE)
#undef DECLARE_VALUE
    std::map<int, LevelValuesVirtual> SlotVirtuals{{0, {}}};

    /// The record of the table being played as it was last saved, or null.
    LevelValuesVirtual* GetCurrentLevelValuesVirtual();
    // Stores a full copy under key 1, adding the entry if it is absent and overwriting it
    // otherwise. Later changes to the caller's record do not reach this one until the method is
    // called again. A pointer got earlier from GetCurrentLevelValuesVirtual stays valid and sees
    // the new values, but references into the record's vectors may not survive the assignment.
    void SetCurrentLevelValuesVirtual(const LevelValuesVirtual& value);
    // A new player's map holds one default record under key 0 and nothing under key 1. So key 0 is
    // found here before any table has been stored, while GetCurrentLevelValuesVirtual still gives
    // null.
    bool HasLevelExists(int key) const { return SlotVirtuals.contains(key); }
    // Erasing key 1 makes GetCurrentLevelValuesVirtual return null until a record is set again,
    // and a pointer it gave before then dangles. A key that is not in the map is ignored.
    void DeleteLevel(int key) { SlotVirtuals.erase(key); }

    // Calls the visitor once for each entry in list order and then for the map, passing the name
    // and a reference to the member. Self is deduced, so a const record can be read and a mutable
    // one filled through the same code. The visitor is called many times and so is never forwarded
    // as an rvalue.
    template <class Self, class Visitor>
    static void VisitFields(Self& self, Visitor&& visit) {
// The name passed is the member's spelling as text, for example "DealCount" with self.DealCount.
// Renaming an entry therefore also changes the name under which visitors know the value, and data
// stored under the old name would no longer match it.
#define VISIT_VALUE(Type, Name, Default) visit(#Name, self.Name);
        // Kind and default are unused in this expansion, but the macro must still accept all three
        // arguments because the list supplies them.
        PLAYER_DATA_VALUES(VISIT_VALUE)
#undef VISIT_VALUE
        visit("SlotVirtuals", self.SlotVirtuals);
    }
};

}  // namespace game

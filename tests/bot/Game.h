#pragma once

#include <map>
#include <optional>

#include "bot/Board.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteTables.h"
#include "table/board/coins/CoinBalances.h"
#include "table/board/slots/OpenSlotBalance.h"
#include "table/levels/LevelUpActivationSCO.h"

namespace bot {

/// The authored data of one balance bucket.
struct Content {
    explicit Content(int bucket);

    game::RemoteTables tables;
    game::LevelUpActivationSCO checkpoints;
    game::OpenSlotBalance openSlots;
    std::vector<game::CoinBalance> hidden, rainbow, sticked;
    std::vector<game::IcedCoinBalance> iced;
    std::vector<game::LimiterBalance> limiter;
};

struct TableResult {
    bool isFinished = false;
    int reachedNumber = 0;
    int deals = 0;
    int merges = 0;
    int moves = 0;
    int movesToFirstMerge = 0;
    int openedSlots = 0;
    int boughtSlots = 0;
};

/// Plays table after table by the game's rules, without animations, with a player behind it.
class Game {
public:
    explicit Game(const Content& content);

    /// Plays the next table to its end, or until the player is stuck. A stuck player who goes on gets the next table
    /// anyway.
    TableResult PlayTable();

private:
    /// Of the coins that lie on a new table.
    struct Values {
        int smallest = 9999, highest = 1;
    };

    void BeginTable();
    void FillSlot(int index, int shift, Values& values);
    void RecordCoins(const Values& values);
    void ReadSlotPrices();
    bool Deal();
    void DealInto(Slot& slot, int order);
    bool DealSpecial(Slot& slot, int order, int count);
    void MergeAll();
    void OpenValue(int value);
    void RemoveValue(int value);
    void CountCheckpoints();
    void OpenSlots();
    std::vector<int> LiveValues() const;
    int CountSpecialGroups() const;
    void AddCoins(Slot& slot, int value, game::CoinUsageType kind, int count);

    struct Cover {
        int slot, places, damage;
    };

    const Content& _content;
    game::LevelValuesVirtual _level;
    Board _board;
    std::map<int, int> _iceCounters;
    std::vector<Cover> _covers;
    std::vector<game::SlotType> _types;
    std::vector<int> _unlockStages, _prices;
    TableResult _result;
    int _table = 0;
    int _lastTarget = 0;
    int _stage = 1;
    int _realStage = 1;
    int _money = 0;
    int _lastGroup = 0;
    int _specialTries[4] = {};
    bool _specialWins[4] = {};
    bool _canDealSpecials = false;
};

}  // namespace bot

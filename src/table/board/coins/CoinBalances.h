#pragma once

#include <algorithm>
#include <vector>

#include "core/Engine.h"
#include "core/Enumerations.h"

namespace game {

/// How many special coins a deal may bring at one checkpoint stage.
struct CoinBalance {
    int Stage = 0;
    int MaxCoinGroupCountByDeal = 0;
    float PercentageOfCoinDeal = 0;
    int MaxCoinCountInOneGroupByDeal = 0;
    FIELDS(Stage, MaxCoinGroupCountByDeal, PercentageOfCoinDeal, MaxCoinCountInOneGroupByDeal)
};
using HiddenCoinBalance = CoinBalance;
using RainbowCoinBalance = CoinBalance;
using StickedCoinBalance = CoinBalance;

struct IcedCoinBalance {
    int Stage = 0;
    int MaxCoinGroupCountByDeal = 0;
    float PercentageOfCoinDeal = 0;
    int MaxCoinCountInOneGroupByDeal = 0;
    int MaxIceCounter = 3;
    FIELDS(Stage, MaxCoinGroupCountByDeal, PercentageOfCoinDeal, MaxCoinCountInOneGroupByDeal, MaxIceCounter)
};

/// The most special groups of any kind in one deal.
struct LimiterBalance {
    int Stage = 0;
    int MaxElementGroupCountByDeal = 0;
    FIELDS(Stage, MaxElementGroupCountByDeal)
};

/// A remote list as it arrives: one object with one list.
struct HiddenCoinBalanceWrapper {
    std::vector<HiddenCoinBalance> HiddenCoinBalances;
    FIELDS(HiddenCoinBalances)
};
struct IcedCoinBalanceWrapper {
    std::vector<IcedCoinBalance> IceCoinBalances;
    FIELDS(IceCoinBalances)
};
struct RainbowCoinBalanceWrapper {
    std::vector<RainbowCoinBalance> RainbowCoinBalances;
    FIELDS(RainbowCoinBalances)
};
struct StickedCoinBalanceWrapper {
    std::vector<StickedCoinBalance> StickedCoinBalances;
    FIELDS(StickedCoinBalances)
};
struct IngameElementLimiterWrapper {
    std::vector<LimiterBalance> LimiterBalanceList;
    FIELDS(LimiterBalanceList)
};

/// Lays the rows over a table: those of a known number replace its own, others are added.
template <class Row>
void MergeRows(std::vector<Row>& table, const std::vector<Row>& rows, int Row::*number) {
    for (const Row& row : rows) {
        const auto known = std::ranges::find(table, row.*number, number);
        if (known != table.end())
            *known = row;
        else
            table.push_back(row);
    }
}

/// Rows by checkpoint stage, at least one. Stages beyond the last row go round in the tail of the checkpoint list; a stage
/// without a row reads the last one.
template <class Row>
struct BalanceTable {
    std::vector<Row> CoinBalanceList;

    const Row& GetCoinBalance(int stage) const;
    const Row& GetCoinBalance(int stage, int loopStart) const;
    /// The stage of the first row that deals the kind at all; 0 when none does.
    int GetFirstActivationRealStage() const;
    void Merge(const std::vector<Row>& rows) { MergeRows(CoinBalanceList, rows, &Row::Stage); }
};

}  // namespace game

/*
 * Finds the balance row for a stage. Stages pass through the checkpoint calculation first, which
 * maps those past the end back into the list.
 */
#include "table/board/coins/CoinBalances.h"

#include "table/levels/LevelUpCalculations.h"
#include "table/levels/LevelUpPointsController.h"

namespace game {

template <class Row>
const Row& BalanceTable<Row>::GetCoinBalance(int stage) const {
    const auto* checkpoints = LevelUpPointsController::Instance();
    // Without a points controller the loop start is -1.
    const int loopStart = checkpoints ? checkpoints->GetLoopStartPointForStagesIndex() : -1;
    return GetCoinBalance(stage, loopStart);
}

template <class Row>
const Row& BalanceTable<Row>::GetCoinBalance(int stage, int loopStart) const {
    const int row =
        LevelUpCalculations::CalculateCheckPointIndex(stage, loopStart, static_cast<int>(CoinBalanceList.size()));
    // Rows are matched by their Stage, not by position, so merged rows may stand in any order.
    const auto found = std::ranges::find(CoinBalanceList, row, &Row::Stage);
    return found != CoinBalanceList.end() ? *found : CoinBalanceList.back();
}

template <class Row>
int BalanceTable<Row>::GetFirstActivationRealStage() const {
    // Row types without a deal percentage, such as LimiterBalance, compile to a plain 0.
    if constexpr (requires(Row row) { row.PercentageOfCoinDeal; })
        for (const Row& row : CoinBalanceList)
            if (row.PercentageOfCoinDeal > 0) return row.Stage;
    return 0;
}

// CoinBalance also serves the hidden, rainbow and sticked balances, which are aliases of it.
template struct BalanceTable<CoinBalance>;
template struct BalanceTable<IcedCoinBalance>;
template struct BalanceTable<LimiterBalance>;

}  // namespace game

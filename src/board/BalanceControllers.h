#pragma once

#include "board/CoinBalances.h"

namespace game {

/// Holds the tables of one balance for all buckets and the one in use; lives as long as the application. `Family` is the
/// name of its file in `assets/balances/`.
template <class RowType, char Family>
class BalanceController : public Singleton<BalanceController<RowType, Family>> {
public:
    using Row = RowType;
    BalanceTable<Row> BalanceSCO;

    /// Picks the table of a balance bucket (0, 3, 4, 5 or 6); any other leaves the table in use.
    void SetBalanceSCO(int bucket);
    /// The table of bucket 0, whose rows are the remote defaults.
    const BalanceTable<Row>& GetControlTable() const { return _tables.at(0); }
    const Row& GetBalance(int stage) const { return BalanceSCO.GetCoinBalance(stage); }

    void OnCreated() override;

private:
    std::map<int, BalanceTable<Row>> _tables;
};

using HiddenCoinBalanceController = BalanceController<HiddenCoinBalance, 'H'>;
using IcedCoinBalanceController = BalanceController<IcedCoinBalance, 'I'>;
using RainbowCoinBalanceController = BalanceController<RainbowCoinBalance, 'R'>;
using StickedCoinBalanceController = BalanceController<StickedCoinBalance, 'S'>;
using IngameElementLimiterController = BalanceController<LimiterBalance, 'L'>;

}  // namespace game

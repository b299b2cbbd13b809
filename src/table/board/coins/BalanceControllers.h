#pragma once

#include <map>

#include "table/board/coins/CoinBalances.h"

namespace game {

enum class BalanceKind { HiddenCoins, IcedCoins, RainbowCoins, StickedCoins, ElementLimiter };

/// Holds the tables of one balance for all buckets and the one in use. They come from the file of its name in
/// `assets/balances/`. It lives as long as the application.
template <class RowType, BalanceKind Kind>
class BalanceController : public Singleton<BalanceController<RowType, Kind>> {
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

using HiddenCoinBalanceController = BalanceController<HiddenCoinBalance, BalanceKind::HiddenCoins>;
using IcedCoinBalanceController = BalanceController<IcedCoinBalance, BalanceKind::IcedCoins>;
using RainbowCoinBalanceController = BalanceController<RainbowCoinBalance, BalanceKind::RainbowCoins>;
using StickedCoinBalanceController = BalanceController<StickedCoinBalance, BalanceKind::StickedCoins>;
using IngameElementLimiterController = BalanceController<LimiterBalance, BalanceKind::ElementLimiter>;

}  // namespace game

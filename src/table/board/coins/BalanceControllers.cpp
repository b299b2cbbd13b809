/*
 * Loads the balance tables of one kind at creation and keeps a working copy of the table for the
 * chosen bucket. Stage lookups read that copy.
 */
#include "table/board/coins/BalanceControllers.h"

#include "core/Authored.h"

namespace game {

template <class RowType, BalanceKind Kind>
void BalanceController<RowType, Kind>::OnCreated() {
    this->Object().KeepAcrossScenes();
    // The enumerator's name is the file name, so renaming one means renaming its file.
    const std::string file = "balances/" + std::string(EnumName(Kind)) + ".json";
    for (auto& [bucket, rows] : ReadAuthored<std::map<int, std::vector<Row>>>(file))
        _tables[bucket] = {std::move(rows)};
    SetBalanceSCO(0);
}

template <class RowType, BalanceKind Kind>
void BalanceController<RowType, Kind>::SetBalanceSCO(int bucket) {
    // This is a copy: rows merged into BalanceSCO leave _tables untouched, and are lost when a
    // bucket is picked again.
    if (auto found = _tables.find(bucket); found != _tables.end()) BalanceSCO = found->second;
    Log(LogKind::Info, std::string(EnumName(Kind)) + " balance for bucket " + std::to_string(bucket));
}

// The members are defined in this source file, so each new balance kind needs its own
// instantiation here.
template class BalanceController<HiddenCoinBalance, BalanceKind::HiddenCoins>;
template class BalanceController<IcedCoinBalance, BalanceKind::IcedCoins>;
template class BalanceController<RainbowCoinBalance, BalanceKind::RainbowCoins>;
template class BalanceController<StickedCoinBalance, BalanceKind::StickedCoins>;
template class BalanceController<LimiterBalance, BalanceKind::ElementLimiter>;

}  // namespace game

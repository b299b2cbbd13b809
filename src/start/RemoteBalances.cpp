/*
 * Lays remote balance rows over the built-in ones for the special coins, the level-up points and
 * the open slots. Select sets the bucket in each controller, Merge reads the lists from the
 * service and merges them in, and AddDefaults writes the control rows as JSON under the same keys.
 * The special coins go through VisitSpecialCoins in all three, so a new one needs its line only
 * there.
 */
#include "start/RemoteBalances.h"

#include "core/remote/RemoteText.h"
#include "table/board/coins/BalanceControllers.h"
#include "table/board/slots/OpenSlotBalance.h"
#include "table/levels/BalancesController.h"
#include "table/levels/LevelUpActivationSCO.h"

namespace game {

namespace {

// Calls `visit(key, list field of the remote wrapper, holder)` for each balance of the special coins.
template <class Visitor>
void VisitSpecialCoins(Visitor&& visit) {
    visit("HiddenCoinBalance", &HiddenCoinBalanceWrapper::HiddenCoinBalances, HiddenCoinBalanceController::Instance());
    visit("IcedCoinBalance", &IcedCoinBalanceWrapper::IceCoinBalances, IcedCoinBalanceController::Instance());
    visit("RainbowCoinBalance", &RainbowCoinBalanceWrapper::RainbowCoinBalances,
          RainbowCoinBalanceController::Instance());
    visit("StickedCoinBalance", &StickedCoinBalanceWrapper::StickedCoinBalances,
          StickedCoinBalanceController::Instance());
    visit("IngameLimiterBalance", &IngameElementLimiterWrapper::LimiterBalanceList,
          IngameElementLimiterController::Instance());
}

// The pointer to the list field lets the compiler deduce wrapper and row type, so one function
// serves every key. For a text of two characters or fewer, the list comes back as a new wrapper
// has it.
template <class Wrapper, class List>
List ReadList(const services::RemoteConfiguration& remote, const std::string& key, List Wrapper::*list) {
    std::string text = services::AsText(remote.Get(key));
    Wrapper wrapper;
    // "{}" and "[]" stand for no list.
    if (text.size() > 2) ReadRemoteText(key, text, wrapper);
    return std::move(wrapper.*list);
}

// Uses the same wrapper types that ReadList reads, so a default can come back through the same
// path as a fetched list.
template <class Wrapper, class List>
std::string ToText(List Wrapper::*list, const List& rows) {
    Wrapper wrapper;
    wrapper.*list = rows;
    std::string json;
    WriteJson(json, wrapper);
    return json;
}

}  // namespace

void RemoteBalances::Select(int bucket) {
    VisitSpecialCoins([bucket](const char*, auto, auto* holder) {
        if (holder) holder->SetBalanceSCO(bucket);
    });
    if (auto* balances = BalancesController::Instance()) balances->SetBalanceSCO(bucket);
}

// Merges into what the controllers hold at that moment, which is why SetRemoteConfigData calls
// Select first.
void RemoteBalances::Merge(const services::RemoteConfiguration& remote) {
    VisitSpecialCoins([&remote](const char* key, auto list, auto* holder) {
        if (holder) holder->BalanceSCO.Merge(ReadList(remote, key, list));
    });
    auto* balances = BalancesController::Instance();
    if (!balances) return;
    MergeRows(balances->levelUpActivationSCO->LevelUpPointsList,
              ReadList(remote, "LevelUpPointsBalance", &LevelUpPointsWrapper::LevelUpPointsList),
              &LevelUpPoints::CoinNumber);
    MergeRows(balances->openSlotBalance->OpenSlotData,
              ReadList(remote, "OpenSlotBalance", &OpenSlotBalanceWrapper::OpenSlotBalances),
              &OpenSlotData::TableNumber);
}

// Takes the control rows and not the lists that Merge changes. A special coin without its
// controller gets no default, while the two keys at the end are set even without a
// BalancesController instance, as their rows come from static calls.
void RemoteBalances::AddDefaults(std::map<std::string, services::RemoteValue>& defaults) {
    VisitSpecialCoins([&defaults](const char* key, auto list, auto* holder) {
        if (holder) defaults[key] = ToText(list, holder->GetControlTable().CoinBalanceList);
    });
    defaults["LevelUpPointsBalance"] =
        ToText(&LevelUpPointsWrapper::LevelUpPointsList, BalancesController::GetControlCheckPoints().LevelUpPointsList);
    defaults["OpenSlotBalance"] =
        ToText(&OpenSlotBalanceWrapper::OpenSlotBalances, BalancesController::GetControlSlotPrices().OpenSlotData);
}

}  // namespace game

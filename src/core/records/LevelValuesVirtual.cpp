#include "core/records/LevelValuesVirtual.h"

#include "core/GetSetPlayerDataValues.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "table/board/BalanceControllers.h"

namespace game {

namespace {

/// The row for the player's stage, or null while the record's own values are in charge.
template <class Controller>
const typename Controller::Row* RowInCharge() {
    auto* controller = Controller::Instance();
    if (!controller || !GlobalVariables::FirebaseRemoteConfigData->IngameElementDeal) return nullptr;
    return &controller->GetBalance(GetSetPlayerDataValues::GetCheckPointStage());
}

template <class Controller, class Value, class Row>
Value Balanced(Value Row::*field, Value otherwise = 0) {
    const Row* row = RowInCharge<Controller>();
    return row ? row->*field : otherwise;
}

}  // namespace

void LevelValuesVirtual::SetLastOpenedCoinNumber(int value) {
    LastOpenedCoinNumber = value;
    if (Preferences::GetInt("MaxReachedCoinNumber") < value) Preferences::SetInt("MaxReachedCoinNumber", value);
}

void LevelValuesVirtual::SetSlowCoins(bool value) {
    SlowCoins = value;
    GlobalVariables::CoinTransitionHeight = value ? 1.5f : 1.0f;
    GlobalVariables::CoinTransitionSpeed = value ? CoinTransitionSpeedType::Slow : CoinTransitionSpeedType::Normal;
    GlobalVariables::CoinTransitionDelay = value ? 5 : 1;
}

int LevelValuesVirtual::GetMaxHiddenCoinGroupCountWithDeal() const {
    return Balanced<HiddenCoinBalanceController>(&HiddenCoinBalance::MaxCoinGroupCountByDeal,
                                                 MaxHiddenCoinGroupCountWithDeal);
}
float LevelValuesVirtual::GetPercentageOfHiddenCoinDeal() const {
    return Balanced<HiddenCoinBalanceController>(&HiddenCoinBalance::PercentageOfCoinDeal, PercentageOfHiddenCoinDeal);
}
int LevelValuesVirtual::GetMaxHiddenCoinCountWithDeal() const {
    return Balanced<HiddenCoinBalanceController>(&HiddenCoinBalance::MaxCoinCountInOneGroupByDeal,
                                                 MaxHiddenCoinCountWithDeal);
}

int LevelValuesVirtual::GetMaxRainbowCoinGroupCountWithDeal() const {
    return Balanced<RainbowCoinBalanceController>(&RainbowCoinBalance::MaxCoinGroupCountByDeal);
}
float LevelValuesVirtual::GetPercentageOfRainbowCoinDeal() const {
    return Balanced<RainbowCoinBalanceController>(&RainbowCoinBalance::PercentageOfCoinDeal);
}
int LevelValuesVirtual::GetMaxRainbowCoinCountWithDeal() const {
    return Balanced<RainbowCoinBalanceController>(&RainbowCoinBalance::MaxCoinCountInOneGroupByDeal);
}
int LevelValuesVirtual::GetMaxIcedCoinGroupCountWithDeal() const {
    return Balanced<IcedCoinBalanceController>(&IcedCoinBalance::MaxCoinGroupCountByDeal);
}
float LevelValuesVirtual::GetPercentageOfIcedCoinDeal() const {
    return Balanced<IcedCoinBalanceController>(&IcedCoinBalance::PercentageOfCoinDeal);
}
int LevelValuesVirtual::GetMaxIcedCoinCountWithDeal() const {
    return Balanced<IcedCoinBalanceController>(&IcedCoinBalance::MaxCoinCountInOneGroupByDeal);
}
int LevelValuesVirtual::GetMaxIcedCounter() const {
    return Balanced<IcedCoinBalanceController>(&IcedCoinBalance::MaxIceCounter);
}
int LevelValuesVirtual::GetMaxStickedCoinGroupCountWithDeal() const {
    return Balanced<StickedCoinBalanceController>(&StickedCoinBalance::MaxCoinGroupCountByDeal);
}
float LevelValuesVirtual::GetPercentageOfStickedCoinDeal() const {
    return Balanced<StickedCoinBalanceController>(&StickedCoinBalance::PercentageOfCoinDeal);
}
int LevelValuesVirtual::GetMaxStickedCoinCountWithDeal() const {
    return Balanced<StickedCoinBalanceController>(&StickedCoinBalance::MaxCoinCountInOneGroupByDeal);
}

}  // namespace game

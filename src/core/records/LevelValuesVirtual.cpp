/*
 * Sets two fields of the table record together with the state outside it that has to follow them.
 */
#include "core/records/LevelValuesVirtual.h"

#include "core/Engine.h"
#include "core/GlobalVariables.h"
#include "engine/Preferences.h"

namespace game {

void LevelValuesVirtual::SetLastOpenedCoinNumber(int value) {
    LastOpenedCoinNumber = value;
    // With 12 stored, a value of 9 changes the field but leaves the preference at 12.
    if (Preferences::GetInt("MaxReachedCoinNumber") < value) Preferences::SetInt("MaxReachedCoinNumber", value);
}

void LevelValuesVirtual::SetSlowCoins(bool value) {
    SlowCoins = value;
    GlobalVariables::CoinTransitionHeight = value ? 1.5f : 1.0f;
    GlobalVariables::CoinTransitionDelay = value ? 5 : 1;
}

}  // namespace game

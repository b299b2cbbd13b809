#pragma once

#include "core/Engine.h"

namespace game {

class MainPageUIController;

// The daily bonus and the piggy bank.
void AddDailyPopups(GameObject& canvas);
void AddHomeDailyRewards(MainPageUIController& page);
/// The way to the daily bonus from the table.
GameObject& AddDailyBonusEntry(GameObject& column);

}  // namespace game

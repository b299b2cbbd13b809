#pragma once

#include "core/Engine.h"

namespace game {

class MainPageUIController;

inline constexpr float kFooterHeight = 190;

/// Fills the home page's canvas and that of its footer.
void AddHomePage(GameObject& canvas, GameObject& footer);
/// The ways to what is won each day.
void AddHomeRewards(MainPageUIController& page);

}  // namespace game

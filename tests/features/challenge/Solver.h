#pragma once

#include <optional>
#include <vector>

#include "bot/Board.h"
#include "features/challenge/ChallengeLevelTablePropertiesScriptable.h"

/// Finds a way through challenge levels by the rules of the game.
namespace solver {

using Level = game::ChallengeLevelTablePropertiesScriptable;

bot::Board BoardOf(const Level& level);
/// The moves that win the level: few, if not the fewest. None when the search was given up.
std::optional<std::vector<bot::Move>> Solve(const Level& level, int patience = 60000);

}  // namespace solver

#pragma once

namespace game {

/// Whether all coins of the table in play lie still, so that a booster may take hold of them.
bool IsTableAtRest();

}  // namespace game

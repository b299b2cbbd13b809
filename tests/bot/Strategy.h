#pragma once

#include <optional>

#include "bot/Board.h"

namespace bot {

/// Who sorts for longer than that without a new coin is going round in circles.
constexpr int kMostMovesBetweenDeals = 60;

/// How many moves the player looks ahead: 3 is careful, 1 takes whatever looks best now.
inline int movesAhead = 3;

/// The next move of a player; none when sorting on gains nothing and new coins are due.
std::optional<Move> ChooseMove(const Board& board);

}  // namespace bot

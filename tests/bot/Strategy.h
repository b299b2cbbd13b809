#pragma once

#include <optional>

#include "bot/Board.h"

namespace bot {

/// Who sorts for longer than that without a new coin is going round in circles.
constexpr int kMostMovesBetweenDeals = 60;

/// The next move of a careful player who looks a few moves ahead; none when sorting on gains nothing and new coins are due.
std::optional<Move> ChooseMove(const Board& board);

}  // namespace bot

#pragma once

#include <vector>

#include "core/remote/RemoteTables.h"

namespace game {

/// The coins of a slot that is open to play, as groups from the bottom up.
struct CoinStack {
    std::vector<PlacedCoinsOnSlot> groups;
    int places = 0;

    int CoinCount() const;
};

/// Whether the top group of any stack can go onto another one. Every stack holds at least one coin.
bool CheckHasAnyMove(const std::vector<CoinStack>& stacks);
/// Whether the stack is one kind of coin throughout.
bool CheckCoinsAreSame(const CoinStack& stack);

}  // namespace game

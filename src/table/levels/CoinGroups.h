#pragma once

#include <vector>

#include "table/board/SlotInterfaces.h"

namespace game {

class SlotController;

/// The special coins of one kind on a slot by their group ids, bottom to top; none when the slot takes no coins.
std::vector<CoinList> FindCoinGroups(SlotController& controller, int slotIndex, CoinUsageType kind);

/// Coins by their group ids, groups in the order in which they first appear.
std::vector<CoinList> GroupById(const CoinList& coins);

/// Notes on each group's coins what its decoration will count.
void AwaitCounters(const std::vector<CoinList>& groups, const std::vector<int>& counters);

/// Drops the coins that have left the table since they were collected.
void RemoveGoneCoins(CoinList& group);

/// The middle of a group, above its top coin.
vec3 PlaceAboveGroup(const CoinList& group);
/// Where a group's icon stands.
vec3 PlaceOnGroup(const CoinList& group);

/// The time that spawned coins need to settle, after which they can be decorated.
float DecorationDelay();

}  // namespace game

#pragma once

#include <cstdint>
#include <optional>
#include <span>
#include <string_view>

#include "core/Enumerations.h"

namespace game {

// The rules for one slot, over its places from the bottom up.

/// What the rules see of a coin.
struct CoinFace {
    CoinUsageType kind = CoinUsageType::InGameCoin;
    int value = 0;
    std::string_view group = {};
    friend bool operator==(const CoinFace&, const CoinFace&) = default;
};
/// None: the place is free.
using PlaceFaces = std::span<const std::optional<CoinFace>>;

/// Some places of a slot, one bit for each.
using PlaceSet = uint32_t;

enum class GroupRule {
    Opened,
    Rentable  ///< looks past hidden coins, and locked and key coins end the group
};
/// The coins that a tap lifts together. Plain coins go by their value, special ones stay with their own group.
PlaceSet FindTopGroup(PlaceFaces places, GroupRule rule);
/// The hidden coins that come to light when they are on top.
PlaceSet FindHiddenTopGroup(PlaceFaces places);

enum class MergeTest {
    No,
    Yes,
    Unchanged  ///< it can't merge, but keeps the look that it had
};
/// Only a full slot of one value merges. A special coin that blocks does so below the top place; a hidden one anywhere.
MergeTest TestMerge(PlaceFaces places, bool hasWoodenCovers);

}  // namespace game

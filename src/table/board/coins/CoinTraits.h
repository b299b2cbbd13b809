#pragma once

#include <stdexcept>

#include "core/Enumerations.h"

namespace game {

/// What coins of a kind can do, all in one place. How they do it stands with the rule that asks.
struct CoinTraits {
    bool isSpecial = false;             ///< counts as an in-game element
    bool isDealt = false;               ///< comes with deals, and back after a shuffle
    bool startsOnTables = false;        ///< may lie on a new table
    bool playsInChallenges = false;     ///< where ice wouldn't thaw, and rainbow coins would upset the count
    bool canBeLifted = false;           ///< by a tap
    bool staysTogether = false;         ///< under ice or on a rope: groups arrive, move and turn only as a whole
    bool mixes = false;                 ///< with other such kinds of its value, as far as a stuck board is concerned
    bool mergesBelowOthers = false;     ///< on the top place nearly all kinds do
    bool givesValueToRainbows = false;  ///< to those that land on it
};

[[noreturn]] inline void ThrowNoSuchCoin() { throw std::invalid_argument("Coin Usage Type is null"); }

constexpr CoinTraits TraitsOf(CoinUsageType kind) {
    switch (kind) {
        case CoinUsageType::InGameCoin:
            return {.isDealt = true,
                    .startsOnTables = true,
                    .playsInChallenges = true,
                    .canBeLifted = true,
                    .mixes = true,
                    .mergesBelowOthers = true,
                    .givesValueToRainbows = true};
        case CoinUsageType::TransparentForAdsCoin: return {.canBeLifted = true, .mergesBelowOthers = true};
        case CoinUsageType::HiddenCoin:
            return {.isSpecial = true, .isDealt = true, .startsOnTables = true, .playsInChallenges = true};
        case CoinUsageType::None: return {.mergesBelowOthers = true};
        case CoinUsageType::Rainbow:
            return {.isSpecial = true, .isDealt = true, .startsOnTables = true, .canBeLifted = true, .mixes = true};
        case CoinUsageType::BombedCoin:
            return {.isSpecial = true,
                    .startsOnTables = true,
                    .playsInChallenges = true,
                    .canBeLifted = true,
                    .mergesBelowOthers = true,
                    .givesValueToRainbows = true};
        case CoinUsageType::LockedCoin:
        case CoinUsageType::KeyCoin: return {.isSpecial = true, .playsInChallenges = true};
        case CoinUsageType::IcedCoin:
            return {.isSpecial = true, .isDealt = true, .startsOnTables = true, .staysTogether = true, .mixes = true};
        case CoinUsageType::StickedCoin:
            return {.isSpecial = true,
                    .isDealt = true,
                    .startsOnTables = true,
                    .playsInChallenges = true,
                    .canBeLifted = true,
                    .staysTogether = true,
                    .mixes = true,
                    .mergesBelowOthers = true,
                    .givesValueToRainbows = true};
    }
    ThrowNoSuchCoin();
}

}  // namespace game

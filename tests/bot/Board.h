#pragma once

#include <array>
#include <cstdint>
#include <vector>

#include "core/Enumerations.h"

namespace bot {

constexpr int kPlaces = 10;

struct Coin {
    int16_t value = 0;
    int16_t group = 0;  ///< 0 for plain coins
    game::CoinUsageType kind = game::CoinUsageType::InGameCoin;

    friend bool operator==(const Coin&, const Coin&) = default;
};

struct Slot {
    bool isOpen = false;
    int8_t places = kPlaces;  ///< those that no wooden cover takes
    int8_t count = 0;
    std::array<Coin, kPlaces> coins;

    int Free() const { return isOpen ? places - count : 0; }
    const Coin& Top() const { return coins[count - 1]; }
    void Push(Coin coin) { coins[count++] = coin; }
    /// Coins of the run on top.
    int TopRun() const;
    /// A full slot of equal coins that nothing holds back.
    bool CanMerge() const;
};

struct Move {
    int from = -1;
    int to = -1;
};

/// The slots of a table as a player sees them, small enough to try moves on copies.
struct Board {
    std::vector<Slot> slots;

    bool CanPlay(Move move) const;
    void Play(Move move);
    /// Hidden coins that lie on top show themselves.
    void Reveal(Slot& slot);
    /// A key that lies on top flies off and opens its lock.
    void UseKey(Slot& slot);
    bool CanMerge() const;
    int FreePlaces() const;
};

}  // namespace bot

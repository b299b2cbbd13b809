/*
 * Applies the rules of the table to a small copy of the board, so that the bot can try out moves.
 * Play checks nothing itself, so CanPlay has to accept a move first. Play shifts the coins, then
 * reveals and uses what they uncovered, and last settles the rainbow coins.
 */
#include "bot/Board.h"

#include <algorithm>

#include "table/board/MoveRules.h"
#include "table/board/coins/CoinTraits.h"

namespace bot {

using game::CoinUsageType;

namespace {

std::optional<game::CoinFace> FaceOf(const Slot& slot) {
    // A hidden top gives no face, so its value does not reach JudgeMove.
    if (slot.count == 0 || slot.Top().kind == CoinUsageType::HiddenCoin) return std::nullopt;
    return game::CoinFace{slot.Top().kind, slot.Top().value};
}

}  // namespace

// Coins count as equal only if value, group and kind all match, so two frozen groups of one value
// are separate runs. In an empty slot the loop's first test fails and Top is not read.
int Slot::TopRun() const {
    int run = 1;
    while (run < count && coins[count - 1 - run] == Top()) ++run;
    return count == 0 ? 0 : run;
}

bool Slot::CanMerge() const {
    if (!isOpen || count < kPlaces || places < kPlaces || Top().kind == CoinUsageType::HiddenCoin) return false;
    // Looks at the kind of each coin but the top one, which only has to match in value and not be
    // hidden.
    for (int i = 0; i + 1 < count; ++i)
        if (!game::TraitsOf(coins[i].kind).mergesBelowOthers || coins[i].value != coins[i + 1].value) return false;
    return true;
}

bool Board::CanPlay(Move move) const {
    const Slot& from = slots[move.from];
    const Slot& to = slots[move.to];
    if (move.from == move.to || !from.isOpen || !to.isOpen || from.count == 0 || to.Free() == 0) return false;
    if (!game::TraitsOf(from.Top().kind).canBeLifted) return false;
    return game::JudgeMove({FaceOf(from), from.TopRun(), to.count == 0, FaceOf(to), to.Free()}) ==
           game::MoveAnswer::Accept;
}

void Board::Play(Move move) {
    Slot& from = slots[move.from];
    Slot& to = slots[move.to];
    const int run = from.TopRun();
    // With a run of 4 and 3 free places, one coin stays behind. It still covers those below, so
    // nothing is revealed then.
    const int moved = std::min(run, to.Free());
    const Coin coin = from.Top();
    const int below = to.count;
    for (int i = 0; i < moved; ++i) to.Push(coin);
    from.count = static_cast<int8_t>(from.count - moved);
    if (moved == run) {
        Reveal(from);
        UseKey(from);
    }

    // Rainbow coins take the value of the plain coins they meet: a 6 landing on 4, rainbow,
    // rainbow leaves 4, 6, 6, 6. Rainbow coins landing on a plain or sticked 5 become plain 5s,
    // and on an empty slot they stay rainbow.
    if (coin.kind != CoinUsageType::Rainbow) {
        for (int i = below - 1; i >= 0 && to.coins[i].kind == CoinUsageType::Rainbow; --i) to.coins[i] = {coin.value};
    } else if (below > 0 && (to.coins[below - 1].kind == CoinUsageType::InGameCoin ||
                             to.coins[below - 1].kind == CoinUsageType::StickedCoin)) {
        std::fill_n(to.coins.begin() + below, moved, Coin{to.coins[below - 1].value});
    }
}

void Board::Reveal(Slot& slot) {
    if (slot.count == 0 || slot.Top().kind != CoinUsageType::HiddenCoin) return;
    const int run = slot.TopRun();
    std::fill_n(slot.coins.begin() + slot.count - run, run, Coin{slot.Top().value});
}

void Board::UseKey(Slot& slot) {
    if (slot.count == 0 || slot.Top().kind != CoinUsageType::KeyCoin) return;
    const int pair = slot.Top().group;
    --slot.count;
    for (Slot& other : slots) {
        for (int i = 0; i < other.count; ++i)
            if (Coin& coin = other.coins[i]; coin.kind == CoinUsageType::LockedCoin && coin.group == pair)
                coin = {coin.value};
        // Covers the key's own slot too, where the coin below the key now lies on top.
        Reveal(other);
    }
}

bool Board::CanMerge() const { return std::ranges::any_of(slots, &Slot::CanMerge); }

int Board::FreePlaces() const {
    int free = 0;
    for (const Slot& slot : slots) free += slot.Free();
    return free;
}

}  // namespace bot

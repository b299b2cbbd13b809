#include "bot/Strategy.h"

#include <algorithm>

namespace bot {

namespace {

/// How well the coins are sorted: few borders between values, few slots for each value, empty slots, and full ones most.
int Judge(const Board& board) {
    int score = 0;
    int16_t bottoms[256] = {};
    for (const Slot& slot : board.slots) {
        if (!slot.isOpen) continue;
        if (slot.CanMerge()) score += 400;
        if (slot.count == 0) {
            score += 35;
            continue;
        }
        int run = slot.TopRun();
        score += run * run;
        for (int i = 0; i + 1 < slot.count; ++i) {
            if (slot.coins[i].value == slot.coins[i + 1].value) continue;
            // A border deep in the stack costs more moves to reach.
            score -= 20 + (slot.count - 1 - i);
        }
        if (run == slot.count && slot.Top().value >= 0 && bottoms[slot.Top().value & 255]++) score -= 15;
    }
    return score;
}

struct Search {
    int best;
    std::optional<Move> move;

    void Look(const Board& board, int depth, std::optional<Move> first) {
        for (int from = 0; from < static_cast<int>(board.slots.size()); ++from) {
            bool triedEmpty = false;
            for (int to = 0; to < static_cast<int>(board.slots.size()); ++to) {
                Move next{from, to};
                if (!board.CanPlay(next)) continue;
                const Slot& source = board.slots[from];
                const Slot& target = board.slots[to];
                if (target.count == 0) {
                    // Empty slots are alike, and moving a whole slot there changes nothing.
                    if (triedEmpty || source.TopRun() == source.count) continue;
                    triedEmpty = true;
                }
                Board after = board;
                after.Play(next);
                // Each further move has to earn its time.
                int score = Judge(after) - 2 * (movesAhead - depth);
                if (score > best) {
                    best = score;
                    move = first ? first : next;
                }
                if (depth > 1) Look(after, depth - 1, first ? first : next);
            }
        }
    }
};

}  // namespace

std::optional<Move> ChooseMove(const Board& board) {
    Search search{Judge(board) + 1, {}};
    search.Look(board, movesAhead, {});
    return search.move;
}

}  // namespace bot

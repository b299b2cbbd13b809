/*
 * A best-first search over whole boards. Solve turns the level into a start board, takes the
 * cheapest open position, tries each pair of slots on it and stores every new board as a Node that
 * knows the index of its parent. A played move goes on to FinishSlot, which merges and decides on
 * the win, and WayTo follows the parents back from the first won node. Boards are told apart by
 * Fingerprint alone.
 */
#include "features/challenge/Solver.h"

#include <algorithm>
#include <queue>
#include <unordered_set>

namespace solver {

using bot::Board;
using bot::Coin;
using bot::Move;
using bot::Slot;
using game::CoinUsageType;

namespace {

struct Node {
    Board board;
    int parent = -1;
    Move move;
    int moves = 0;
    int merges = 0;
    bool isWon = false;
};

/// The same for boards that differ only in the order of their slots.
uint64_t Fingerprint(const Board& board) {
    uint64_t sum = 0;
    for (const Slot& slot : board.slots) {
        uint64_t hash = slot.isOpen ? 7 : 3;
        for (int i = 0; i < slot.count; ++i) {
            const Coin& coin = slot.coins[static_cast<std::size_t>(i)];
            hash = (hash ^ static_cast<uint64_t>(coin.value * 64 + static_cast<int>(coin.kind) * 8 + 1)) *
                   0x9E3779B97F4A7C15ull;
            hash ^= hash >> 29;
        }
        // Adding up makes the order of the slots irrelevant, while the chained hash keeps the
        // order of the coins within a slot. Coin ids stay out, so boards that differ only in them
        // count as one.
        sum += hash * hash;
    }
    return sum;
}

/// Every group but one of each value has to be moved once more.
int GroupsToMove(const Board& board) {
    // Slots with the values 2 2 3 and 3 2 hold four groups of two values, so the result is 2. A
    // value has to lie between 0 and 63 to fit the bit set.
    int groups = 0;
    uint64_t values = 0;
    for (const Slot& slot : board.slots)
        for (int i = 0; i < slot.count; ++i) {
            const int value = slot.coins[static_cast<std::size_t>(i)].value;
            groups += i == 0 || value != slot.coins[static_cast<std::size_t>(i - 1)].value;
            values |= uint64_t{1} << value;
        }
    return groups - __builtin_popcountll(values);
}

/// What the game does with a full slot.
void FinishSlot(const Level& level, Node& node, Slot& slot) {
    // The slot has to belong to node.board, because the win check for a cleared table reads that
    // board after the slot was emptied.
    if (!slot.CanMerge()) return;
    const int value = slot.Top().value;
    slot.count = 0;
    ++node.merges;
    if (level.ClearTable) {
        slot.isOpen = false;
        node.isWon =
            std::ranges::all_of(node.board.slots, [](const Slot& other) { return !other.isOpen || other.count == 0; });
        return;
    }
    for (int i = 0; i < 2; ++i) slot.Push({static_cast<int16_t>(value + 1)});
    // Only the first target counts: if it is 7, merging fives leaves two sixes and wins.
    node.isWon = value + 2 == level.TargetList.front().targetNumberValue;
}

// Moving a whole slot into an empty one only changes the order of the slots, and of several empty
// slots the first stands for the others.
bool IsPointless(const Board& board, Move move) {
    const Slot& to = board.slots[static_cast<std::size_t>(move.to)];
    if (to.count > 0) return false;
    const Slot& from = board.slots[static_cast<std::size_t>(move.from)];
    const auto firstEmpty =
        std::ranges::find_if(board.slots, [](const Slot& slot) { return slot.isOpen && slot.count == 0; });
    return from.TopRun() == from.count || &*firstEmpty != &to;
}

std::vector<Move> WayTo(const std::vector<Node>& nodes, int node) {
    std::vector<Move> way;
    // The start has the parent -1, so the loop ends there and its unset move is left out.
    for (; nodes[static_cast<std::size_t>(node)].parent >= 0; node = nodes[static_cast<std::size_t>(node)].parent)
        way.push_back(nodes[static_cast<std::size_t>(node)].move);
    std::ranges::reverse(way);
    return way;
}

}  // namespace

Board BoardOf(const Level& level) {
    Board board;
    int16_t group = 1;
    for (const game::SlotScriptable& source : level.SlotInitialValues) {
        Slot& slot = board.slots.emplace_back();
        slot.isOpen = source.slotType == game::SlotType::SlotOpened;
        for (const game::PlacedCoinsOnSlot& placed : source.PlacedCoinsOnSlot) {
            // Only hidden groups are told apart.
            const int16_t id = placed.coinUsageType == CoinUsageType::HiddenCoin ? ++group : 0;
            for (int i = 0; i < placed.count; ++i)
                slot.Push({static_cast<int16_t>(placed.coinIndex), id, placed.coinUsageType});
        }
    }
    return board;
}

std::optional<std::vector<Move>> Solve(const Level& level, int patience) {
    std::vector<Node> nodes(1);
    nodes[0].board = BoardOf(level);
    std::priority_queue<std::pair<int, int>> open;
    std::unordered_set<uint64_t> known{Fingerprint(nodes[0].board)};
    open.emplace(0, 0);
    while (!open.empty() && static_cast<int>(nodes.size()) < patience) {
        const int current = open.top().second;
        open.pop();
        const int count = static_cast<int>(nodes[0].board.slots.size());
        for (int i = 0; i < count; ++i)
            for (int j = 0; j < count; ++j) {
                const Move move{i, j};
                // Fetched anew for each pair, since the push_back below may move all nodes in
                // memory.
                const Node& from = nodes[static_cast<std::size_t>(current)];
                if (!from.board.CanPlay(move) || IsPointless(from.board, move)) continue;
                Node next = from;
                next.parent = current;
                next.move = move;
                ++next.moves;
                next.board.Play(move);
                FinishSlot(level, next, next.board.slots[static_cast<std::size_t>(move.to)]);
                // A board is known from the first time it is reached; a shorter way found later is
                // dropped, which is why the result need not be the fewest moves.
                if (!known.insert(Fingerprint(next.board)).second) continue;
                const int mergeWorth = level.ClearTable ? 0 : 12;
                // With 5 moves, 4 groups to move and 1 merge this is 5 + 2 * (4 - 12) = -11, or 13
                // when the table has to be cleared.
                const int cost = next.moves + 2 * (GroupsToMove(next.board) - mergeWorth * next.merges);
                nodes.push_back(std::move(next));
                const int added = static_cast<int>(nodes.size()) - 1;
                if (nodes.back().isWon) return WayTo(nodes, added);
                // The queue keeps the largest pair on top, hence the minus. Among equal costs the
                // newest node goes first.
                open.emplace(-cost, added);
            }
    }
    // Also reached when the queue runs dry before patience does.
    return std::nullopt;
}

}  // namespace solver

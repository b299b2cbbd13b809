/*
 * Measures how far the bot gets. With "live" as first argument it plays the real game and stops at
 * the first unfinished table; otherwise it simulates many games by the rules and prints averages
 * for each table. One Game object carries a player from table to table, and sums[i] collects what
 * all games did on table i + 1.
 */
#include <cstdio>
#include <cstdlib>
#include <string>
#include <vector>

#include "bot/Game.h"
#include "bot/LiveGame.h"
#include "bot/Strategy.h"
#include "engine/Random.h"
#include "engine/World.h"

namespace {

int PlayLive(int seed, int tables) {
    bot::LiveGame game(seed);
    for (int table = 1; table <= tables; ++table) {
        const bot::TableResult result = game.PlayTable();
        std::printf("table %d: %s, %d deals, %d merge presses, %d moves, coin %d\n", table,
                    result.isFinished ? "finished" : "stuck", result.deals, result.merges, result.moves,
                    result.reachedNumber);
        // Shows each table as soon as it is over, even when the output goes to a pipe.
        std::fflush(stdout);
        if (result.isFinished) continue;
        std::puts(game.Obstacle().c_str());
        return 1;
    }
    return 0;
}

}  // namespace

// Plays the first tables many times by the rules alone and tells how far a player gets: bot [GAMES] [TABLES] [BUCKET]
// [MOVES AHEAD]
// Plays the real game: bot live [SEED] [TABLES]
int main(int argumentCount, char** arguments) {
    // An argument that isn't given takes the default, but text that isn't a number becomes 0
    // through atoi.
    auto argument = [&](int position, int missing) {
        return argumentCount > position ? std::atoi(arguments[position]) : missing;
    };
    // In live mode the numbers start one position later: "live 7 3" plays three tables with seed
    // 7.
    if (argumentCount > 1 && arguments[1] == std::string("live")) return PlayLive(argument(2, 1), argument(3, 2));
    const int games = argument(1, 100);
    const int tables = argument(2, 6);
    bot::movesAhead = argument(4, bot::movesAhead);
    engine::World world;
    const bot::Content content(argument(3, 6));

    struct Sum {
        int played = 0, finished = 0, deals = 0, merges = 0, moves = 0, firstMerge = 0, slots = 0, bought = 0;
        std::map<int, int> stuckAt;
    };
    std::vector<Sum> sums(tables);
    for (int game = 0; game < games; ++game) {
        // Game n has the seed n + 1, so runs with other settings meet the same seeds and can be
        // compared.
        engine::Random::Seed(game + 1);
        bot::Game play(content);
        for (Sum& sum : sums) {
            const bot::TableResult result = play.PlayTable();
            ++sum.played;
            sum.finished += result.isFinished;
            // Counts the stuck games by the coin they had reached.
            if (!result.isFinished) ++sum.stuckAt[result.reachedNumber];
            sum.deals += result.deals;
            sum.merges += result.merges;
            sum.moves += result.moves;
            sum.firstMerge += result.movesToFirstMerge;
            sum.slots += result.openedSlots;
            sum.bought += result.boughtSlots;
            // A stuck player's game ends here, so later tables are played by fewer games.
            if (!result.isFinished) break;
        }
    }
    std::puts("table  played  finished  deals  merges  moves  to 1st merge  slots  bought  stuck at (coin: games)");
    for (int table = 0; table < tables; ++table) {
        const Sum& sum = sums[table];
        // Tables are played in order, so after one that nobody reached there are no more.
        if (sum.played == 0) break;
        // A double keeps the fractions: 1 finished of 4 played gives 25%. Averages are over the
        // games that reached the table.
        const double played = sum.played;
        std::printf("%5d %7d %8.0f%% %6.0f %7.0f %6.0f %13.1f %6.1f %7.1f ", table + 1, sum.played,
                    100 * sum.finished / played, sum.deals / played, sum.merges / played, sum.moves / played,
                    sum.firstMerge / played, sum.slots / played, sum.bought / played);
        for (auto [number, count] : sum.stuckAt) std::printf(" %d: %d", number, count);
        std::puts("");
    }
}

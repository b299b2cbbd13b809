/*
 * Plays a row of random games and fails for each one that traps its player, with the diary of its
 * last events in the message. The environment sets the first seed, the number of games and their
 * length; without it the run stays short.
 */
#include <gtest/gtest.h>

#include <cstdlib>

#include "endurance/EnduringGame.h"

namespace {

int Setting(const char* name, int missing) {
    const char* text = std::getenv(name);
    // Text that is no number counts as 0, not as missing.
    return text ? std::atoi(text) : missing;
}

// By hand: ENDURANCE_GAMES=200 ENDURANCE_FIRST=1 ENDURANCE_STEPS=600 build/.../unit_tests --gtest_filter='Endurance*'
TEST(Endurance, NoStateOfTheGameTrapsThePlayer) {
    const int first = Setting("ENDURANCE_FIRST", 1);
    const int games = Setting("ENDURANCE_GAMES", 4);
    const int steps = Setting("ENDURANCE_STEPS", 200);
    const bool isLongRun = std::getenv("ENDURANCE_GAMES") != nullptr;
    // The seed is the game's number, so ENDURANCE_FIRST=57 with ENDURANCE_GAMES=1 plays game 57
    // alone.
    for (int seed = first; seed < first + games; ++seed) {
        endurance::EnduringGame game(static_cast<unsigned>(seed));
        const std::string trap = game.Play(steps);
        if (isLongRun)
            std::printf("game %d: table %d, coin %d, %d restarts%s%s\n", seed, game.Table(), game.LastOpened(),
                        game.Restarts(), trap.empty() ? "" : ", TRAPPED: ", trap.c_str()),
                std::fflush(stdout);
        std::string diary;
        for (const std::string& entry : game.Diary()) diary += "\n  " + entry;
        EXPECT_EQ(trap, "") << "game " << seed << " ended like this:" << diary;
    }
}

}  // namespace

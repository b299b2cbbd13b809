#include <fcntl.h>
#include <gtest/gtest.h>
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>
#include <cstdlib>

#include "core/CoreScene.h"
#include "core/DataManager.h"
#include "core/SaveLoadController.h"
#include "engine/RecordJson.h"
#include "engine/Saving.h"

namespace game {
namespace {

/// Starts the program that players get, without a display, in the test's data folder.
pid_t StartGame(const std::string& output) {
    const std::string program = std::filesystem::read_symlink("/proc/self/exe").parent_path() / "game";
    const std::string home = DataFolder();
    pid_t game = fork();
    if (game != 0) return game;
    int file = open(output.c_str(), O_WRONLY | O_CREAT | O_TRUNC, 0644);
    dup2(file, STDOUT_FILENO);
    dup2(file, STDERR_FILENO);
    setenv("SDL_VIDEODRIVER", "offscreen", 1);
    setenv("SDL_AUDIODRIVER", "dummy", 1);
    // A game that hangs ends by this.
    alarm(120);
    execl(program.c_str(), program.c_str(), "--home", home.c_str(), "--size", "270x480", nullptr);
    _exit(127);
}

bool IsRunning(pid_t process) {
    siginfo_t end{};
    waitid(P_PID, static_cast<id_t>(process), &end, WEXITED | WNOHANG | WNOWAIT);
    return end.si_pid == 0;
}

/// Plays until the table is there, closes the window and gives what was saved.
GameData PlayShortly() {
    const std::filesystem::path events = DataFolder() / "analytics.log", output = DataFolder() / "output";
    std::filesystem::remove(events);
    pid_t game = StartGame(output);
    while (IsRunning(game) && ReadFile(events).value_or("").find("MissionStarted") == std::string::npos) usleep(20'000);
    // To the game this is the same as a closed window.
    kill(game, SIGTERM);
    int status = -1;
    waitpid(game, &status, 0);
    EXPECT_EQ(status, 0);
    EXPECT_EQ(ReadFile(output), "") << "players see errors only";
    return ReadGameData("GameData");
}

std::vector<SlotVirtual>& Slots(GameData& saved) { return saved.Player.GetCurrentLevelValuesVirtual()->Slots; }

TEST(Main, ThePlayersTableOutlivesAClosedWindow) {
    OwnDataFolder folder;
    GameData first = PlayShortly();
    // Every new player begins with the same coins, so one is changed.
    ++Slots(first).at(0).PlacedCoinIndexes.at(0);
    DataManager::Save(first, "GameData");
    Saving::Finish();
    GameData second = PlayShortly();
    EXPECT_EQ(engine::ToJson(Slots(second)), engine::ToJson(Slots(first)));
}

}  // namespace
}  // namespace game

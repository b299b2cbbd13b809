#include <csignal>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <iostream>
#include <memory>

#include "playtest/Player.h"
#include "playtest/Session.h"

namespace {

/// The process in which one run of the game lives. Each answer is the wall clock, a tab and the JSON text.
[[noreturn]] void RunGame(const std::string& home) {
    {
        playtest::Session session(home);
        std::string command;
        while (!session.HasEnded() && std::getline(std::cin, command)) {
            std::string answer = session.Run(command);
            std::cout << session.Clock() << '\t' << answer << std::endl;
        }
    }
    std::_Exit(0);
}

}  // namespace

/// Reads one command a line and answers each with one line of JSON. Without --home the game starts on an empty folder.
int main(int argc, char** argv) {
    std::signal(SIGPIPE, SIG_IGN);
    if (argc == 3 && std::strcmp(argv[1], "--game") == 0) RunGame(argv[2]);
    std::unique_ptr<playtest::Player> player;
    if (argc == 1)
        player = std::make_unique<playtest::Player>();
    else if (argc == 3 && std::strcmp(argv[1], "--home") == 0)
        player = std::make_unique<playtest::Player>(argv[2]);
    else
        return std::fprintf(stderr, "usage: %s [--home FOLDER]\n", argv[0]), 2;

    std::string command;
    while (std::getline(std::cin, command))
        if (!command.empty()) std::cout << player->Send(command).dump() << std::endl;
}

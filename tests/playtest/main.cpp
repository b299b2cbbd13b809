#include <csignal>
#include <cstdio>
#include <cstring>
#include <iostream>
#include <memory>

#include "playtest/Player.h"

/// Reads one command a line and answers each with one line of JSON. Without --home the game starts on an empty folder.
int main(int argc, char** argv) {
    std::signal(SIGPIPE, SIG_IGN);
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

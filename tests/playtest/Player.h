#pragma once

#include <map>
#include <nlohmann/json.hpp>
#include <string>

namespace playtest {

/// Plays the game without a window, far faster than real time. The game runs in a process of its own, so that killing it is
/// a real kill and every start a fresh one on the same data folder.
class Player {
public:
    /// Plays on an empty data folder that is removed at the end.
    Player();
    /// Plays on a given folder, which stays.
    explicit Player(std::string home);
    ~Player();
    Player(const Player&) = delete;

    /// Runs one command (README.md lists them) and gives its answer; `{"ok":false,"error":...}` when it fails.
    nlohmann::json Send(const std::string& command);
    /// How often that event was raised since the last question about events.
    int CountRaised(const std::string& event);

    const std::string& Home() const { return _home; }

private:
    void StartProcess();
    void EndProcess(int signal);
    std::string Exchange(const std::string& command);
    std::string HowItEnded();

    std::string _home;
    bool _removesHome = false;
    int _process = 0;
    int _commands = -1;
    int _answers = -1;
    std::string _unread;

    /// What is true outside the game, and so outlives its processes: clock, chance, services.
    std::map<std::string, std::string> _surroundings;
};

}  // namespace playtest

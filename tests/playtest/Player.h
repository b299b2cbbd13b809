#pragma once

#include <string>

#include <nlohmann/json.hpp>

namespace playtest {

/// Plays the game without a window, far faster than real time. Each instance runs it in processes of its own, so that
/// killing it is a real kill and every start a fresh one.
class Player {
public:
    /// Starts on an empty data folder that is removed at the end, or on a given one that stays.
    Player();
    explicit Player(std::string home);
    ~Player();
    Player(const Player&) = delete;

    /// Runs one command and gives the JSON answer; `{"ok":false,"error":...}` when it fails.
    nlohmann::json Send(const std::string& command);

    const std::string& Home() const { return _home; }

private:
    void StartProcess();
    void EndProcess(bool kill);

    std::string _home;
    bool _removesHome = false;
    int _process = 0;
    int _commands = -1;
    int _answers = -1;
    std::string _unread;
};

}  // namespace playtest

#pragma once

#include <functional>
#include <string>

#include "bot/Board.h"
#include "bot/Game.h"
#include "playtest/Player.h"

namespace bot {

/// The same player at the real game: looks at the table, taps slots and presses buttons.
class LiveGame {
public:
    explicit LiveGame(int seed);

    TableResult PlayTable();
    /// What stood in the way when a table wasn't finished.
    const std::string& Obstacle() const { return _obstacle; }
    playtest::Player& Player() { return _player; }
    /// Runs right after each action, while the table still moves.
    std::function<void()> onAction;

private:
    void Look();
    bool ClosePopup();
    void Tap(int slot);
    void Wait(float seconds);
    bool Press(const std::string& button);
    bool OpenLockedSlot();

    playtest::Player _player;
    nlohmann::json _state;
    Board _board;
    std::string _obstacle;
    bool _hasNewCheckpoint = true;
};

}  // namespace bot

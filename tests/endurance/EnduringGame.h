#pragma once

#include <optional>
#include <random>
#include <string>
#include <vector>

#include "bot/Board.h"
#include "playtest/Player.h"

namespace endurance {

/// One player's game, with everything that happens to a phone: pauses, kills and clock changes at random moments. The
/// player sorts coins with care, and presses whatever button a panel offers.
class EnduringGame {
public:
    explicit EnduringGame(unsigned seed);

    /// Plays that many steps. Returns what trapped the player, or nothing.
    std::string Play(int steps);

    /// The last things that happened, oldest first.
    const std::vector<std::string>& Diary() const { return _diary; }
    int Restarts() const { return _restarts; }
    int Table() const { return _state.value("table", 0); }
    int LastOpened() const { return _state.value("lastOpened", 0); }

private:
    using Json = nlohmann::json;

    Json Do(const std::string& command);
    void Look();
    int Chance(int limit) { return static_cast<int>(_chance() % static_cast<unsigned>(limit)); }
    void Disturb();
    void PlayStep();
    void PressAnything();
    /// Lays ten coins of the highest value at once, so that games get far, or fills all slots at random, so that they get
    /// stuck.
    void MeddleWithBoard(bool isLucky);
    void TryLastWays();
    bot::Board Board() const;
    bool Play(std::optional<bot::Move> move);
    /// Any move that the rules allow.
    std::optional<bot::Move> FindMove();

    playtest::Player _player;
    std::mt19937 _chance;
    Json _state;
    std::string _trap;
    std::vector<std::string> _diary;
    int _restarts = 0;
    int _movesSinceDeal = 0;
    int _hopelessSteps = 0;
    int _unchangedSteps = 0;
    bool _wasOfferedHelp = false;
};

}  // namespace endurance

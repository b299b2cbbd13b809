/*
 * Plays one random game by sending text commands to a player and reading JSON answers. Play
 * repeats a cycle: perhaps a disturbance, one step, some frames, then Look, which fetches the
 * state that the next step decides on. All commands pass through Do, which keeps the diary and
 * turns certain errors into a trap; a trap ends the game. Counters of steps without change or hope
 * catch the games that get stuck without an error.
 */
#include "endurance/EnduringGame.h"

#include <algorithm>

#include "bot/Strategy.h"
#include "engine/Names.h"

namespace endurance {

namespace {

constexpr std::size_t kDiaryLength = 40;
// After this many moves the player deals if possible, even when good moves remain.
constexpr int kMostMovesBetweenDeals = 12;
constexpr int kPatience = 150;

using Coins = std::vector<int>;

}  // namespace

// The seed picks the settings as well as the chances, and they are sent before the game starts.
// Seed 21 is odd and divisible by 3 and 7, so it gets the home page, no ads and no hearts; seed 10
// gets just the revive.
EnduringGame::EnduringGame(unsigned seed) : _chance(seed) {
    Do("seed " + std::to_string(seed));
    Do("tutorial done");
    if (seed % 2) Do("remote HomePageActiveKey true");
    if (seed % 5 == 0) Do("remote ReviveActive true");
    if (seed % 7 == 0) Do("remote HeartSystemActive false");
    if (seed % 3 == 0) Do("service ads none");
    _state = Do("start");
}

EnduringGame::Json EnduringGame::Do(const std::string& command) {
    _diary.push_back(command);
    if (_diary.size() > kDiaryLength) _diary.erase(_diary.begin());
    Json answer = _player.Send(command);
    const std::string error = answer.value("error", "");
    // Just these errors mean that the game is broken. Others, such as a refused press, are part of
    // random play and go back to the caller. The first trap is kept, since later ones may follow
    // from it.
    if (_trap.empty() && (error.starts_with("the game ") || error.starts_with("nothing takes taps"))) _trap = error;
    return answer;
}

void EnduringGame::Look() {
    Json before = std::exchange(_state, Do("state"));
    // Looking is no event of the game, so it leaves the diary to the commands that changed
    // something.
    _diary.pop_back();
    // Progress is measured by the slots alone. A change there clears all signs of being stuck,
    // including the memory of offered help.
    if (_state["slots"] == before["slots"]) {
        ++_unchangedSteps;
        return;
    }
    _unchangedSteps = 0;
    _hopelessSteps = 0;
    _wasOfferedHelp = false;
}

std::string EnduringGame::Play(int steps) {
    for (int step = 0; step < steps && _trap.empty(); ++step) {
        if (Chance(25) == 0) Disturb();
        PlayStep();
        Do("frames " + std::to_string(1 + Chance(60)));
        Look();
        if (_unchangedSteps > kPatience) _trap = "nothing changes any more";
    }
    // The diary closes with the buttons and the state at the moment of the trap.
    if (!_trap.empty()) _diary.push_back(Do("buttons").dump() + _state.dump());
    return _trap;
}

void EnduringGame::Disturb() {
    // One time in four the clock goes back, by up to 99999; otherwise it goes forward by up to
    // 19999.
    auto away = [this] { Do("advance " + std::to_string(Chance(4) == 0 ? -Chance(100000) : Chance(20000))); };
    switch (Chance(5)) {
        case 0:
            Do("pause");
            away();
            Do("resume");
            break;
        case 1:
            Do("focus off");
            away();
            Do("focus on");
            break;
        case 2: away(); break;
        // Covers two of the five cases, so ending and restarting the game is twice as likely as
        // each of the others.
        default:
            Do(Chance(2) ? "kill" : "quit");
            away();
            Do("start");
    }
}

void EnduringGame::PlayStep() {
    const Json popup = _state.value("popup", Json());
    // Noted before a press can close the panel, because TryLastWays later asks whether help was
    // offered.
    if (popup == "NoMoreMovesPanel") _wasOfferedHelp = true;
    if (!popup.is_null() || _state["gameState"] == "MAIN_MENU" || Chance(200) == 0) return PressAnything();
    if (Chance(25) == 0) MeddleWithBoard(Chance(3) > 0);
    const Json buttons = _state.value("buttons", Json::object());
    if (buttons.value("merge", false)) {
        Do("press MergeButton");
        return;
    }
    // Tries the bot's choice first. Without one, or after enough moves, the step goes on to a
    // deal, then to a random legal move, and last to TryLastWays.
    if (_movesSinceDeal < kMostMovesBetweenDeals && Play(bot::ChooseMove(Board()))) return;
    if (buttons.value("deal", false)) {
        _movesSinceDeal = 0;
        Do("press DealButton");
        Do("run 1");
        return;
    }
    if (Chance(20) == 0 || !Play(FindMove())) TryLastWays();
}

void EnduringGame::MeddleWithBoard(bool isLucky) {
    if (_state["gameState"] != "PLAYING") return;
    const int highest = LastOpened() - 1;
    // Holds an entry for each opened slot only, in their order on the table.
    std::vector<Coins> board;
    for (const Json& slot : _state["slots"]) {
        if (slot["type"] != "SlotOpened") continue;
        Coins& coins = board.emplace_back();
        // The command carries values without kinds, so a slot with special coins is sent as empty
        // rather than with its coins turned into plain ones.
        const bool isPlain = std::ranges::all_of(slot["kinds"], [](const Json& kind) { return kind == "InGameCoin"; });
        if (isLucky && isPlain) coins = slot["coins"].get<Coins>();
        while (!isLucky && coins.size() < bot::kPlaces) coins.push_back(std::max(0, highest - Chance(6)));
    }
    // One random slot gets a full stack of the highest value. In the unlucky case values lie up to
    // 5 below it, but not under 0: with 4 as the last opened coin they range from 0 to 3.
    if (isLucky) board[static_cast<std::size_t>(Chance(static_cast<int>(board.size())))] = Coins(bot::kPlaces, highest);
    Do("board " + Json(board).dump());
}

void EnduringGame::PressAnything() {
    const Json buttons = Do("buttons")["buttons"];
    _diary.pop_back();
    if (!buttons.is_array() || buttons.empty()) {
        Do("run 1");
        // Panels may take a while to appear, so the player waits through 20 empty answers and
        // gives up at the next.
        if (++_hopelessSteps > 20) _trap = "no button takes a tap";
        return;
    }
    _hopelessSteps = 0;
    std::string name = buttons[static_cast<std::size_t>(Chance(static_cast<int>(buttons.size())))];
    // Prefers play one time in three when it is offered, on top of its share in the random choice.
    if (Chance(3) == 0 && std::ranges::find(buttons, "PlayButton") != buttons.end()) name = "PlayButton";
    Do("press " + name);
    if (name == "RestartButton") ++_restarts;
    // Whoever has no heart left waits for one.
    if (name == "CloseButton" && _state.value("hearts", 1) == 0) {
        Do("focus off");
        Do("advance 1900");
        Do("focus on");
    }
}

void EnduringGame::TryLastWays() {
    _movesSinceDeal = 0;
    // Refers to the state from the last Look. Do returns new states without storing them, so this
    // stays the picture from before the taps below.
    const Json& slots = _state["slots"];
    for (std::size_t i = 0; i < slots.size(); ++i)
        if (slots[i]["type"] == "SlotLocked" || slots[i]["type"] == "SlotRentable") Do("tap slot " + std::to_string(i));
    const Json boosters = _state.value("boosters", Json::object());
    if (boosters.value("SHUFFLE", 0) > 0) Do("press ShuffleBoosterButton");
    Do("run 3");
    const bool isStill = Do("state")["slots"] == slots && Do("state")["popup"].is_null();
    // Something moved, a popup came, or a legal move remains, so the player is not stuck.
    if (!isStill || FindMove() || _state["gameState"] != "PLAYING") return;
    if (!_wasOfferedHelp && ++_hopelessSteps > 3) _trap = "a stuck board that nobody noticed";
    Do("press SettingsButton");
}

bot::Board EnduringGame::Board() const {
    bot::Board board;
    for (const Json& slot : _state.value("slots", Json::array())) {
        bot::Slot& copy = board.slots.emplace_back();
        // Closed slots stay in the list, so that an index here is also the number used in the tap
        // command.
        copy.isOpen = slot["type"] == "SlotOpened";
        for (std::size_t i = 0; i < slot["coins"].size() && copy.count < bot::kPlaces; ++i)
            copy.Push(
                {slot["coins"][i], 0, *engine::EnumFromName<game::CoinUsageType>(slot["kinds"][i].get<std::string>())});
    }
    return board;
}

bool EnduringGame::Play(std::optional<bot::Move> move) {
    if (!move) return false;
    // Counts even if the game refuses the taps, so a rejected move cannot be repeated without end
    // before a deal.
    ++_movesSinceDeal;
    Do("tap slot " + std::to_string(move->from));
    Do("frames " + std::to_string(1 + Chance(20)));
    Do("tap slot " + std::to_string(move->to));
    return true;
}

std::optional<bot::Move> EnduringGame::FindMove() {
    const bot::Board board = Board();
    std::vector<bot::Move> moves;
    const int count = static_cast<int>(board.slots.size());
    // Tries all pairs, also a slot with itself, and leaves the verdict to CanPlay.
    for (bot::Move move{0, 0}; move.from < count; ++move.from)
        for (move.to = 0; move.to < count; ++move.to)
            if (board.CanPlay(move)) moves.push_back(move);
    if (moves.empty()) return std::nullopt;
    return moves[static_cast<std::size_t>(Chance(static_cast<int>(moves.size())))];
}

}  // namespace endurance

/*
 * Drives the running game through text commands and reads its JSON answers. PlayTable repeats one
 * cycle: Look copies the game's state and its saved record into _state and _board, then a popup or
 * a locked slot is dealt with, then a merge, a move from ChooseMove or a deal is tried, in that
 * order. After each action Wait lets the game's time go on, and the next step looks again because
 * the old picture is out of date.
 */
#include "bot/LiveGame.h"

#include <algorithm>

#include "bot/Strategy.h"
#include "engine/Names.h"

namespace bot {

namespace {
// Popups and opened slots use up steps but leave the idle count alone, so this limit is what ends
// a popup that keeps coming back.
constexpr int kMostStepsOfTable = 5000;
// Looks in a row at which nothing could be done.
constexpr int kPatience = 20;
}  // namespace

LiveGame::LiveGame(int seed) {
    _player.Send("seed " + std::to_string(seed));
    _player.Send("tutorial done");
    _state = _player.Send("start");
}

void LiveGame::Wait(float seconds) {
    // The callback comes before the time passes, also in the waits where nothing was tapped or
    // pressed.
    if (onAction) onAction();
    _player.Send("run " + std::to_string(seconds));
}

bool LiveGame::Press(const std::string& button) { return _player.Send("press " + button).value("taken", false); }

void LiveGame::Tap(int slot) { _player.Send("tap slot " + std::to_string(slot)); }

void LiveGame::Look() {
    _state = _player.Send("state");
    const auto records = _player.Send("record")["record"]["Slots"];
    _board.slots.clear();
    for (const auto& shown : _state["slots"]) {
        Slot& slot = _board.slots.emplace_back();
        // The record is matched by position: the slot just added has index size - 1. Each wood
        // entry takes its places off, so entries of 2 and 3 cost the slot five.
        for (const auto& wood : records.at(_board.slots.size() - 1)["SlotWoodList"])
            slot.places = static_cast<int8_t>(slot.places - wood["WoodPlacesCount"].get<int>());
        slot.isOpen = shown["type"] == "SlotOpened";
        // A slot that isn't open stays without coins here, whatever the state shows for it.
        for (std::size_t i = 0; slot.isOpen && i < shown["coins"].size(); ++i) {
            auto kind = *engine::EnumFromName<game::CoinUsageType>(shown["kinds"][i].get<std::string>());
            slot.Push({shown["coins"][i].get<int16_t>(), 0, kind});
        }
    }
}

bool LiveGame::ClosePopup() {
    if (_state["popup"].is_null()) return false;
    _hasNewCheckpoint = _hasNewCheckpoint || _state["popup"] == "CheckPointPanel";
    const auto buttons = _player.Send("buttons")["buttons"].get<std::vector<std::string>>();
    const auto isWayOut = [](const std::string& button) {
        return button.starts_with("Claim") || button.starts_with("Continue") || button.starts_with("Close") ||
               button.starts_with("NoThanks");
    };
    // What has no other way out explains something.
    auto button = std::ranges::find_if(buttons, isWayOut);
    // Without a known way out the first button is taken; with no buttons time just passes, and the
    // caller still looks again.
    if (button == buttons.end()) button = buttons.begin();
    if (button != buttons.end()) Press(*button);
    Wait(1);
    return true;
}

bool LiveGame::OpenLockedSlot() {
    if (!_hasNewCheckpoint) return false;
    // The flag is cleared before the tap and set again if the slot opened. So one checkpoint goes
    // on opening slots, one per step, until a tap fails.
    _hasNewCheckpoint = false;
    for (std::size_t i = 0; i < _state["slots"].size(); ++i) {
        if (_state["slots"][i]["type"] != "SlotLocked") continue;
        Tap(static_cast<int>(i));
        Wait(0.5f);
        // Asks for a fresh state, since _state is from before the tap.
        _hasNewCheckpoint = _player.Send("state")["slots"][i]["type"] == "SlotOpened";
        return _hasNewCheckpoint;
    }
    return false;
}

TableResult LiveGame::PlayTable() {
    TableResult result;
    Look();
    const int table = _state["table"];
    int idleLooks = 0;
    int movesSinceDeal = 0;
    for (int step = 0; step < kMostStepsOfTable && idleLooks < kPatience; ++step) {
        Look();
        result.reachedNumber = _state["lastOpened"];
        if (_state["table"] != table) {
            // A changed table number means the table was won. The wait that follows ends when play
            // resumes, or after 20 looks.
            result.isFinished = true;
            // The celebration, the next table and the reward.
            for (int i = 0; i < kPatience && _state["gameState"] != "PLAYING"; ++i, Look()) Wait(1);
            return result;
        }
        if (ClosePopup() || OpenLockedSlot()) continue;
        // A press that isn't taken falls through to a move or a deal.
        if (_state["buttons"].value("merge", false) && Press("MergeButton")) {
            ++result.merges;
            Wait(2);
            movesSinceDeal = 0;
        } else if (auto move = movesSinceDeal < kMostMovesBetweenDeals ? ChooseMove(_board) : std::nullopt) {
            Tap(move->from);
            Wait(0.1f);
            Tap(move->to);
            Wait(1);
            ++result.moves;
            ++movesSinceDeal;
        } else if (_state["buttons"].value("deal", false) && Press("DealButton")) {
            ++result.deals;
            movesSinceDeal = 0;
            Wait(2);
        } else {
            // Twenty such looks in a row, about ten seconds of game time, count as stuck.
            ++idleLooks;
            Wait(0.5f);
            continue;
        }
        idleLooks = 0;
    }
    _obstacle = _state.dump();
    return result;
}

}  // namespace bot

#pragma once

#include <nlohmann/json.hpp>
#include <optional>
#include <string>
#include <vector>

#include "engine/Pose.h"

namespace engine {
class Button;
}

/// What a player sees of the running game, and where he can touch it. Points are pixels from the lower left corner.
namespace playtest::view {

nlohmann::json State();
/// Over all languages: the labels, hidden ones included, whose words leave their place (`misfits`), and those that stay English
/// in Chinese (`untranslated`).
nlohmann::json Texts();
/// Whether the home page, a built table or a panel takes taps.
bool TakesTaps(bool isTableBuilt);

/// None when there is no such slot on the table.
std::optional<engine::vec2> SlotPoint(int index);
/// Whether a piece of the user interface would take a tap there.
bool IsCovered(engine::vec2 point);
/// All buttons that would take a tap now.
std::vector<engine::Button*> PressableButtons();
/// The button of that name, one that takes taps before others; null when none is showing.
engine::Button* FindButton(const std::string& name);
/// Whether a tap on the button's middle reaches it.
bool IsReachable(const engine::Button& button);

/// Puts coins into the opened slots, in index order and from bottom to top, as a loaded game has them. A plain coin is its
/// value; a special one is `[value, "IcedCoin", "group"]`, with the moves or merges left of its group as a fourth item. Wait
/// until it has ended.
void SetBoard(const nlohmann::json& slots);
bool IsSettingBoard();

}  // namespace playtest::view

#pragma once

#include <string>

namespace game {

// What goes wrong on a player's device, as the developers want to hear of it.

/// A player who had a saved game may have lost it.
void ReportUnreadableSave(const std::string& fileName);
void ReportVeryLowDevice();

}  // namespace game

#pragma once

#include <string_view>

namespace game {

/// Log lines in colour, for developers: builds for players write none once the game scene runs.
struct CustomLogger {
    enum Color { Red, Green, Blue, Yellow };

    /// The level manager of a build for players sets it.
    inline static bool IsSilent = false;

    static void Log(std::string_view message, Color color);
};

}  // namespace game

#pragma once

#include <string_view>

namespace game {

/// Log lines that only development builds write.
struct LogManager {
    static void DebugLog(std::string_view text);
};

}  // namespace game

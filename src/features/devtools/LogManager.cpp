/*
 * Writes a line only if a LevelManager exists and its build type is DEVELOPMENT; otherwise the
 * line is dropped.
 */
#include "features/devtools/LogManager.h"

#include "table/flow/LevelManager.h"

namespace game {

void LogManager::DebugLog(std::string_view text) {
    auto* level = LevelManager::Instance();
    if (level && level->BuildType == LevelManager::DEVELOPMENT) Log(LogKind::Info, text);
}

}  // namespace game

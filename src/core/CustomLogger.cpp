#include "core/CustomLogger.h"

#include "table/flow/LevelManager.h"

namespace game {

void CustomLogger::Log(std::string_view message, Color color) {
    auto* level = LevelManager::Instance();
    if (level && level->BuildType != LevelManager::DEVELOPMENT) return;
    std::string name(EnumName(color));
    engine::Log(LogKind::Info, "<color=" + name + ">" + std::string(message) + "</color>");
}

}  // namespace game

/*
 * Wraps a message in a colour tag named after the enum value and logs it, unless silenced.
 */
#include "core/CustomLogger.h"

#include "core/Engine.h"

namespace game {

void CustomLogger::Log(std::string_view message, Color color) {
    if (IsSilent) return;
    std::string name(EnumName(color));
    engine::Log(LogKind::Info, "<color=" + name + ">" + std::string(message) + "</color>");
}

}  // namespace game

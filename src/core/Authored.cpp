/*
 * Reads a file below the assets folder as text and throws with its name if that yields nothing.
 */
#include "core/Authored.h"

#include "engine/AssetPaths.h"
#include "engine/Files.h"

namespace game {

std::string AuthoredText(const std::string& file) {
    auto text = engine::ReadFile(std::string(ASSETS_DIR) + "/" + file);
    if (!text) throw std::runtime_error("missing assets/" + file);
    return std::move(*text);
}

}  // namespace game

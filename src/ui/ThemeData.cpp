/*
 * Loads the interface colours from themes.json on first use and keeps them for the rest of the
 * run. A theme has four colours, of which the shadow brings its own alpha.
 */
#include "ui/ThemeData.h"

#include <fstream>
#include <string>

#include <nlohmann/json.hpp>

#include "engine/ui/Graphic.h"

namespace game {

namespace {

engine::vec4 ReadColor(const nlohmann::json& hex, float alpha = 1) {
    // The text is read in base 16, so "FF8000" gives 0xFF8000.
    return engine::Rgb(static_cast<unsigned>(std::stoul(hex.get<std::string>(), nullptr, 16)), alpha);
}

ThemeData Read() {
    std::ifstream file(std::string(ASSETS_DIR) + "/ui/themes.json");
    nlohmann::json json = nlohmann::json::parse(file);
    ThemeData data;
    for (const auto& theme : json["themes"])
        data.themes.push_back({ReadColor(theme["top"]), ReadColor(theme["middle"]), ReadColor(theme["bottom"]),
                               ReadColor(theme["shadow"], theme["shadowAlpha"])});
    for (const auto& color : json["backgrounds"]) data.backgrounds.push_back(ReadColor(color));
    return data;
}

}  // namespace

const ThemeData& ReadThemeData() {
    // If parsing throws, for example because the file is missing, the static stays unset and the
    // next call tries again.
    static const ThemeData data = Read();
    return data;
}

}  // namespace game

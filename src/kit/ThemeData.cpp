/*
 * Reads the themes and table tops from JSON on the first call and hands out the same copy from
 * then on.
 */
#include "kit/ThemeData.h"

#include <string>

#include "core/Authored.h"
#include "engine/ui/Graphic.h"

namespace game {

namespace {

engine::vec4 ReadColor(const engine::Json& hex, float alpha = 1) {
    // Base 16: "FF8000" becomes 0xFF8000. Text that doesn't begin with a hex number throws.
    return engine::Rgb(static_cast<unsigned>(std::stoul(hex.get<std::string>(), nullptr, 16)), alpha);
}

ThemeData Read() {
    const engine::Json json = engine::Json::parse(AuthoredText("ui/themes.json"));
    ThemeData data;
    // The three backgrounds lose their alpha, as Theme keeps them as vec3.
    for (const auto& theme : json["themes"])
        data.themes.push_back({ReadColor(theme["top"]), ReadColor(theme["middle"]), ReadColor(theme["bottom"]),
                               ReadColor(theme["shadow"], theme["shadowAlpha"])});
    for (const auto& color : json["backgrounds"]) data.backgrounds.push_back(ReadColor(color));
    return data;
}

}  // namespace

const ThemeData& ReadThemeData() {
    static const ThemeData data = Read();
    return data;
}

}  // namespace game

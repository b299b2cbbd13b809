/*
 * Parses `board.json` on first use and keeps the layout for the rest of the run; colours are
 * looked up in it by name.
 */
#include "board/BoardLayout.h"

#include "engine/Files.h"
#include "engine/RecordJson.h"

namespace game {

const BoardLayout& BoardLayout::Get() {
    static const BoardLayout layout = [] {
        std::string path = std::string(ASSETS_DIR) + "/board.json";
        auto text = engine::ReadFile(path);
        if (!text) throw std::runtime_error("missing " + path);
        return engine::FromJson<BoardLayout>(engine::Json::parse(*text));
    }();
    return layout;
}

vec4 BoardColor(const std::string& name) {
    // Skips the leading character and reads the rest as hexadecimal: "#FF8000" gives 255, 128, 0.
    // An unknown name throws.
    unsigned rgb = std::stoul(BoardLayout::Get().Colors.at(name).substr(1), nullptr, 16);
    return vec4(rgb >> 16 & 255, rgb >> 8 & 255, rgb & 255, 255) / 255.0f;
}

}  // namespace game

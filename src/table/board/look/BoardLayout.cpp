/*
 * Reads the board's layout once, on first use, and turns its named colours into vectors.
 */
#include "table/board/look/BoardLayout.h"

#include "core/Authored.h"

namespace game {

const BoardLayout& BoardLayout::Get() {
    static const auto layout = ReadAuthored<BoardLayout>("board.json");
    return layout;
}

vec4 BoardColor(const std::string& name) {
    // Skips the first character and reads the rest as hex: "#FF8000" gives 255, 128, 0, so about
    // (1, 0.5, 0, 1). An unknown name throws.
    unsigned rgb = std::stoul(BoardLayout::Get().Colors.at(name).substr(1), nullptr, 16);
    return vec4(rgb >> 16 & 255, rgb >> 8 & 255, rgb & 255, 255) / 255.0f;
}

}  // namespace game

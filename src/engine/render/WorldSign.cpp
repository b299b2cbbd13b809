/*
 * Paints a sign's text or icon centred on the object's origin, with the text shrunk as a whole
 * when its widest line is too long.
 */
#include "engine/render/WorldSign.h"

#include <algorithm>

#include "engine/Wording.h"
#include "engine/ui/Label.h"

namespace engine {

void WorldText::Paint(Painter& painter) {
    const std::vector<TextLine> lines = ReadTags(Wording::Of(Text));
    std::vector<std::string> words;
    float width = 0;
    for (const TextLine& line : lines) {
        for (std::string& text = words.emplace_back(); const TextRun& run : line.runs) text += run.text;
        width = std::max(width, TextMeter::Width(words.back(), Style.size, Style.weight));
    }
    TextStyle style = Style;
    // Never enlarges: with MaxWidth 2, a width of 4 gives half the size, and a width of 1 leaves
    // it.
    style.size *= std::min(1.0f, MaxWidth / std::max(width, 0.001f));
    const float lineHeight = TextMeter::LineHeight(style.size);
    // Base line of the top line: three lines start one line height up, less half a capital's
    // height.
    float y = lineHeight * (static_cast<float>(lines.size()) - 1) / 2 - TextMeter::CapHeight(style.size) / 2;
    for (const std::string& line : words) {
        painter.Text({-TextMeter::Width(line, style.size, style.weight) / 2, y}, line, style);
        y -= lineHeight;
    }
}

void WorldIcon::Paint(Painter& painter) { painter.Icon(Name, {vec2(-Size / 2), vec2(Size / 2)}, Tint); }

}  // namespace engine

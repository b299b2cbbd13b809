#include "engine/render/WorldSign.h"

namespace engine {

void WorldText::Paint(Painter& painter) {
    std::vector<std::string> lines;
    std::size_t start = 0;
    for (std::size_t end; (end = Text.find('\n', start)) != std::string::npos; start = end + 1)
        lines.push_back(Text.substr(start, end - start));
    lines.push_back(Text.substr(start));
    const float lineHeight = TextMeter::LineHeight(Style.size);
    float y = lineHeight * (static_cast<float>(lines.size()) - 1) / 2 - TextMeter::CapHeight(Style.size) / 2;
    for (const std::string& line : lines) {
        painter.Text({-TextMeter::Width(line, Style.size, Style.weight) / 2, y}, line, Style);
        y -= lineHeight;
    }
}

void WorldIcon::Paint(Painter& painter) { painter.Icon(Name, {vec2(-Size / 2), vec2(Size / 2)}, Tint); }

}  // namespace engine

/*
 * Measures text by adding up the advances of its signs, and breaks it into lines with the same
 * measure. Nothing is kept between calls.
 */
#include "engine/render/TextMeter.h"

#include "engine/render/Fonts.h"

namespace engine {

namespace {

// The font's own line is much taller than its letters; these are what looks right in a label.
constexpr float kLineHeight = 1.2f;
constexpr float kCapHeight = 0.62f;

// Chinese, Japanese and Korean signs may stand on any side of a line's end, closing marks only before it.
bool IsWide(uint32_t sign) { return sign >= 0x2E80 && sign < 0xFFA0; }
bool ClosesPhrase(uint32_t sign) {
    return sign == 0x3001 || sign == 0x3002 || sign == 0xFF01 || sign == 0xFF0C || sign == 0xFF1F || sign == 0xFF09 ||
           sign == 0x300D || sign == 0x300F || sign == 0xFF1A || sign == 0xFF1B;
}

}  // namespace

float TextMeter::Width(std::string_view text, float size, FontWeight weight) {
    float width = 0;
    for (std::size_t at = 0; at < text.size();) {
        const uint32_t sign = Fonts::NextSign(text, at);
        std::size_t ahead = at;
        // `ahead` is a copy, so looking at the next sign doesn't move `at`; the last sign gets 0
        // as its neighbour.
        width += Fonts::Advance(sign, ahead < text.size() ? Fonts::NextSign(text, ahead) : 0, weight);
    }
    return width * size;
}

float TextMeter::LineHeight(float size) { return size * kLineHeight; }
float TextMeter::CapHeight(float size) { return size * kCapHeight; }

std::vector<std::string> TextMeter::Wrap(std::string_view text, float size, FontWeight weight, float width) {
    std::vector<std::string> lines;
    std::size_t start = 0, lastBreak = 0;
    // The current line ends at `end` and the next starts at `next`. Only after a line feed is
    // `next` equal to `end` + 1, and then leading spaces are kept.
    const auto endLine = [&](std::size_t end, std::size_t next) {
        std::string_view line = text.substr(start, end - start);
        while (line.ends_with(' ')) line.remove_suffix(1);
        lines.emplace_back(line);
        start = lastBreak = next;
        while (start < text.size() && text[start] == ' ' && next != end + 1) ++start;
    };
    uint32_t before = 0;
    for (std::size_t at = 0; at < text.size();) {
        const std::size_t signStart = at;
        const uint32_t sign = Fonts::NextSign(text, at);
        if (sign == '\n') {
            endLine(signStart, at);
            before = 0;
            continue;
        }
        if (signStart > start && (before == ' ' || ((IsWide(sign) || IsWide(before)) && !ClosesPhrase(sign))))
            lastBreak = signStart;
        before = sign;
        // Spaces may hang over the edge, as endLine cuts them off.
        if (sign == ' ' || Width(text.substr(start, at - start), size, weight) <= width) continue;
        // Without a break in the line, a long word is cut before this sign. A single sign wider
        // than the width matches neither case and stays on its line.
        if (lastBreak > start)
            endLine(lastBreak, lastBreak);
        else if (signStart > start)
            endLine(signStart, signStart);
    }
    // Runs for empty text too, which gives one empty line.
    endLine(text.size(), text.size());
    return lines;
}

}  // namespace engine

/*
 * Turns tagged text into coloured runs on lines, finds a letter size at which they fit the
 * rectangle, and paints them. ReadTags splits the text into paragraphs, ArrangeAt wraps and
 * measures them at one size, and Arrange repeats that with smaller sizes until they fit. The
 * result stays in the label and serves both Fits and Paint until the box, the wording or a setting
 * that affects the layout changes.
 */
#include "engine/ui/Label.h"

#include <algorithm>
#include <array>
#include <cstdlib>

#include "engine/Wording.h"

namespace engine {

namespace {

std::optional<vec4> ColorNamed(std::string_view name) {
    // Only the six digits after the # count; whatever follows them is ignored.
    if (name.size() >= 7 && name[0] == '#') {
        unsigned long value = std::strtoul(std::string(name.substr(1, 6)).c_str(), nullptr, 16);
        return Rgb(static_cast<unsigned>(value));
    }
    static constexpr std::array<std::pair<std::string_view, unsigned>, 7> kNames{{
        {"green", 0x5CE68A},
        {"yellow", 0xFFD84D},
        {"red", 0xFF6B6B},
        {"blue", 0x5DB2FF},
        {"white", 0xFFFFFF},
        {"black", 0x000000},
        {"orange", 0xFFA928},
    }};
    for (auto [known, value] : kNames)
        if (name == known) return Rgb(value);
    return std::nullopt;
}

std::optional<Align> AlignNamed(std::string_view name) {
    if (name == "left") return Align::Left;
    if (name == "center") return Align::Center;
    if (name == "right") return Align::Right;
    return std::nullopt;
}

// Collects lines while the tags are read. Colours nest as a stack, so a closing tag brings back
// the one around it; alignment has no stack, and its closing tag returns to the label's own.
struct TagReader {
    std::vector<TextLine> lines{1};
    std::vector<vec4> colors;
    std::optional<Align> align;

    void Add(std::string_view text) {
        if (text.empty()) return;
        std::optional<vec4> color;
        if (!colors.empty()) color = colors.back();
        auto& runs = lines.back().runs;
        // Neighbours of the same colour share one run, so text around a tag that changed nothing
        // is not split.
        if (runs.empty() || runs.back().color != color) runs.push_back({"", color});
        runs.back().text += text;
        // The last text added to a line decides how the whole line is aligned.
        lines.back().align = align;
    }

    // Takes a tag without its brackets; false when it is none that is known.
    bool Take(std::string_view tag) {
        if (tag == "/color") {
            if (!colors.empty()) colors.pop_back();
            return true;
        }
        if (tag == "/align") {
            align.reset();
            return true;
        }
        if (tag.starts_with("color=")) {
            auto color = ColorNamed(tag.substr(6));
            if (color) colors.push_back(*color);
            return color.has_value();
        }
        if (tag.starts_with("align=")) {
            auto wanted = AlignNamed(tag.substr(6));
            if (wanted) align = wanted;
            return wanted.has_value();
        }
        return false;
    }
};

std::string Plain(const TextLine& line) {
    std::string text;
    for (const TextRun& run : line.runs) text += run.text;
    return text;
}

// Takes as few lines as fit, and as little width for them: so no word is left over for the last line.
std::vector<std::string> WrapEvenly(const std::string& text, float size, FontWeight weight, float width) {
    std::vector<std::string> widest = TextMeter::Wrap(text, size, weight, width);
    if (widest.size() < 2) return widest;
    // If the full width of 500 gives three lines, widths of 300, 350, 400 and 450 are tried in
    // turn, and the first that also gives three wins.
    for (float share : {0.6f, 0.7f, 0.8f, 0.9f})
        if (auto lines = TextMeter::Wrap(text, size, weight, width * share); lines.size() == widest.size())
            return lines;
    return widest;
}

// Cuts a paragraph's runs into the given lines, whose breaks swallowed the spaces there.
void Cut(const TextLine& paragraph, const std::vector<std::string>& texts, std::vector<TextLine>& lines) {
    std::string all = Plain(paragraph);
    std::size_t from = 0;
    for (const std::string& text : texts) {
        // Searching from the end of the previous line skips the spaces lost at the break and keeps
        // repeated words from matching too early.
        std::size_t found = all.find(text, from);
        if (found == std::string::npos) found = from;
        from = found + text.size();
        TextLine line{{}, paragraph.align, 0};
        std::size_t start = 0;
        for (const TextRun& run : paragraph.runs) {
            // The overlap of line and run, both counted in bytes of the whole paragraph. With the
            // runs "red " and "apple pie" and the lines "red apple" and "pie", the first line
            // covers 0 to 9 and takes "red " and "apple"; the second covers 10 to 13 and takes
            // "pie" from the second run.
            std::size_t first = std::max(found, start), last = std::min(from, start + run.text.size());
            if (first < last) line.runs.push_back({run.text.substr(first - start, last - first), run.color});
            start += run.text.size();
        }
        lines.push_back(std::move(line));
    }
}

}  // namespace

std::vector<TextLine> ReadTags(const std::string& text) {
    TagReader reader;
    std::size_t from = 0;
    for (std::size_t i = 0; i < text.size(); ++i) {
        if (text[i] == '\n') {
            reader.Add(std::string_view(text).substr(from, i - from));
            reader.lines.push_back({{}, reader.align, 0});
            from = i + 1;
        } else if (text[i] == '<') {
            std::size_t end = text.find('>', i);
            if (end == std::string::npos) break;
            // Text before the tag is added first, so it still gets the old colour and alignment.
            reader.Add(std::string_view(text).substr(from, i - from));
            // An unknown tag stays as text: in "a<b>c" reading goes on from the bracket, and
            // "<b>c" later joins the same run. A known one is jumped over whole.
            from = reader.Take(std::string_view(text).substr(i + 1, end - i - 1)) ? end + 1 : i;
            if (from > i) i = end;
        }
    }
    reader.Add(std::string_view(text).substr(from));
    return std::move(reader.lines);
}

void Label::SetText(const std::string& text) {
    if (text == _text) return;
    _text = text;
    // No box has a negative size, as callers raise it to at least 1, so this forces a new
    // arrangement before the next use.
    _arrangedFor = vec2(-1);
}

std::string Label::Shown() const { return _isVerbatim ? _text : Wording::Of(_text); }

void Label::SetStyle(const TextStyle& style) {
    _style = style;
    _arrangedFor = vec2(-1);
}

void Label::SetWrapping(bool wraps) {
    _wraps = wraps;
    _arrangedFor = vec2(-1);
}

void Label::SetSmallestSize(float size) {
    _smallest = size;
    _arrangedFor = vec2(-1);
}

float Label::PreferredWidth() const {
    float width = 0;
    for (const TextLine& line : ReadTags(Shown()))
        width = std::max(width, TextMeter::Width(Plain(line), _style.size, _style.weight));
    return width;
}

// Returns the share by which the text is too large for the box, 1 when it just fits.
float Label::ArrangeAt(float size, vec2 box) {
    _lines.clear();
    for (TextLine& paragraph : ReadTags(Shown())) {
        if (_wraps)
            Cut(paragraph, WrapEvenly(Plain(paragraph), size, _style.weight, box.x), _lines);
        else
            _lines.push_back(std::move(paragraph));
    }
    float width = 1;
    // Each width is kept in its line as well, since Paint needs it for alignment and underline.
    for (TextLine& line : _lines)
        width = std::max(width, line.width = TextMeter::Width(Plain(line), size, _style.weight));
    _arrangedSize = size;
    // Three lines take two line steps and the height of one capital; what hangs below the last
    // baseline is not counted.
    float height = TextMeter::LineHeight(size) * static_cast<float>(_lines.size() - 1) + TextMeter::CapHeight(size);
    return std::max(width / box.x, height / box.y);
}

void Label::Arrange(vec2 box) {
    // The wording's version is compared too, because the same text may then read differently.
    if (box == _arrangedFor && _arrangedVersion == Wording::Version()) return;
    _arrangedFor = box;
    _arrangedVersion = Wording::Version();
    float smallest = _smallest < 0 ? _style.size / 2 : _smallest;
    float size = _style.size;
    _excess = ArrangeAt(size, box);
    // The small tolerance keeps rounding from causing another round. At the smallest size the loop
    // ends even if the text is still too large.
    while (_excess > 1.001f && size > smallest) {
        // Wrapped text needs less shrinking than its excess says, as fewer lines are left.
        size = std::max(smallest, _wraps ? size * 0.94f : size / _excess);
        _excess = ArrangeAt(size, box);
    }
}

bool Label::Fits() {
    // The same box as in Paint, so that both share one arrangement.
    Arrange(glm::max(Box().Size(), vec2(1)));
    return Shown().empty() || _excess < 1.05f;
}

void Label::Paint(Painter& painter) {
    if (_text.empty()) return;
    Area area = Box();
    Arrange(glm::max(area.Size(), vec2(1)));
    // A copy takes the shrunken size and the faded colours; in the label's own style they would
    // add up from frame to frame.
    TextStyle style = _style;
    style.size = _arrangedSize;
    style.outlineColor.a *= Color().a;
    style.shadowColor.a *= Color().a;
    float step = TextMeter::LineHeight(style.size);
    // Centres the block from the top of the first line's capitals to the last baseline. Three
    // lines with a step of 50 and capitals of 30 have baselines at 35, -15 and -65 from the
    // centre, so the block reaches from 65 to -65.
    vec2 base{
        0, area.Center().y + step * static_cast<float>(_lines.size() - 1) / 2 - TextMeter::CapHeight(style.size) / 2};
    for (const TextLine& line : _lines) {
        Align align = line.align.value_or(_align);
        base.x = align == Align::Left    ? area.min.x
                 : align == Align::Right ? area.max.x - line.width
                                         : area.Center().x - line.width / 2;
        float start = base.x;
        for (const TextRun& run : line.runs) {
            // A tag's colour replaces the graphic's, but still fades with its opacity.
            style.color = run.color ? *run.color * vec4(1, 1, 1, Color().a) : Color();
            painter.Text(base, run.text, style);
            base.x += TextMeter::Width(run.text, style.size, style.weight);
        }
        if (_isUnderlined) {
            float thickness = style.size * 0.07f, below = base.y - style.size * 0.16f;
            painter.Box({{start, below - thickness}, {start + line.width, below}}, {.top = Color(), .bottom = Color()});
        }
        base.y -= step;
    }
}

}  // namespace engine

#pragma once

#include <optional>
#include <string>
#include <vector>

#include "engine/ui/Graphic.h"

namespace engine {

enum class Align { Left, Center, Right };

/// A run of letters of one colour, as the tags of a text divide it.
struct TextRun {
    std::string text;
    std::optional<vec4> color;
};
/// A line (or paragraph, before wrapping) of a text.
struct TextLine {
    std::vector<TextRun> runs;
    std::optional<Align> align;
};
/// Reads `<color=green>`, `<color=#FFFF00>` and `<align=center>` with their closing tags; others are shown as they stand.
std::vector<TextLine> ReadTags(const std::string& text);

/// Text within its rectangle. It takes no touches unless told to.
class Label : public Graphic {
public:
    explicit Label(std::string text = {}, float size = 40) : Graphic(false), _text(std::move(text)), _size(size) {}

    void SetText(const std::string& text);
    const std::string& Text() const { return _text; }
    /// Height of the letters' line in canvas units.
    void SetFontSize(float size);
    float FontSize() const { return _size; }
    void SetBold(bool bold);
    void SetAlign(Align align) { _align = align; }
    void SetOutline(vec4 color, float width) { _outlineColor = color, _outline = width; }
    /// A hard shadow straight below the letters, as on big buttons.
    void SetDrop(vec4 color, float distance) { _dropColor = color, _drop = distance; }
    void SetUnderlined(bool underlined) { _isUnderlined = underlined; }
    /// Breaks lines at the rectangle's width.
    void SetWrapping(bool wraps);
    /// Makes the letters smaller until the text fits its rectangle, down to that size.
    void SetAutoSize(float smallest);

    /// The width that the text takes on one line at its full size.
    float PreferredWidth() const;

    void Paint(Painter& painter, float alpha) override;

private:
    struct Layout {
        std::vector<TextLine> lines;
        std::vector<float> widths;
        float size = 0;
        vec2 box{-1};
    };
    void Arrange(vec2 box);

    std::string _text;
    float _size;
    float _smallest = 0;
    Align _align = Align::Center;
    bool _isBold = true;
    bool _isUnderlined = false;
    bool _wraps = false;
    vec4 _outlineColor{0}, _dropColor{0};
    float _outline = 0, _drop = 0;
    Layout _layout;
};

}   // namespace engine

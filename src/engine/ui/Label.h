#pragma once

#include <optional>
#include <string>
#include <vector>

#include "engine/render/Painter.h"
#include "engine/ui/Graphic.h"

namespace engine {

enum class Align { Left, Center, Right };

/// A run of letters of one colour, as the tags of a text divide it.
struct TextRun {
    std::string text;
    std::optional<vec4> color;
};
struct TextLine {
    std::vector<TextRun> runs;
    std::optional<Align> align;
    float width = 0;
};
/// Reads `<color=green>`, `<color=#FFFF00>` and `<align=center>` with their closing tags; anything else shows as it
/// stands.
std::vector<TextLine> ReadTags(const std::string& text);

/// Text in the middle of its rectangle's height, in the player's language. It takes no touches unless told to.
class Label : public Graphic {
public:
    explicit Label(std::string text = {}, float size = 40, Align align = Align::Center)
        : Graphic(false), _text(std::move(text)), _align(align) {
        _style.size = size;
    }

    void SetText(const std::string& text);
    const std::string& Text() const { return _text; }
    /// For what a player typed: it reads as it stands in every language.
    void SetVerbatim() { _isVerbatim = true; }
    /// Size, weight, outline and shadow of the letters; their colour is the graphic's own.
    void SetStyle(const TextStyle& style);
    const TextStyle& Style() const { return _style; }
    void SetUnderlined(bool underlined) { _isUnderlined = underlined; }
    /// Breaks lines at the rectangle's width.
    void SetWrapping(bool wraps);
    /// Lets the letters shrink to this size until the text fits its rectangle. By default they shrink to half.
    void SetSmallestSize(float size);

    /// False when the letters would leave the rectangle even at their smallest size.
    bool Fits();
    /// The width that the text takes at its full size, without wrapping.
    float PreferredWidth() const;

    void Paint(Painter& painter) override;

private:
    std::string Shown() const;
    void Arrange(vec2 box);
    float ArrangeAt(float size, vec2 box);

    std::string _text;
    TextStyle _style;
    Align _align;
    float _smallest = -1;
    bool _isUnderlined = false;
    bool _wraps = false;
    bool _isVerbatim = false;

    std::vector<TextLine> _lines;
    float _arrangedSize = 0;
    float _excess = 0;
    vec2 _arrangedFor{-1};
    int _arrangedVersion = 0;
};

}  // namespace engine

/*
 * Reads UTF-8 signs and measures and draws them with SDL_ttf. `FaceOf` chooses the font for a sign
 * and `OpenFace` loads it on first use; `Advance` measures with one handle and remembers the
 * result, while `Draw` and `DrawLine` resize the other. Fonts, their sizes and the remembered
 * widths are shared without a lock, so calls must not overlap between threads.
 */
#include "engine/render/Fonts.h"

#include <SDL_ttf.h>

#include <algorithm>
#include <stdexcept>
#include <string>
#include <unordered_map>
#include <utility>

#include "engine/AssetPaths.h"

namespace engine {

namespace {

// One pixel here is 0.005 of the font size.
constexpr int kMeasuredAt = 200;  // pixels; large, as the library measures in whole ones
// Index of the fallback in `files`. The values of `FontWeight` index the entries before it, so
// both orders must match.
constexpr int kFallback = 4;

// `measured` stays at its size, so widths don't depend on what was drawn last; `drawn` changes
// size with each drawing.
struct Face {
    TTF_Font* measured = nullptr;
    TTF_Font* drawn = nullptr;
};

// Opened once and kept until the process ends.
const Face& OpenFace(int index) {
    static Face faces[kFallback + 1];
    static const char* const files[] = {"Baloo2-Medium.ttf", "Baloo2-SemiBold.ttf", "Baloo2-Bold.ttf",
                                        "Baloo2-ExtraBold.ttf", "DroidSansFallback.ttf"};
    Face& face = faces[index];
    if (face.measured) return face;
    if (!TTF_WasInit()) TTF_Init();
    const std::string file = std::string(GENERATED_ASSETS_DIR) + "/fonts/" + files[index];
    face.measured = TTF_OpenFont(file.c_str(), kMeasuredAt);
    face.drawn = TTF_OpenFont(file.c_str(), kMeasuredAt);
    if (!face.measured || !face.drawn) throw std::runtime_error("font " + file + " can't be opened: " + TTF_GetError());
    // Hinting would bend shapes to the pixel grid, and widths measured at one size would fit
    // others less well.
    for (TTF_Font* font : {face.measured, face.drawn}) TTF_SetFontHinting(font, TTF_HINTING_NONE);
    return face;
}

// When neither font has the sign, the weight's own font is returned, so there is always one to
// draw with.
const Face& FaceOf(uint32_t sign, FontWeight weight) {
    const Face& own = OpenFace(static_cast<int>(weight));
    if (TTF_GlyphIsProvided32(own.measured, sign)) return own;
    const Face& fallback = OpenFace(kFallback);
    return TTF_GlyphIsProvided32(fallback.measured, sign) ? fallback : own;
}

/// Draws the picture four times, one step apart.
Bitmap Thickened(const Bitmap& thin, int step) {
    Bitmap thick(thin.width + step, thin.height + step);
    for (int y = 0; y < thin.height; ++y)
        for (int x = 0; x < thin.width; ++x)
            for (const auto& [right, down] : {std::pair{0, 0}, {step, 0}, {0, step}, {step, step}})
                for (int part = 0; part < 4; ++part) {
                    uint8_t& shown = thick.At(x + right, y + down)[part];
                    // The stronger value wins, so overlapping copies can't overflow. A step of 0
                    // gives a plain copy.
                    shown = std::max(shown, thin.At(x, y)[part]);
                }
    return thick;
}

}  // namespace

// `at` must lie within the text; it moves by at least one byte, so a loop over it ends. For the
// bytes C3 A9, `more` is 1 and the first byte leaves 3; 3 << 6 | 0x29 gives U+00E9.
uint32_t Fonts::NextSign(std::string_view text, std::size_t& at) {
    const auto first = static_cast<uint8_t>(text[at++]);
    if (first < 0x80) return first;
    const int more = first >= 0xF0 ? 3 : first >= 0xE0 ? 2 : first >= 0xC0 ? 1 : 0;
    if (!more) return 0xFFFD;
    uint32_t sign = first & (0x3F >> more);
    for (int i = 0; i < more; ++i) {
        // The byte that doesn't fit isn't consumed, so the next call starts with it: C3 41 reads
        // as U+FFFD, then "A".
        if (at >= text.size() || (static_cast<uint8_t>(text[at]) & 0xC0) != 0x80) return 0xFFFD;
        sign = sign << 6 | (static_cast<uint8_t>(text[at++]) & 0x3F);
    }
    return sign;
}

float Fonts::Advance(uint32_t sign, uint32_t next, FontWeight weight) {
    static std::unordered_map<uint64_t, float> known;
    // Sign, next sign and weight packed into one number; the factor 4 leaves room for weights 0 to
    // 3.
    const uint64_t key = (static_cast<uint64_t>(sign) << 32 | next) * 4 + static_cast<uint64_t>(weight);
    const auto [found, isNew] = known.try_emplace(key, 0.0f);
    if (!isNew) return found->second;
    const Face& face = FaceOf(sign, weight);
    int advance = 0;
    TTF_GlyphMetrics32(face.measured, sign, nullptr, nullptr, nullptr, nullptr, &advance);
    // Kerning exists only within one font, so a pair from two fonts keeps its plain advance.
    if (next && face.measured == FaceOf(next, weight).measured)
        advance += TTF_GetFontKerningSizeGlyphs32(face.measured, sign, next);
    return found->second = static_cast<float>(advance) / kMeasuredAt;
}

Fonts::Drawn Fonts::Draw(uint32_t sign, FontWeight weight, int pixels, int outline) {
    TTF_Font* font = FaceOf(sign, weight).drawn;
    TTF_SetFontSize(font, pixels);
    int minX = 0, maxY = 0;
    // Measured while the outline is still 0; `corner` adds the outline itself below.
    TTF_GlyphMetrics32(font, sign, &minX, nullptr, nullptr, &maxY, nullptr);
    TTF_SetFontOutline(font, outline);
    const Bitmap whole = Bitmap::Take(TTF_RenderGlyph32_Blended(font, sign, {255, 255, 255, 255}));
    // The handle is shared, so an outline left on would change the next measurement and
    // `DrawLine`.
    TTF_SetFontOutline(font, 0);
    // The picture's margins depend on the font; what is inked doesn't.
    Drawn drawn;
    int left = 0, top = 0;
    drawn.bitmap = whole.Trimmed(left, top);
    // The ink's top minus its height gives its lower edge: with minX 2, maxY 30, outline 3 and 36
    // rows, the corner is (-1, -3).
    drawn.corner = {minX - outline, maxY + outline - drawn.bitmap.height};
    // The fallback font comes in one weight, too thin beside the others.
    if (font == OpenFace(kFallback).drawn && drawn.bitmap.width > 0) {
        // A thirtieth of the size, rounded: 2 at 60 pixels, 0 below 15.
        const int step = (pixels + 15) / 30;
        drawn.bitmap = Thickened(drawn.bitmap, step);
        // Half a step back, so that the added thickness spreads to both sides.
        drawn.corner -= static_cast<float>(step / 2);
    }
    return drawn;
}

// Uses the weight's own font for the whole line, without the fallback. The trimmed margins are
// dropped, so a caller learns nothing about the base line.
Bitmap Fonts::DrawLine(const std::string& text, FontWeight weight, int pixels) {
    TTF_Font* font = OpenFace(static_cast<int>(weight)).drawn;
    TTF_SetFontSize(font, pixels);
    int left = 0, top = 0;
    return Bitmap::Take(TTF_RenderUTF8_Blended(font, text.c_str(), {255, 255, 255, 255})).Trimmed(left, top);
}

}  // namespace engine

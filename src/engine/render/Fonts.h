#pragma once

#include <string>
#include <string_view>

#include "engine/render/Bitmap.h"
#include "engine/render/TextMeter.h"

namespace engine {

/// Signs of the installed fonts, from the fallback font where the game's own has none. Needs no window.
struct Fonts {
    /// Reads one UTF-8 sign and moves `at` behind it; damaged bytes read as U+FFFD.
    static uint32_t NextSign(std::string_view text, std::size_t& at);

    /// Distance to the next sign, as a share of the font size; `next` (0: none) may pull it closer.
    static float Advance(uint32_t sign, uint32_t next, FontWeight weight);

    struct Drawn {
        Bitmap bitmap;
        vec2 corner{0};  ///< of the bitmap's lower left, from the sign's place on the base line, in pixels
    };
    /// White on nothing. A widened outline is filled too, to lie below the sign.
    static Drawn Draw(uint32_t sign, FontWeight weight, int pixels, int outline);
    /// A whole line, cut to its letters.
    static Bitmap DrawLine(const std::string& text, FontWeight weight, int pixels);
};

}  // namespace engine

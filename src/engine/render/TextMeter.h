#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "engine/Pose.h"

namespace engine {

enum class FontWeight { Medium, SemiBold, Bold, ExtraBold };

/// Measures text, with or without a window. Units are those of the given size.
struct TextMeter {
    static float Width(std::string_view text, float size, FontWeight weight = FontWeight::Bold);
    /// From base line to base line.
    static float LineHeight(float size);
    /// Height of a capital letter; text is centred in a line by it.
    static float CapHeight(float size);
    /// Breaks text into lines of at most that width, at spaces, between Chinese signs, and at line feeds.
    static std::vector<std::string> Wrap(std::string_view text, float size, FontWeight weight, float width);
};

}  // namespace engine

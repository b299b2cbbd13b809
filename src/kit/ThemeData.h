#pragma once

#include <vector>

#include "engine/Pose.h"

namespace game {

/// The look of the place that a table stands in.
struct Theme {
    engine::vec3 backgroundTop{0}, backgroundMiddle{0}, backgroundBottom{0};
    engine::vec4 topShadowColor{0};
};

struct ThemeData {
    std::vector<Theme> themes;
    /// Table tops, taken in turn.
    std::vector<engine::vec4> backgrounds;
};

/// Read from assets/ui/themes.json.
const ThemeData& ReadThemeData();

}  // namespace game

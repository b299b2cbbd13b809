#pragma once

#include "core/Engine.h"

namespace engine {
class Image;
}

namespace game {

/// Dresses the place around the table: its background and the shade at the top of the screen.
class ThemeManager : public Singleton<ThemeManager> {
public:
    Ref<Image> TopShadowUIImage;

    /// Themes count from 1, and begin anew after the last.
    void ChangeTheme(int number);
};

}  // namespace game

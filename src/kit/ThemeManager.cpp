/*
 * Copies one theme's colours into the top shadow image and the renderer's shared look.
 */
#include "kit/ThemeManager.h"

#include <algorithm>

#include "engine/render/Renderer.h"
#include "engine/ui/Image.h"
#include "kit/ThemeData.h"

namespace game {

void ThemeManager::ChangeTheme(int number) {
    const auto& themes = ReadThemeData().themes;
    // With 5 themes, number 6 gives 5 % 5 = 0, the first again, as do 0 and below.
    const Theme& theme = themes[static_cast<std::size_t>(std::max(number - 1, 0)) % themes.size()];
    TopShadowUIImage->SetColor(theme.topShadowColor);
    Environment& look = Renderer::Look();
    look.BackgroundTop = theme.backgroundTop;
    look.BackgroundMiddle = theme.backgroundMiddle;
    look.BackgroundBottom = theme.backgroundBottom;
}

}  // namespace game

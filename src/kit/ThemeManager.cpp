#include "kit/ThemeManager.h"

#include "engine/render/Renderer.h"
#include "engine/ui/Image.h"
#include "kit/ThemeData.h"

namespace game {

void ThemeManager::ChangeTheme(int number) {
    const Theme& theme = ReadThemeData().themes.at(static_cast<std::size_t>(number - 1));
    TopShadowUIImage->SetColor(theme.topShadowColor);
    Environment& look = Renderer::Look();
    look.BackgroundTop = theme.backgroundTop;
    look.BackgroundMiddle = theme.backgroundMiddle;
    look.BackgroundBottom = theme.backgroundBottom;
}

}  // namespace game

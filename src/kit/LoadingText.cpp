/*
 * Rewrites the label every 0.4 seconds with the translated word and one to three dots.
 */
#include "kit/LoadingText.h"

#include "engine/ui/Label.h"
#include "kit/language/LanguageManager.h"

namespace game {

void LoadingText::OnEnabled() {
    _timer = 0;
    _changes = 0;
}

void LoadingText::OnFrame() {
    constexpr float kPeriod = 0.4f;
    if ((_timer += Time::Delta()) < kPeriod) return;
    _timer = 0;
    // The count rises first, so the dots run 2, 3, 1 after enabling.
    const std::string dots(static_cast<std::size_t>(++_changes % 3 + 1), '.');
    if (auto* language = LanguageManager::Instance())
        Object().Get<Label>()->SetText(language->GetText("SplashScene_Loading") + dots);
}

}  // namespace game

#include "features/home/GameSceneLoadingCanvas.h"

#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "kit/language/LanguageManager.h"
#include "reports/ads/AdsManager.h"

namespace game {

void GameSceneLoadingCanvas::OnEnabled() {
    CanvasPanelBase::OnEnabled();
    if (auto* ads = AdsManager::Instance()) ads->HideBanner();
}

void GameSceneLoadingCanvas::OnFrame() {
    _timer += Time::Delta();
    _textTimer += Time::Delta();
    loadingBarImage->SetFillAmount(_timer / duration);
    if (_textTimer >= 0.4f) {
        _textTimer = 0;
        ++_dots;
        RefreshText();
    }
    if (_timer < 1.5f) return;
    if (Action completed = std::move(onCompletedAction)) completed();
    ChangeActivation(false);
}

void GameSceneLoadingCanvas::OnDisabled() {
    _timer = _textTimer = 0;
    _dots = 0;
    loadingBarImage->SetFillAmount(0);
    onCompletedAction = nullptr;
    CanvasPanelBase::OnDisabled();
}

void GameSceneLoadingCanvas::RefreshText() {
    if (auto* language = LanguageManager::Instance()) _text = language->GetText("SplashScene_Loading");
    loadingText->SetText(_text + std::string(static_cast<std::size_t>(_dots % 3 + 1), '.'));
}

}  // namespace game

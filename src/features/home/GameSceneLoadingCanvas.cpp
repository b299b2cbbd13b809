/*
 * Fills a bar over 1.5 seconds, then runs the completion action and hides itself; disabling resets
 * it for the next showing.
 */
#include "features/home/GameSceneLoadingCanvas.h"

#include "engine/ui/Image.h"
#include "reports/ads/AdsManager.h"

namespace game {

void GameSceneLoadingCanvas::OnEnabled() {
    CanvasPanelBase::OnEnabled();
    if (auto* ads = AdsManager::Instance()) ads->HideBanner();
}

void GameSceneLoadingCanvas::OnFrame() {
    constexpr float kDuration = 1.5f;
    _timer += Time::Delta();
    loadingBarImage->SetFillAmount(_timer / kDuration);
    if (_timer < kDuration) return;
    // The action is moved out before it runs, so it stays alive even if it closes this screen and
    // OnDisabled clears the field.
    if (Action completed = std::move(onCompletedAction)) completed();
    ChangeActivation(false);
}

void GameSceneLoadingCanvas::OnDisabled() {
    _timer = 0;
    loadingBarImage->SetFillAmount(0);
    onCompletedAction = nullptr;
    CanvasPanelBase::OnDisabled();
}

}  // namespace game

#include "reports/ads/BeforeInterstitialShowPanel.h"

namespace game {

void BeforeInterstitialShowPanel::OnEnabled() {
    QueuedPanel::OnEnabled();
    // Whatever becomes of the interstitial, and of all tweens: nobody else can close the panel.
    constexpr float kSecondsBefore = 1.5f, kSecondsAfter = 3.3f;
    CancelCalls();
    CallLater(kSecondsBefore + kSecondsAfter, [this] { ChangeActivation(false); });
}

}  // namespace game

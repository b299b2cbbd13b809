#pragma once

#include "kit/QueuedPanel.h"

namespace game {

/// Announces an interstitial, so that it doesn't come out of the blue. Closes by itself.
class BeforeInterstitialShowPanel : public Singleton<BeforeInterstitialShowPanel, QueuedPanel> {
public:
    BeforeInterstitialShowPanel() : Singleton("BeforeInterstitialShowPanel") {}

    void OnEnabled() override;
};

}  // namespace game

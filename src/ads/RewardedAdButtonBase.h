#pragma once

#include <string>

#include "core/Engine.h"

namespace engine {
class Button;
}

namespace game {

/// Base of the buttons that give something for a watched video. It can be pressed only while a video is ready.
class RewardedAdButtonBase : public Component {
public:
    void OnFirstFrame() override;
    void OnFrame() override { HandleInteractionOfButton(); }

    virtual void HandleInteractionOfButton();
    virtual void OnRewardedButtonClicked();
    virtual void OnRewardedCompleted() { isRewardedCompleted = true; }
    virtual void OnRewardedClosed() {}
    virtual void OnRewardedDenied() {}
    virtual void HandleRewardClickWithFree() = 0;
    virtual void HandleRewardClickWithRVAd() = 0;
    virtual void SendRewardedEvent() = 0;
    /// These two report once for each number of rewards that the player has received.
    virtual void SendRewardedPreEvent();
    virtual void CheckAndSendRewardedNotReadyEvent();

    /// Draws the eye to the button.
    void Indicate();

    Ref<Button> button;
    bool isRewardedCompleted = false;
    std::string RewardedPlacementName;

protected:
    int frameCount = 0;
    int lastRewardedCountForEventBase = -1;

private:
    Tween _indicateTween;
    bool _isNewCount = false;
};

}  // namespace game

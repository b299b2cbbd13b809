#pragma once

#include <functional>
#include <memory>
#include <string>

#include "core/Engine.h"

namespace engine {
class Button;
}

namespace game {

struct MProductData;

/// Base of the buttons that give something for a watched video. It can be pressed only while a video is ready.
/// `VideoRewardButton` is shorter to derive from where the reward is one thing that is never free.
class RewardedAdButtonBase : public Component {
public:
    void OnFirstFrame() override;
    void OnFrame() override { HandleInteractionOfButton(); }

    /// Looks each 61st frame whether the button can be pressed.
    virtual void HandleInteractionOfButton();
    /// Belongs to the button's press. Leads to the video, except while the table changes.
    virtual void OnRewardedButtonClicked();
    /// The video was watched: give the reward here, then claim the cap and call `SendRewardedEvent`.
    virtual void OnRewardedCompleted() { isRewardedCompleted = true; }
    /// The video is over, rewarded or not; never called when it could not be shown.
    virtual void OnRewardedClosed() {}
    virtual void OnRewardedDenied() {}
    /// Only buttons that are free at times have it.
    virtual void HandleRewardClickWithFree();
    virtual void HandleRewardClickWithRVAd() = 0;
    virtual void SendRewardedEvent() {}
    /// These two report once for each number of rewards that the player has received.
    virtual void SendRewardedPreEvent();
    virtual void CheckAndSendRewardedNotReadyEvent();

    /// Draws the eye to the button.
    void Indicate();

    Ref<Button> button;
    bool isRewardedCompleted = false;
    std::string RewardedPlacementName;

protected:
    /// Whether a video is ready, and the player may watch it. Decides whether the button can be pressed.
    virtual bool CanWatchVideo() const;
    /// Shows the video and calls back. `record` says what it gives.
    void ShowVideo(std::shared_ptr<MProductData> record = nullptr);
    /// What pays for a video that comes so late that the button's scene is gone; none where the reward went with it.
    virtual std::function<void()> LateReward() const { return nullptr; }

    int frameCount = 0;
    int lastRewardedCountForEventBase = -1;

private:
    Tween _indicateTween;
    bool _isNewCount = false;
};

}  // namespace game

#pragma once

#include <functional>
#include <memory>
#include <string>

#include "reports/ads/AdsController.h"
#include "reports/ads/RVCapControllers.h"
#include "reports/analytics/EconomyRecord.h"

namespace engine {
class Button;
}

namespace game {

/// A button that gives something for a watched video, as often a day as its cap allows (always without a cap). What the
/// video is for is remembered when the player asks for it, and paid when he has watched it, whatever he did meanwhile.
class RewardedAdButtonBase : public Component {
public:
    RewardedAdButtonBase(AdsController::RewardTypes type, ItemType itemType, ItemName itemName,
                         CapFinder cap = nullptr);

    Ref<Button> button;
    std::string RewardedPlacementName;

    void OnEnabled() override { frameCount = 60; }  // so that the first frame looks whether a video is ready
    void OnFirstFrame() override;
    void OnFrame() override { HandleInteractionOfButton(); }

    /// Looks each 61st frame whether the button can be pressed.
    virtual void HandleInteractionOfButton();
    /// Belongs to the button's press. Leads to the video, except while the table changes.
    virtual void OnRewardedButtonClicked();
    /// Only buttons that are free at times have it.
    virtual void HandleRewardClickWithFree();
    virtual void HandleRewardClickWithRVAd();
    /// The video is over, rewarded or not; never called when it could not be shown.
    virtual void OnRewardedClosed() {}

    /// Draws the eye to the button.
    void Indicate();

protected:
    /// Asked for together with the video: pays what it is for. A video may come so late that the panel is closed, the table
    /// left or the scene loaded anew. So it holds what it needs to know, and finds the rest where the player is by then.
    virtual std::function<void()> PromisedReward() = 0;
    /// What the reports of the video say that it earns; none for a mere chance.
    virtual std::shared_ptr<MProductData> Earned() const { return EarnedRecord(_itemType, _itemName); }
    /// Whether a video is ready, and the player may watch it. Decides whether the button can be pressed.
    virtual bool CanWatchVideo() const;
    /// Another thing of the same type is given from now on.
    void SetReward(AdsController::RewardTypes type, ItemName itemName, CapFinder cap);

    int frameCount = 0;

private:
    /// Reports once for each number of rewards that the player has received.
    void SendRewardedPreEvent();

    AdsController::RewardTypes _type;
    ItemType _itemType;
    ItemName _itemName;
    CapFinder _cap;
    int lastRewardedCountForEventBase = -1;
    Tween _indicateTween;
};

}  // namespace game

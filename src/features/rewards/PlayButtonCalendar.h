#pragma once

#include "features/rewards/WatchToWinButton.h"

namespace engine {
class Label;
}

namespace game {

/// Plays the selected day, for nothing or for a watched video.
class PlayButtonCalendar : public WatchToWinButton {
public:
    PlayButtonCalendar() : WatchToWinButton(AdsController::RewardTypes::CALENDERPLAY) {
        earned = EarnedRecord(ItemType::calendar, ItemName::play_calendar);
    }

    Ref<Label> PlayText;
    Ref<Label> PlayeableLevelCountText;  ///< only where a day has several levels
    Ref<GameObject> RewardIcon;
    Ref<GameObject> PlayedIcon;

    void OnEnabled() override;
    void OnDisabled() override;
    void OnRewardedButtonClicked() override;
    void HandleRewardClickWithFree() override;

protected:
    std::function<void()> PromisedReward() override;
    bool CanWatchVideo() const override;

private:
    void FetchAdIcon();

    Tween shakeTween;
};

}  // namespace game

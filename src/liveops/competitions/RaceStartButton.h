#pragma once

#include "ads/VideoRewardButton.h"
#include "liveops/competitions/RaceStartPanelUIController.h"

namespace game {

/// Starts a race for a watched video.
class RaceStartButton : public VideoRewardButton {
public:
    RaceStartButton()
        : VideoRewardButton(AdsController::RewardTypes::RACESTART, ItemType::race, ItemName::race_start) {}

protected:
    void GiveReward() override { RaceStartPanelUIController::Instance()->StartRace("Rewarded"); }
};

}  // namespace game

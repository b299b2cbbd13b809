#pragma once

#include "features/competitions/RaceStartPanelUIController.h"
#include "reports/ads/VideoRewardButton.h"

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

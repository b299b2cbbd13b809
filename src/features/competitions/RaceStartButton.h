#pragma once

#include "features/competitions/RaceManager.h"
#include "features/competitions/RaceStartPanelUIController.h"
#include "reports/ads/RewardedAdButtonBase.h"

namespace game {

/// Starts a race for a watched video.
class RaceStartButton : public RewardedAdButtonBase {
public:
    RaceStartButton()
        : RewardedAdButtonBase(AdsController::RewardTypes::RACESTART, ItemType::race, ItemName::race_start) {}

protected:
    std::function<void()> PromisedReward() override {
        return [] {
            RaceManager& race = *RaceManager::Instance();
            // Whoever got a race in another way meanwhile has the next one for nothing.
            if (race.RaceActive)
                race.IsNextPaid = true;
            else
                RaceStartPanelUIController::Instance()->StartRace("Rewarded");
        };
    }
};

}  // namespace game

#pragma once

#include "reports/ads/VideoRewardButton.h"

namespace game {

/// The way on for players who can't pay for playing on.
class NoMoreMovesReviveButton : public VideoRewardButton {
public:
    NoMoreMovesReviveButton()
        : VideoRewardButton(AdsController::RewardTypes::NOMOREMOVES_REVIVE, ItemType::no_more_moves, ItemName::revive,
                            &FindCap<RVCapControllerForRevive>) {}

    /// Whether a page shows the button when it opens.
    static bool IsOffered();

protected:
    void GiveReward() override;
};

}  // namespace game

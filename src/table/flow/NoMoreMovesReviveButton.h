#pragma once

#include "reports/ads/RewardedAdButtonBase.h"

namespace game {

/// The way on for players who can't pay for playing on.
class NoMoreMovesReviveButton : public RewardedAdButtonBase {
public:
    NoMoreMovesReviveButton()
        : RewardedAdButtonBase(AdsController::RewardTypes::NOMOREMOVES_REVIVE, ItemType::no_more_moves,
                               ItemName::revive, &FindCap<RVCapControllerForRevive>) {}

    /// Whether a page shows the button when it opens.
    static bool IsOffered();

protected:
    std::function<void()> PromisedReward() override;
};

}  // namespace game

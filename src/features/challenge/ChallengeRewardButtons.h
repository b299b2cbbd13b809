#pragma once

#include "reports/ads/RewardedAdButtonBase.h"

namespace game {

/// Base of the buttons that help with a challenge level for a watched video. When the video comes after the level's end, a
/// day of the calendar can be played for it instead.
class ChallengeRewardButton : public RewardedAdButtonBase {
protected:
    using Help = void (*)();
    ChallengeRewardButton(AdsController::RewardTypes type, ItemName itemName, Help help)
        : RewardedAdButtonBase(type, ItemType::calendar, itemName), _help(help) {}

    std::function<void()> PromisedReward() override;

private:
    Help _help;
};

/// Adds moves to a level that has none left.
struct AddMoveToChallengeLevelButton : ChallengeRewardButton {
    static constexpr int kAmount = 5;
    AddMoveToChallengeLevelButton();
};

/// Adds seconds to a level whose time is over.
struct AddTimeToChallengeLevelButton : ChallengeRewardButton {
    static constexpr int kAmount = 30;
    AddTimeToChallengeLevelButton();
};

/// Begins the level anew.
struct ChallengeModeRetryButton : ChallengeRewardButton {
    ChallengeModeRetryButton();
};

}  // namespace game

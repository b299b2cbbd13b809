#pragma once

#include "reports/ads/VideoRewardButton.h"

namespace engine {
class Label;
}

namespace game {

/// Base of the buttons that help with a challenge level for a watched video.
class ChallengeRewardButton : public VideoRewardButton {
public:
    ChallengeRewardButton(AdsController::RewardTypes type, ItemName itemName)
        : VideoRewardButton(type, ItemType::calendar, itemName) {}
};

/// Adds moves to a level that has none left.
class AddMoveToChallengeLevelButton : public ChallengeRewardButton {
public:
    AddMoveToChallengeLevelButton()
        : ChallengeRewardButton(AdsController::RewardTypes::CHALLENGEADDMOVE, ItemName::move) {}

    static constexpr int kAmount = 5;

protected:
    void GiveReward() override;
};

/// Adds seconds to a level whose time is over.
class AddTimeToChallengeLevelButton : public ChallengeRewardButton {
public:
    AddTimeToChallengeLevelButton()
        : ChallengeRewardButton(AdsController::RewardTypes::CHALLENGEADDTIME, ItemName::time) {}

    static constexpr int kAmount = 30;

protected:
    void GiveReward() override;
};

/// Begins the level anew.
class ChallengeModeRetryButton : public ChallengeRewardButton {
public:
    ChallengeModeRetryButton() : ChallengeRewardButton(AdsController::RewardTypes::CHALLENGERETRY, ItemName::retry) {}

protected:
    void GiveReward() override;
};

}  // namespace game

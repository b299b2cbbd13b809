#pragma once

#include "core/Engine.h"

namespace game {

/// Starts the reverse in challenge levels. What it does then is the same in all modes: `ReverseBoosterController`.
class ReverseControllerChallenge : public Singleton<ReverseControllerChallenge> {
public:
    int RewardCountForSkipItOrReward = 1;  ///< how many a watched video gives

    void StartReverse();
    /// The mode is over; nothing is spent.
    void ResetReverseCount();

    void OnEnabled() override;
    void OnDisabled() override;

private:
    template <class Visit>
    void ForEachSubscription(Visit visit);
};

}  // namespace game

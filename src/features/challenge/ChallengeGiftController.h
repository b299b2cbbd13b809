#pragma once

#include <vector>

#include "core/Engine.h"
#include "core/records/Gifts.h"

namespace game {

struct ChallengeLevelCompleteEventParameters;

/// Gives a box of gifts for every few challenge levels that are completed for the first time. The calendar has gifts of its
/// own: while it is on, nothing is counted here.
class ChallengeGiftController : public Singleton<ChallengeGiftController> {
public:
    void OnEnabled() override;
    void OnDisabled() override;
    void OnFirstFrame() override;

    /// The third completion, and every fourth from there.
    static bool IsGiftDue(int completedLevels);
    /// A booster by chance (`draw` 0..99), with money in every third box, from the first.
    static std::vector<GiftInfos> GetGifts(int giftCount, int draw);

private:
    void OnChallengeLevelCompleted(const ChallengeLevelCompleteEventParameters& parameters);
    /// The box that was earned last, unless it was claimed.
    static void GiveEarnedGifts();
};

}  // namespace game

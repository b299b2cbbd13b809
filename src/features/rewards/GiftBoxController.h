#pragma once

#include <array>
#include <vector>

#include "core/Engine.h"
#include "core/records/Gifts.h"

namespace game {

/// Gives gifts for completed calendar levels, at four milestones that repeat. A reached gift waits until it is claimed, over
/// restarts too.
class GiftBoxController : public Singleton<GiftBoxController> {
public:
    static constexpr std::array kMilestones{7, 14, 21, 30};

    /// What there is for so many completed levels.
    static std::vector<GiftInfos> GetGifts(int levelCompleteCount);

    void OnEnabled() override;
    void OnFirstFrame() override;
    void OnDisabled() override;

private:
    void OnCalendarLevelCompleted();
    static void GiveReachedGift();
};

}  // namespace game

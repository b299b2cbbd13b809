#pragma once

#include <optional>

#include "core/Engine.h"
#include "core/records/Gifts.h"

namespace game {

/// Ends a tournament: tells the player, and gives the reward of his rank. The tournament is over only when he has taken it.
class ZazEzuzRaceCompleteController : public Singleton<ZazEzuzRaceCompleteController> {
public:
    /// What the player has won. It's decided when the time is over, whatever he does later.
    const ZazEzuzRewardData& GetReward();

    void OnEnabled() override;
    void OnDisabled() override;
    void OnFirstFrame() override;
    void OnFrame() override;

private:
    void OnPlayPanelContinue();
    void OnRewardGiven();
    void SetNewZazEzuzRaceDate();

    std::optional<ZazEzuzRewardData> _playerRewardData;
    bool _completedWhileOffline = false;
};

}  // namespace game

#pragma once

#include <string>
#include <vector>

#include "core/Engine.h"
#include "core/records/Gifts.h"

namespace game {

/// The rules of the daily bonus: coins for nothing once an hour, and each day a track of gifts for watched videos.
/// `UpdateDailyBonuses` tells when something of it has changed.
class DailyBonusController : public Singleton<DailyBonusController> {
public:
    /// Whether the player has to wait for the next free coins.
    bool IsTimerActive() const;
    /// Returns the number of coins; 0 while the player has to wait.
    int CollectFree();

    static const std::vector<GiftInfos>& GetBonuses();
    /// The track's next gift; their number when all were taken.
    int GetCurrentBonusIndex() const;
    bool IsTrackDone() const { return GetCurrentBonusIndex() >= static_cast<int>(GetBonuses().size()); }
    /// Gives that one, and opens the one behind it.
    void GiveBonus(int index);

    /// How much there is to take now.
    int GetOpenCount() const;
    std::string GetDurationTime() const;
    std::string GetResetDurationTime() const;

    void OnCreated() override;
    void OnFirstFrame() override;
    void OnFrame() override;

private:
    void CheckCurrentDay();
    void CheckCollectMoney();
    void ResetDailyBonus();
    void EndTimer();
    void ScheduleNotifications(int remainingTime) const;
    void CountReward(const char* type) const;

    DateTime _lastDay, _timerEnd;
};

}  // namespace game

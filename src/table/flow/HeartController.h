#pragma once

#include <algorithm>
#include <string>

#include "core/Engine.h"
#include "reports/analytics/EconomyRecord.h"

namespace game {

/// The player's hearts. They refill one by one, also while the game is closed, and can be endless for a while.
class HeartController : public Singleton<HeartController> {
public:
    int maxHeartAmount = 5;
    int currentHeartAmount = 0;  ///< may lie above the maximum
    float remainingTimeToGiveHeart = 0;
    bool isEndlessHeartActive = false;
    DateTime endlessHeartEndTime;

    /// The one way in which the count changes. Losses are ignored while hearts are endless. Whoever grants or spends
    /// raises `HEART_COUNT_CHANGED` afterwards.
    void ChangeCurrentHeartAmount(int value, bool clampMaxLimit, bool calledFromStart);
    void GiveSpesificAmountOfHeart(int value, bool clampMaxLimit) {
        ChangeCurrentHeartAmount(value, clampMaxLimit, false);
    }
    /// A grant that still runs is extended.
    void GiveEndlessHeartForXSecond(int second);
    /// What giving up a level costs.
    void SpendForLostLevel();
    void SetMaxHeartAmount(int value);

    bool HasHeartRanOut() const { return currentHeartAmount <= 0; }
    bool IsHeartFull() const { return currentHeartAmount >= maxHeartAmount; }
    int GetMissingHeartAmount() const { return std::max(maxHeartAmount - currentHeartAmount, 0); }
    bool IsEndlessHeartActive() const { return isEndlessHeartActive; }
    /// What all missing hearts cost.
    int GetPriceToFull() const;
    bool HasAmountMoneytoBuyHeartToFull() const;
    int GetRemainingTimeToFillFullHeart() const;

    /// What the heart displays say and offer now.
    struct Offer {
        std::string title, time;
        bool canBuy = false;
        bool canWatchVideo = false;
    };
    Offer GetOffer() const;

    void OnCreated() override;
    void OnFirstFrame() override;
    void OnFrame() override;
    void OnFocus(bool hasFocus) override;
    void OnQuit() override;

private:
    void ResetCounter();
    void GiveRenewableAmountOfHeart(bool isEndlessTimeEnded);
    void GiveOfflineHeart();
    void SetEndless(bool value);
    void SaveTimes() const;
    void ScheduleNotification_HeartFULL() const;
    void ShowHearts() const;
    std::string GetTimerText() const;
};

/// Tells the analytics of gained or spent hearts.
void ReportHearts(ProcessType type, int amount);

}  // namespace game

#pragma once

#include <optional>

#include "core/Engine.h"
#include "table/levels/CheckPointBarCalculations.h"
#include "table/levels/CheckPointInfo.h"

namespace game {

/// Notices reached checkpoints, keeps the player's stages, takes the snapshot for restarts and offers the reward.
class LevelUpPointsController : public Singleton<LevelUpPointsController> {
public:
    void OnCreated() override;
    void OnEnabled() override;
    void OnDisabled() override;

    /// The checkpoint at a position of the list, which repeats past its end with higher numbers; none below 0.
    std::optional<CheckPointInfo> GetLevelUpPoint(int index) const;
    /// The same among the real checkpoints.
    std::optional<CheckPointInfo> GetRealLevelUpPoint(int index) const;
    int GetLoopStartPointForStagesIndex() const;
    /// The real stage that is reached together with that stage; 1 when there is none.
    int ConvertSubStageToRealStage(int subStage) const;
    /// The first level that a player begins with that coin number opened.
    int GetRealCheckPointByLastOpenedCoin(int coinNumber) const;

    /// Tests whether the next checkpoint is reached. The record is that of the event that asks, or null.
    void CheckCheckPoint(const EventParameters* parameters = nullptr);
    /// Sets the three saved counters to what that progress has passed.
    void CheckPointMigration(int lastOpenedCoinNumber, int lastOpenedCoinCountInTable);
    /// Offers the reward after a delay.
    void SetCheckPoint(float delayTime);
    void SetCheckPointPanelValues(int checkPointStage, int rewardValue, int piggyBankRewardValue);
    /// Takes the snapshot that a restart from the checkpoint returns to.
    void SaveCheckpoint();
    /// Removes a coin value, twice at most, while the board is stuck: a restart shall lead to a board that can be played.
    static void RelieveStuckBoard();

    int LastReachedCheckPointStage = 0;
    int LastReachedRealCheckPointStage = 0;

private:
    void OnGameInitializationStart();
    void UpdateBar(int coinCount, bool realUpdate);
    void CountCheckPoint(bool isReal);
    void AnnounceCheckPoint(bool isReal);

    CheckPointBarCalculations _checkPointBarCalculations;
    Tween _waitForOpenCheckPointPanel;
};

}  // namespace game

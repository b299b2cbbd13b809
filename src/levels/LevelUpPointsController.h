#pragma once

#include <optional>

#include "core/Engine.h"
#include "levels/CheckPointBarCalculations.h"
#include "levels/LevelUpActivationSCO.h"

namespace game {

struct LevelUpEParams;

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
    int GetLoopStartPointForRealStagesIndex() const;
    /// The real stage that is reached together with that stage; 1 when there is none.
    int ConvertSubStageToRealStage(int subStage) const;
    int GetRealCheckPointByLastOpenedCoin(int coinNumber) const;

    /// Tests whether the next checkpoint is reached.
    void CheckCheckPoint(EventParameters* parameters = nullptr);
    /// Sets the three saved counters to what that progress has passed.
    void CheckPointMigration(int lastOpenedCoinNumber, int lastOpenedCoinCountInTable);
    void SetCheckPoint(float delayTime);
    void SetCheckPointPanelValues(int checkPointStage, float rewardValue, float piggyBankRewardValue);
    /// Takes the snapshot that a restart from the checkpoint returns to.
    void SaveCheckPoint();
    /// Bound at creation to `SaveCheckPoint`.
    Action SaveCheckpoint;

    int LastReachedCheckPointStage = 0;
    int LastReachedRealCheckPointStage = 0;

private:
    void OnGameInitializationStart();
    void UpdateBar(bool realUpdate, int coinCount);
    void FinishCheckPoint(bool isReal);
    static int CountLastOpenedCoins();
    static void LogStages();

    CheckPointBarCalculations _checkPointBarCalculations;
    Tween _waitForOpenCheckPointPanel;
};

}  // namespace game

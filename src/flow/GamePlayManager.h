#pragma once

#include <memory>
#include <vector>

#include "core/Engine.h"
#include "flow/NextTableTransition.h"

namespace game {

class CoinBase;
struct SetSlotValuesForTableCreate;
class SlotController;
class SpawnPlacedCoinsOnTable;
struct Target;
struct GameStateChangedEventParameters;

/// Builds the table, leads back to the home page, and changes to the next table when the last target is reached.
class GamePlayManager : public Singleton<GamePlayManager> {
public:
    void OnCreated() override;
    void OnEnabled() override;
    void OnFirstFrame() override;
    void OnDisabled() override;

    /// The table build, for the caller to start. The table takes taps when it has ended.
    StepSequence SetCreatedLevelValues();
    /// Writes the slot values for the pending restart kind, or none, and returns the highest placed coin value.
    int CalculateMaxCoinIndexInTable(SlotController& controller, SetSlotValuesForTableCreate& writer);
    void RaiseGameInitializationCompleteEvent();

    /// Called when the last target of the table is reached; ignored while the table changes.
    void LastTargetComplete();
    Action OnLastTargetCompleted;
    /// The change from the finished table to the next one.
    StepSequence SetNexTableValues();

    void ReturnToMainMenu();
    void ReturnToMainMenuByQuit();
    void StageComplete();
    void StageFail();

    Ref<SpawnPlacedCoinsOnTable> spawnPlacedCoinsOnTable;
    bool isLastTargetCompletingRunning = false;

private:
    void OnGameStateChanged(const GameStateChangedEventParameters& change);
    void OnLevelUpPanelClosed();
    void BuildTargets(bool isRestarted);
    void RemoveClosedCoins(SlotController& controller);
    void LeaveForMainMenu(bool afterCheckPoint);

    NextTableTransition _nextTableTransition;
    Action _waitingReturn;
};

}  // namespace game

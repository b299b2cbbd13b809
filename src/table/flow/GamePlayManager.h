#pragma once

#include "core/Engine.h"
#include "core/Enumerations.h"
#include "table/flow/NextTableTransition.h"

namespace game {

class ParticlePlayer;
class SpawnPlacedCoinsOnTable;
struct GameStateChangedEParams;
struct SetSlotValuesForTableCreate;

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

    /// End the level for good, two seconds later. The game itself never does: a stuck player gets another try.
    void StageComplete();
    void StageFail();
    Ref<ParticlePlayer> CompleteParticle;

    void ReturnToMainMenu();
    void ReturnToMainMenuByQuit();

    Ref<SpawnPlacedCoinsOnTable> spawnPlacedCoinsOnTable;
    bool isLastTargetCompletingRunning = false;

private:
    void OnGameStateChanged(const GameStateChangedEParams& change);
    void OnLevelUpPanelClosed();
    void EndLevel(GameStates end);
    StepSequence SpawnCoins(Ref<SlotController> controller);
    void BuildTargets();
    void RemoveClosedCoins(SlotController& controller);
    void FinishTableBuild(SlotController& controller);
    void TakeNextTableData();
    void PlayAgain();
    /// True when the return has to wait for the end of the running table change.
    bool PutReturnOff(void (GamePlayManager::*way)());

    NextTableTransition _nextTableTransition;
    bool _isTableChanging = false;
    void (GamePlayManager::*_returnAfterChange)() = nullptr;
};

}  // namespace game

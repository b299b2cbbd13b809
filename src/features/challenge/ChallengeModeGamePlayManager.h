#pragma once

#include <initializer_list>

#include "core/Engine.h"
#include "core/Enumerations.h"
#include "table/board/coins/CoinBase.h"
#include "table/flow/PlayerActions.h"

namespace game {

class ChallengeModeMoveController;
class ChallengeModeTimerController;
class SlotController;
class SpawnPlacedCoinsOnTable;
class TableController;
struct ChallengeLevelAddMoveEventParameters;
struct ChallengeLevelCloseEventParameters;
struct ChallengeLevelInfo;
struct ChallengeLevelTablePropertiesScriptable;
struct MergeEventParametersChallenge;
struct MergeableSlotEventParameters;
struct OpenedSlotsFullnessEventParameters;

enum class ChallengeLevelStates { None, SelectionMenu, Opened, Initialized, Playing, Paused, Complete, Fail, Closed };

/// Drives a challenge level from its opening to its end. The game state is `CHALLENGE_MODE` all the while; who started the
/// level changes it.
class ChallengeModeGamePlayManager : public Singleton<ChallengeModeGamePlayManager>, public PlayerGuide {
public:
    using Level = ChallengeLevelTablePropertiesScriptable;

    ChallengeLevelStates challengeLevelState = ChallengeLevelStates::None;
    Ref<SpawnPlacedCoinsOnTable> spawnPlacedCoinsOnTable;
    // They work while they are enabled.
    Ref<ChallengeModeTimerController> challengeModeTimerController;
    Ref<ChallengeModeMoveController> challengeModeMoveController;
    int rewardCoinAmount = 0;
    /// The running level's position in the list of levels; -1 when none runs.
    int lastCLevelLevelOrderID = -1;
    int lastCLevelLevelUniqueID = -1;
    float slotFullnessPercent = 0;

    void PlayChallengeLevel(const Level* level);
    /// Builds the current level anew.
    void RestartLevel();
    /// Ends the level and brings the main table back. Does nothing when none runs.
    void CloseLevel(ChallengeLevelCloseType closeType);
    /// Goes on with a paused level; others stay as they are.
    void ResumeLevel();
    /// The level is won.
    void CompleteLevel();
    /// A limit has run out. The level can be played on once there is more of it.
    void FailLevel(ChallengeLevelFailReason reason);

    /// Taps count only while a level is being played.
    bool Allows(PlayerAction action, int slotIndex) const override;

    const Level* GetCurrentChallengeLevel() const { return _currentChallengeLevel; }
    int GetLastCLevelOrderID() const { return lastCLevelLevelOrderID; }
    int GetChallengeLevelRewardAmount() const { return rewardCoinAmount; }
    LevelHardnessEnum GetLevelType() const;
    /// The player's record of the running level; null when there is none.
    ChallengeLevelInfo* GetCurrentRecord() const;

    ChallengeLevelStates GetChallengeLevelState() const { return challengeLevelState; }
    bool CheckChallengeLevelState(std::initializer_list<ChallengeLevelStates> states) const;
    /// A failed level can't be completed, nor a completed one fail, before it is played on.
    void SetChallengeLevelState(ChallengeLevelStates state);
    void SetStateToPlaying() { SetChallengeLevelState(ChallengeLevelStates::Playing); }

    void OnEnabled() override;
    void OnDisabled() override;

private:
    template <class Visit>
    void ForEachSubscription(Visit visit);
    void OnChallengeLevelCompleted();
    void OnChallengeLevelFailed();
    void OnChallengeLevelClosed(const ChallengeLevelCloseEventParameters& parameters);
    void OnChallengeLevelPaused();
    void OnLimitExtended();
    void OnCheckSlotFullness(const OpenedSlotsFullnessEventParameters& parameters);
    void OnDetectMergeableSlot(const MergeableSlotEventParameters& parameters);
    void OnHandleMergeInChallengeLevel(const MergeEventParametersChallenge& parameters);
    void HoldVictory();
    void KeepVictory();

    void SetCurrentChallengeLevel(const Level* level);
    void PlayLevel();
    TableController& BuildTable();
    void ShowLevel();
    void SetLimits();
    void SetTargetSystemAndUI();
    StepSequence InitializeChallengeLevel(Ref<SlotController> slots);
    void ActivateLimits(bool isOn);
    void DestroyTable();
    StepSequence ClearSlot(Ref<SlotController> slots, int index);
    bool IsTableEmpty(SlotController& slots) const;
    void RemoveCoinReferencesFromSlots(const CoinList& coins, SlotController& slots);

    const Level* _currentChallengeLevel = nullptr;
    Steps _initializing;
    int _clearingSlots = 0;
};

}  // namespace game

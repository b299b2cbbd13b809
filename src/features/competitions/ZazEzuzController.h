#pragma once

#include <string>

#include "core/Saved.h"
#include "features/competitions/ZazEzuzField.h"
#include "table/flow/GiveUpRules.h"

namespace game {

struct LevelUpEParams;

/// The tournament: until two at night, checkpoints bring points, the more the longer the player doesn't give up a level.
class ZazEzuzController : public Singleton<ZazEzuzController>, public LevelStake {
public:
    Saved<bool> SessionActive{"ZazEzuzEndless_SESSION_ACTIVE"};
    Saved<DateTime> StartTime{"ZazEzuzEndless_ZAZEZUZ_START_TIME"}, EndTime{"ZazEzuzEndless_ZAZEZUZ_END_TIME"};
    Saved<DateTime> NextStartTime{"ZazEzuzEndless_ZAZEZUZ_NEXT_START_DATE"};  ///< no offer before
    Saved<int> Score{"ZazEzuzEndless_ZAZEZUZ_SCORE"}, Rank{"ZazEzuzEndless_ZAZEZUZ_RANK"};
    /// What the reward is for, from the end on. 0 before.
    Saved<int> FinalRank{"ZazEzuzEndless_FINAL_RANK"};
    // Places in the list of multipliers: now, and before the last checkpoint
    Saved<int> MultiplierIndex{"ZazEzuzEndless_ZAZEZUZ_MULTIPLIER"},
        PrevMultiplierIndex{"ZazEzuzEndless_ZAZEZUZ_PREV_MULTIPLIER"};
    Saved<int> StartCheckPoint{"ZazEzuzEndless_ZAZEZUZ_SESSION_START_CHECKPOINT"},
        EndCheckPoint{"ZazEzuzEndless_ZAZEZUZ_SESSION_END_CHECKPOINT"};

    static bool IsZazEzuzSessionActive();
    static int GetMultiplierValue();
    static int GetScoreValue();
    static int GetPlayerRankValue();
    /// Whether checkpoints count for a tournament now.
    static bool CanShowZazEzuzInCheckPointUI();
    /// Whether there is a multiplier to lose.
    static bool CanShowZazEzuzAreYouSureForExit();
    /// The multiplier falls back to 1.
    static void OnLevelFailed();
    void AddTo(Stakes& stakes) const override { stakes.hasZazEzuz = CanShowZazEzuzAreYouSureForExit(); }
    /// Who leaves a level keeps the multiplier; it can be played on.
    void Lose(LevelLoss how) override;

    void StartZazEzuz(int durationSec);
    bool HasZazEzuzCompleted() const { return SessionActive && EndTime.Get() <= Time::Now(); }
    std::string GetDurationTime() const;
    /// Everybody in the order of the ranks.
    static ZazEzuzField GetGamerDatas();
    void UpdateRace();
    void AddScore(int points);

    void OnEnabled() override;
    void OnDisabled() override;
    void OnFirstFrame() override;
    void OnFrame() override;

private:
    void OnLevelUp(const LevelUpEParams* reached);
    /// Gives the player's score to the field.
    void RankPlayer();
    /// Scores the opponents, and keeps and announces the new ranks.
    void RankAgain(ZazEzuzField field);
    void ResetMultiplier();
    float GetPercentOfRace() const;
    float GetPlayerSuccessRate() const;

    bool _slowDownOpponents = false;
    float _elapsedTime = 0;
};

}  // namespace game

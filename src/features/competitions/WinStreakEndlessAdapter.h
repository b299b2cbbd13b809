#pragma once

#include "core/Saved.h"
#include "table/flow/GiveUpRules.h"

namespace game {

struct LevelUpEParams;

/// Ties the win streak to the player's progress: which checkpoints count, when a streak begins, and when its window is
/// offered on the home page.
class WinStreakEndlessAdapter : public Singleton<WinStreakEndlessAdapter>, public LevelStake {
public:
    static bool WinStreakIsActive();
    /// Whether wins and losses count now.
    static bool WinStreakIsActiveForLevelComplete();
    /// Whether there is a streak to lose.
    static bool CanShowWinstreakForLevelEnd();
    static int GetWinCount();
    /// The player has given a level up.
    static void OnLevelFailed();
    /// Has the buttons show the streak as it is now.
    void CheckMainMenuButton() const;

    void AddTo(Stakes& stakes) const override;
    void Lose(LevelLoss) override { OnLevelFailed(); }

    void OnEnabled() override;
    void OnDisabled() override;
    void OnFirstFrame() override;

private:
    void OnLevelComplete(const LevelUpEParams* reached);
    void OfferWinstreak();
    void StartAfter(float seconds);
    void OfferWinStreakUI() const;

    Saved<bool> _wasOffered{"WinStreakEndless_Offered"};
};

}  // namespace game

#pragma once

#include "engine/Listed.h"

namespace game {

// The pages that a player passes before he gives a level up, each telling of one loss.
enum class NMMSections { None, NMM, Winstreak, ZazEzuz, AreYouSure, Failed, BuyHeart };
enum class RestartSections { None, WinStreak, ZazEzuz, AreYouSure, RestartWarning, Failed, BuyHeart };
enum class LevelQuitSections { None, WinStreak, AreYouSure, RestartWarning, Failed, BuyHeart };

/// What giving up would cost the player now.
struct Stakes {
    bool areHeartsOn = true;
    bool hasHeart = true;
    bool isHeartEndless = false;
    bool hasWinStreak = false;
    bool hasZazEzuz = false;

    static Stakes Now();
};

enum class LevelLoss { Restart, Quit };

/// Something that a player can lose with a level, besides a heart: it counts from its creation on.
class LevelStake : public engine::Listed<LevelStake> {
public:
    /// Notes there whether anything would be lost now.
    virtual void AddTo(Stakes& stakes) const = 0;
    virtual void Lose(LevelLoss how) = 0;

protected:
    ~LevelStake() = default;
};

/// The player has given the level up: takes the heart and whatever else was at stake.
void LoseLevel(LevelLoss how);

// What follows on a page when the player goes on giving up. `None` is the restart itself.
NMMSections NextSection(NMMSections current, const Stakes& stakes);
RestartSections NextSection(RestartSections current, const Stakes& stakes);
LevelQuitSections NextSection(LevelQuitSections current, const Stakes& stakes);

RestartSections FirstRestartSection(const Stakes& stakes);
LevelQuitSections FirstLevelQuitSection(const Stakes& stakes);

}  // namespace game

#pragma once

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

// What follows on a page when the player goes on giving up. `None` is the restart itself.
NMMSections NextSection(NMMSections current, const Stakes& stakes);
RestartSections NextSection(RestartSections current, const Stakes& stakes);
LevelQuitSections NextSection(LevelQuitSections current, const Stakes& stakes);

RestartSections FirstRestartSection(const Stakes& stakes);
LevelQuitSections FirstLevelQuitSection(const Stakes& stakes);

}  // namespace game

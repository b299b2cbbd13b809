/*
 * Follows the pages a player has to pass when giving up on a stuck board, restarting or leaving a
 * level. Each case describes what is at stake, takes the first page and asks NextSection for the
 * following one until None comes, then compares the whole path. The order of the pages is
 * therefore checked along with their number.
 */
#include "table/flow/GiveUpRules.h"

#include <gtest/gtest.h>

#include <vector>

namespace game {
namespace {

/// All pages from the first one to the restart.
template <class Section>
std::vector<Section> Walk(Section section, const Stakes& stakes) {
    std::vector<Section> pages;
    // The limit of ten turns a cycle in the rules into a failed comparison instead of an endless
    // loop. None ends the walk and is not listed.
    for (; section != Section::None && pages.size() < 10; section = NextSection(section, stakes))
        pages.push_back(section);
    return pages;
}

TEST(GiveUpRules, AStuckPlayerPassesAPageForEachLoss) {
    using enum NMMSections;
    using Pages = std::vector<NMMSections>;
    EXPECT_EQ(Walk(NMM, {}), (Pages{NMM, AreYouSure, Failed}));
    EXPECT_EQ(Walk(NMM, {.hasHeart = false}), (Pages{NMM, BuyHeart, AreYouSure, Failed}));
    EXPECT_EQ(Walk(NMM, {.hasWinStreak = true, .hasZazEzuz = true}),
              (Pages{NMM, Winstreak, ZazEzuz, AreYouSure, Failed}));
    EXPECT_EQ(Walk(NMM, {.areHeartsOn = false, .hasWinStreak = true}), (Pages{NMM, Winstreak, Failed}));
}

TEST(GiveUpRules, ARestartIsConfirmedAfterItsLosses) {
    using enum RestartSections;
    using Pages = std::vector<RestartSections>;
    auto walk = [](const Stakes& stakes) { return Walk(FirstRestartSection(stakes), stakes); };
    EXPECT_EQ(walk({}), (Pages{AreYouSure, Failed}));
    EXPECT_EQ(walk({.hasHeart = false}), (Pages{BuyHeart, AreYouSure, Failed}));
    EXPECT_EQ(walk({.areHeartsOn = false}), (Pages{RestartWarning}));
    EXPECT_EQ(walk({.areHeartsOn = false, .hasWinStreak = true}), (Pages{WinStreak, RestartWarning}));
    // A win streak alone goes straight to Failed while hearts are endless. With ZazEzuz at stake
    // as well, AreYouSure comes in between.
    EXPECT_EQ(walk({.isHeartEndless = true, .hasWinStreak = true}), (Pages{WinStreak, Failed}));
    EXPECT_EQ(walk({.isHeartEndless = true, .hasWinStreak = true, .hasZazEzuz = true}),
              (Pages{WinStreak, ZazEzuz, AreYouSure, Failed}));
}

TEST(GiveUpRules, LeavingNeverLacksAPage) {
    using enum LevelQuitSections;
    using Pages = std::vector<LevelQuitSections>;
    auto walk = [](const Stakes& stakes) { return Walk(FirstLevelQuitSection(stakes), stakes); };
    EXPECT_EQ(walk({}), (Pages{AreYouSure, Failed}));
    EXPECT_EQ(walk({.hasHeart = false, .hasWinStreak = true}), (Pages{WinStreak, BuyHeart, AreYouSure, Failed}));
    EXPECT_EQ(walk({.areHeartsOn = false}), (Pages{RestartWarning}));
}

}  // namespace
}  // namespace game

/*
 * Checks the challenge mode's rules without running the game: the levels as data, the records kept
 * about them, the gifts and the clock. The solver plays the shipped levels to show that they can
 * be won, and small hand-made levels test the reader's error messages and how records react when
 * the level list changes.
 */
#include <gtest/gtest.h>

#include "core/TimeConverter.h"
#include "features/challenge/ChallengeGameData.h"
#include "features/challenge/ChallengeGiftController.h"
#include "features/challenge/ChallengeLevelsContainer.h"
#include "features/challenge/Solver.h"

namespace game {
namespace {

using Progress = ChallengeLevelTypeEnum;

TEST(ChallengeLevels, EachCanBeWonWithinItsLimits) {
    const auto levels = ChallengeLevelsContainer::ReadLevels();
    // The calendar deals out that many.
    EXPECT_EQ(levels.size(), 38u);
    for (std::size_t i = 0; i < levels.size(); ++i) {
        const auto way = solver::Solve(levels[i]);
        ASSERT_TRUE(way) << "level " << i;
        const auto moves = static_cast<int>(way->size());
        // The comparison is strict, so a move must be left over: a way of 12 moves needs a limit
        // of at least 13. For the clock a move is reckoned at 2.5 seconds, so those 12 need more
        // than 30.
        EXPECT_TRUE(!levels[i].MovementCounter || moves < levels[i].MoveLeft) << "level " << i;
        EXPECT_TRUE(!levels[i].TimeCounter || 2.5f * static_cast<float>(moves) < levels[i].TimeLeft) << "level " << i;
    }
}

/// What is said against a level of ten slots, the first of which holds these coins.
std::string FaultWith(const std::string& coins, const std::string& rules) {
    // The rules are pasted in after "SlotCount": 10, so a test can name that key again to replace
    // it. The result is the text of the exception, or an empty string if the level was accepted.
    std::string slots = R"({"slotType": "SlotOpened", "PlacedCoinsOnSlot": [)" + coins + "]}";
    for (int i = 1; i < 10; ++i) slots += R"(, {"slotType": "SlotOpened"})";
    try {
        ChallengeLevelsContainer::ReadLevels(R"([{"LevelHardnessForVisual": "Easy", "SlotCount": 10, )" + rules +
                                             R"(, "SlotInitialValues": [)" + slots + "]}]");
    } catch (const std::exception& error) {
        return error.what();
    }
    return "";
}

TEST(ChallengeLevels, AFaultyOneIsNamed) {
    const std::string bomb = R"({"coinIndex": 3, "count": 2, "coinUsageType": "BombedCoin", "bombCoinMoveCount": 9})";
    EXPECT_EQ(FaultWith("", R"("SlotCount": 12, "ClearTable": true)"), "challenge level 0 needs 10 or 15 slots");
    EXPECT_EQ(FaultWith(bomb, R"("ClearTable": true)"),
              "challenge level 0 has a kind of coin that can't be played here")
        << "what the bomb destroys would be missing in the end";
    // The same bomb is accepted once the level can deal new coins.
    EXPECT_EQ(FaultWith(bomb, R"("ClearTable": true, "DealFeatureActive": true)"), "");
}

std::vector<ChallengeLevelTablePropertiesScriptable> Levels(
    std::initializer_list<std::pair<LevelHardnessEnum, int>> levels) {
    std::vector<ChallengeLevelTablePropertiesScriptable> list;
    for (auto [hardness, coinNumber] : levels) {
        auto& level = list.emplace_back();
        level.LevelHardness = hardness;
        level.UnlockLevel = coinNumber;
        // An Epic level asks for one completed hard level on top of its coin number; the others
        // ask for none.
        level.CompleteHardLevelToUnlock = hardness == LevelHardnessEnum::Epic ? 1 : 0;
    }
    return list;
}

TEST(ChallengeProgress, RecordsFollowTheLevels) {
    using enum LevelHardnessEnum;
    ChallengeLevelData data;
    // The player stands at 5. Easy needs 3 and is open, Hard needs 8 and is not, and Epic needs
    // exactly 5 but still lacks its hard level.
    data.Refresh(Levels({{Easy, 3}, {Hard, 8}, {Epic, 5}}), 5);
    EXPECT_EQ(data.LevelDatas[0].levelProgressEnum, Progress::NewChallenge);
    EXPECT_EQ(data.LevelDatas[1].levelProgressEnum, Progress::Disable);
    EXPECT_EQ(data.LevelDatas[2].levelProgressEnum, Progress::Disable);

    data.LevelDatas[1].MarkCompleted();
    // A failure after a win must not take the win away.
    data.LevelDatas[1].MarkFailed();
    EXPECT_TRUE(data.LevelDatas[1].IsCompleted) << "completed for good";
    EXPECT_EQ(data.GetUnlockableLevels(5), (std::vector{0, 2})) << "one hard level opens the epic one";

    // The levels were changed: what was played stays, what they ask for is new.
    data.Refresh(Levels({{Normal, 4}, {Easy, 9}}), 5);
    ASSERT_EQ(data.LevelDatas.size(), 2u);
    EXPECT_EQ(data.LevelDatas[0].UnlockLevel, 4);
    // The new list calls this level Easy, but it was completed as Hard and keeps that. The
    // unplayed first record does take over its new unlock number, 4 instead of 3.
    EXPECT_EQ(data.LevelDatas[1].levelHardness, Hard);
    EXPECT_EQ(data.LevelDatas[1].levelProgressEnum, Progress::Complete);
}

TEST(ChallengeGifts, EveryFourthLevelFromTheThird) {
    std::vector<int> due;
    // These are the levels that leave 3 when divided by 4; 0 is not among them.
    for (int level = 0; level < 16; ++level)
        if (ChallengeGiftController::IsGiftDue(level)) due.push_back(level);
    EXPECT_EQ(due, (std::vector{3, 7, 11, 15}));

    // The second argument is tried on both sides of 30 and of 60, at 29, 30, 59 and 60, where an
    // error by one would show.
    const auto first = ChallengeGiftController::GetGifts(1, 29);
    ASSERT_EQ(first.size(), 2u);
    EXPECT_EQ(first[0].GiftType, GiftTypes::free_move);
    EXPECT_EQ(first[1].GiftAmount, 10);
    EXPECT_EQ(ChallengeGiftController::GetGifts(2, 30).size(), 1u);
    EXPECT_EQ(ChallengeGiftController::GetGifts(2, 59)[0].GiftType, GiftTypes::reverse);
    EXPECT_EQ(ChallengeGiftController::GetGifts(4, 60)[0].GiftType, GiftTypes::undo);
    EXPECT_EQ(ChallengeGiftController::GetGifts(4, 60).size(), 2u);
}

TEST(ChallengeClock, ShowsWholeSeconds) {
    EXPECT_EQ(TimeConverter::ClockText(90.5f), "01:30");
    // Fractions are cut off, not rounded: 59.99 must not become a full minute.
    EXPECT_EQ(TimeConverter::ClockText(59.99f), "00:59");
    EXPECT_EQ(TimeConverter::ClockText(0.4f), "00:00");
}

}  // namespace
}  // namespace game

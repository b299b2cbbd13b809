/*
 * Holds the rules for moving coins from one slot onto another as a table of cases, without a game
 * or a scene. A case gives the face of the lifted coins, their number, the face on top of the
 * target and its free places, and JudgeMove must answer as listed. Empty targets are tested apart,
 * because they are decided before anything else.
 */
#include "table/board/MoveRules.h"

#include <gtest/gtest.h>

namespace game {
namespace {

using Kind = CoinUsageType;

struct Case {
    const char* what;
    // Empty when nothing can be lifted from the source.
    std::optional<CoinFace> source;
    int count;
    // Empty when the target's top coin is hidden, which is not the same as an empty slot.
    std::optional<CoinFace> target;
    int free;
    MoveAnswer answer;
};

TEST(MoveRules, DecideByTheKindsOnTop) {
    // When both room and value are wrong, the kind decides which answer wins. Three iced coins
    // onto a 6 with two places give Fail, so room comes first; three bombed coins in the same spot
    // give FailWrongValue, so there the value does. Plain coins never need room for all: four onto
    // two places are accepted and move in part.
    const Case cases[]{
        {"nothing can be lifted", {}, 0, CoinFace{Kind::InGameCoin, 5}, 3, MoveAnswer::Fail},
        {"a full target", CoinFace{Kind::InGameCoin, 5}, 1, CoinFace{Kind::InGameCoin, 5}, 0, MoveAnswer::FailNoRoom},
        {"plain coins move in part", CoinFace{Kind::InGameCoin, 5}, 4, CoinFace{Kind::InGameCoin, 5}, 2,
         MoveAnswer::Accept},
        {"plain onto another value", CoinFace{Kind::InGameCoin, 5}, 1, CoinFace{Kind::InGameCoin, 6}, 2,
         MoveAnswer::FailWrongValue},
        {"plain onto a hidden top", CoinFace{Kind::InGameCoin, 5}, 1, {}, 2, MoveAnswer::Accept},
        {"plain onto ice of its value", CoinFace{Kind::InGameCoin, 5}, 1, CoinFace{Kind::IcedCoin, 5}, 2,
         MoveAnswer::Accept},
        {"plain onto a rainbow", CoinFace{Kind::InGameCoin, 5}, 9, CoinFace{Kind::Rainbow, -1}, 1, MoveAnswer::Accept},
        {"a rainbow onto anything", CoinFace{Kind::Rainbow, -1}, 3, CoinFace{Kind::LockedCoin, 4}, 1,
         MoveAnswer::Accept},
        {"locked coins stay", CoinFace{Kind::LockedCoin, 5}, 1, CoinFace{Kind::InGameCoin, 5}, 5, MoveAnswer::Refuse},
        {"keys stay", CoinFace{Kind::KeyCoin, 5}, 1, CoinFace{Kind::InGameCoin, 5}, 5, MoveAnswer::Refuse},
        {"bombed coins need room for all", CoinFace{Kind::BombedCoin, 5}, 3, CoinFace{Kind::InGameCoin, 5}, 2,
         MoveAnswer::Fail},
        {"bombed onto another value", CoinFace{Kind::BombedCoin, 5}, 3, CoinFace{Kind::InGameCoin, 6}, 2,
         MoveAnswer::FailWrongValue},
        {"bombed onto a rainbow", CoinFace{Kind::BombedCoin, 5}, 3, CoinFace{Kind::Rainbow, -1}, 2, MoveAnswer::Accept},
        {"bombed onto a hidden top", CoinFace{Kind::BombedCoin, 5}, 3, {}, 2, MoveAnswer::Fail},
        {"iced onto a hidden top", CoinFace{Kind::IcedCoin, 5}, 3, {}, 2, MoveAnswer::Accept},
        {"iced onto a rainbow without room", CoinFace{Kind::IcedCoin, 5}, 3, CoinFace{Kind::Rainbow, -1}, 2,
         MoveAnswer::Refuse},
        {"iced onto a rainbow", CoinFace{Kind::IcedCoin, 5}, 3, CoinFace{Kind::Rainbow, -1}, 3, MoveAnswer::Accept},
        {"iced without room", CoinFace{Kind::IcedCoin, 5}, 3, CoinFace{Kind::InGameCoin, 6}, 2, MoveAnswer::Fail},
        {"iced onto another value", CoinFace{Kind::IcedCoin, 5}, 3, CoinFace{Kind::InGameCoin, 6}, 3,
         MoveAnswer::FailWrongValue},
        {"sticked onto ice of another value, without room", CoinFace{Kind::StickedCoin, 5}, 3,
         CoinFace{Kind::IcedCoin, 6}, 2, MoveAnswer::FailWrongValue},
        {"sticked without room", CoinFace{Kind::StickedCoin, 5}, 3, CoinFace{Kind::InGameCoin, 5}, 2, MoveAnswer::Fail},
        {"sticked as a whole", CoinFace{Kind::StickedCoin, 5}, 3, CoinFace{Kind::InGameCoin, 5}, 3, MoveAnswer::Accept},
    };
    // The false says that the target slot is not empty; the reason in each row is printed when it
    // fails.
    for (const Case& c : cases) EXPECT_EQ(JudgeMove({c.source, c.count, false, c.target, c.free}), c.answer) << c.what;
}

TEST(MoveRules, AnEmptySlotTakesEverything) {
    // Eight iced coins are accepted with only two places free, although iced coins otherwise move
    // as a whole: an empty slot is not asked about room.
    EXPECT_EQ(JudgeMove({CoinFace{Kind::IcedCoin, 5}, 8, true, {}, 2}), MoveAnswer::Accept);
    // Even an empty lift into no room is accepted here, where the table above answers Fail for a
    // target with coins.
    EXPECT_EQ(JudgeMove({{}, 0, true, {}, 0}), MoveAnswer::Accept);
}

}  // namespace
}  // namespace game

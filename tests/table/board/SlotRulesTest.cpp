/*
 * Tests the rules that read a single slot: which coins on top are lifted together, which hidden
 * coins come to light, and whether the slot may merge. A slot is given as a list of places from
 * bottom to top, where an empty optional is a free place. The group functions answer with a set of
 * places and TestMerge with a verdict, so a whole slot fits in one line.
 */
#include "table/board/SlotRules.h"

#include <gtest/gtest.h>

#include <vector>

namespace game {
namespace {

using enum CoinUsageType;

// Bit i of a PlaceSet stands for place i counted from the bottom, so 0b0110 means places 1 and 2.
constexpr PlaceSet kNone = 0;

std::vector<std::optional<CoinFace>> Plain(std::initializer_list<int> values) {
    std::vector<std::optional<CoinFace>> places;
    for (int value : values) places.push_back(CoinFace{InGameCoin, value, "Null"});
    return places;
}

TEST(SlotRules, TopGroupsAreLiftedTogether) {
    const std::optional<CoinFace> free;
    const CoinFace five{InGameCoin, 5, "Null"}, six{InGameCoin, 6, "Null"}, hidden{HiddenCoin, 5, "h"};
    const CoinFace bombA{BombedCoin, 5, "a"}, bombB{BombedCoin, 5, "b"}, offer{TransparentForAdsCoin, 5, ""};
    const CoinFace lock{LockedCoin, 5, "l"}, ice{IcedCoin, 5, "i"};
    struct Case {
        const char* name;
        std::vector<std::optional<CoinFace>> places;
        // What is expected of the same places under GroupRule::Opened and under
        // GroupRule::Rentable.
        PlaceSet opened, rentable;
    };
    // The two rules part in two rows. A hidden coin ends the group in an opened slot (0b100) but
    // is passed over in a rentable one (0b101), and locked coins form a group only in an opened
    // slot.
    const Case cases[] = {
        {"an empty slot has none", {free, free}, kNone, kNone},
        {"equal plain coins", {six, five, five, free}, 0b0110, 0b0110},
        {"plain coins join whatever their group id", {CoinFace{InGameCoin, 5, ""}, five}, 0b11, 0b11},
        {"a gap does not end a group", {five, free, five}, 0b101, 0b101},
        {"a hidden top coin", {five, hidden}, kNone, kNone},
        {"a hidden coin in the middle", {five, hidden, five}, 0b100, 0b101},
        {"two bombs of one value", {bombA, bombB, bombB}, 0b110, 0b110},
        {"a special coin ends a plain group", {five, bombA, five}, 0b100, 0b100},
        {"offered coins are looked past", {five, offer, five}, 0b101, 0b101},
        {"locked coins", {lock, lock}, 0b11, kNone},
        {"iced coins", {five, ice, ice}, 0b110, 0b110},
    };
    for (const Case& c : cases) {
        EXPECT_EQ(FindTopGroup(c.places, GroupRule::Opened), c.opened) << c.name;
        EXPECT_EQ(FindTopGroup(c.places, GroupRule::Rentable), c.rentable) << c.name;
    }
    // A kind outside the known ones must throw, not pass as a plain coin.
    std::vector<std::optional<CoinFace>> unknown{CoinFace{static_cast<CoinUsageType>(10), 1, ""}};
    EXPECT_THROW(FindTopGroup(unknown, GroupRule::Opened), std::invalid_argument);
}

TEST(SlotRules, HiddenCoinsComeToLightAsTheirOwnGroup) {
    const CoinFace a{HiddenCoin, 5, "a"}, b{HiddenCoin, 5, "b"};
    std::vector<std::optional<CoinFace>> places{a, b, b};
    // All three are hidden and have the same value, but only the upper two share the id "b", so
    // place 0 stays hidden.
    EXPECT_EQ(FindHiddenTopGroup(places), 0b110u);
    places.push_back(CoinFace{InGameCoin, 1, "Null"});
    EXPECT_EQ(FindHiddenTopGroup(places), kNone) << "they are still covered";
}

TEST(SlotRules, OnlyFullSlotsOfOneValueMerge) {
    // Builds a full slot of plain coins and, when a place is given, changes the kind of that one
    // coin; -1 leaves them all plain.
    auto test = [](std::initializer_list<int> values, int at = -1, CoinUsageType kind = InGameCoin,
                   bool hasWood = false) {
        auto places = Plain(values);
        if (at >= 0) places[at]->kind = kind;
        return TestMerge(places, hasWood);
    };
    EXPECT_EQ(test({4, 4, 4}), MergeTest::Yes);
    EXPECT_EQ(test({4, 4, 5}), MergeTest::No);
    // A single place is too little to judge, so the earlier verdict stands.
    EXPECT_EQ(test({4}), MergeTest::Unchanged);
    for (auto kind : {HiddenCoin, Rainbow, LockedCoin, KeyCoin, IcedCoin})
        EXPECT_EQ(test({4, 4, 4}, 1, kind), MergeTest::No);
    // The same kinds block a merge from the middle but not from the top, place 2. Hidden coins
    // block it from there as well.
    for (auto kind : {LockedCoin, KeyCoin, IcedCoin})
        EXPECT_EQ(test({4, 4, 4}, 2, kind), MergeTest::Yes) << "on top it is harmless";
    for (auto kind : {BombedCoin, StickedCoin}) EXPECT_EQ(test({4, 4, 4}, 0, kind), MergeTest::Yes);
    EXPECT_EQ(test({4, 4, 4}, 2, HiddenCoin), MergeTest::No);
    EXPECT_EQ(test({4, 4, 4}, -1, InGameCoin, true), MergeTest::Unchanged) << "wooden covers";
    EXPECT_EQ(test({4, 5, 5}, -1, InGameCoin, true), MergeTest::No);

    // The values are equal, but a free place means the slot is not full.
    auto gap = Plain({4, 4, 4});
    gap[2].reset();
    EXPECT_EQ(TestMerge(gap, false), MergeTest::No);
}

}  // namespace
}  // namespace game

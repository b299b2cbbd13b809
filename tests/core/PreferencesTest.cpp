/*
 * Checks that preferences survive a reload with their kind and text intact, and that bad values or
 * a broken file cost as little as possible. Each test works in a folder of its own and calls
 * Reload where it wants the values read from the store again.
 */
#include <gtest/gtest.h>

#include <fstream>
#include <limits>

#include "core/CoreScene.h"

namespace game {
namespace {

TEST(Preferences, KeepKindsAndTextsAcrossStarts) {
    OwnDataFolder folder;
    Preferences::SetInt("count", -3);
    // A float without a fraction is the hard case: stored as a bare 5 it could come back as an
    // integer, and GetInt would then give 5 instead of the fallback 9.
    Preferences::SetFloat("whole", 5);
    Preferences::SetText("text", "Grün \"G\"\n");
    Preferences::SetText("gone", "x");
    Preferences::Delete("gone");
    Preferences::Reload();
    EXPECT_EQ(Preferences::GetInt("count"), -3);
    EXPECT_EQ(Preferences::GetFloat("whole"), 5);
    EXPECT_EQ(Preferences::GetInt("whole", 9), 9) << "a value of another kind counts as missing";
    EXPECT_EQ(Preferences::GetText("text"), "Grün \"G\"\n");
    EXPECT_FALSE(Preferences::Has("gone"));
}

TEST(Preferences, ReadingWritesNothing) {
    OwnDataFolder folder;
    EXPECT_EQ(Preferences::GetInt("missing", 4), 4);
    EXPECT_FALSE(Preferences::Has("missing"));
}

TEST(Preferences, AFloatThatIsNoNumberTakesNothingElseAlong) {
    OwnDataFolder folder;
    // JSON has no notation for NaN, so this value is lost, but its neighbour must survive.
    Preferences::SetFloat("money", std::numeric_limits<float>::quiet_NaN());
    Preferences::SetInt("count", 7);
    Preferences::Reload();
    EXPECT_EQ(Preferences::GetInt("count"), 7);
    EXPECT_EQ(Preferences::GetFloat("money", 3), 3);
}

TEST(Preferences, ADamagedStoreIsSetAside) {
    OwnDataFolder folder;
    // The object breaks off after its first entry. The 1 must not be picked up from it: count
    // reads as 0.
    std::ofstream(folder.path / "Preferences.json") << "{\"count\": 1, ";
    Preferences::Reload();
    EXPECT_EQ(Preferences::GetInt("count"), 0);
    Preferences::SetInt("count", 2);
    Preferences::Reload();
    EXPECT_EQ(Preferences::GetInt("count"), 2);
    EXPECT_TRUE(std::filesystem::exists(folder.path / "Preferences.json.damaged1"));
}

}  // namespace
}  // namespace game

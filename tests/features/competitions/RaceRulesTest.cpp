/*
 * Tests the race rules directly on a RaceManager in a bare scene, without the player of the other
 * race tests. The fixture sets up the global configuration, level data and stage first, then a
 * race of five from the same start; tests change the coins, the clock or the configuration and
 * read the standings again. Two tests at the end stand apart and check the remaining-time texts
 * and the curve lookup.
 */
#include <gtest/gtest.h>

#include "core/CoreScene.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/remote/RemoteConfigData.h"
#include "features/competitions/AuthoredCurve.h"
#include "features/competitions/RaceManager.h"
#include "features/competitions/RaceTypes.h"
#include "kit/language/LanguageManager.h"
#include "kit/language/TimeTexts.h"

namespace game {

namespace {

constexpr float kStart = 8;

struct RaceRules : testing::Test {
    RaceRules() {
        GlobalVariables::FirebaseRemoteConfigData = std::make_shared<RemoteConfigData>();
        GlobalVariables::CurrentLevelData = std::make_shared<LevelValuesVirtual>();
        GlobalVariables::CurrentLevelData->LastOpenedCoinNumber = 5;
        // Stage, race start and all five racers share kStart, so that a lead can come only from
        // what a test does.
        GetSetPlayerDataValues::SetCheckPointRealStage(kStart);
        manager = &GameObject::Create("RaceManager").Add<RaceManager>();
        manager->StartDate = Time::Now();
        manager->EndDate = Time::Now().AddHours(10);
        manager->TargetCoin = 26;
        manager->TargetCoinFirst = kStart;
        for (int racer = 0; racer < 5; ++racer) manager->SetPlayersLastTarget(racer, kStart, true);
    }
    void SetCoins(int count) {
        // One open slot replaces all slots of the level, so the count given is the whole table.
        SlotVirtual slot;
        slot.slotType = SlotType::SlotOpened;
        slot.PlacedCoinIndexes.assign(count, 4);
        GlobalVariables::CurrentLevelData->Slots = {slot};
    }
    std::vector<int> Orders() {
        std::vector<int> orders;
        for (const RaceCurrentData& racer : manager->GetPlayersData()) orders.push_back(racer.Order);
        return orders;
    }

    CoreScene scene;
    RaceManager* manager;
};

// Racer 2 is the player. With one coin all are level and the index decides; four coins lift him to
// 8.3, which makes him first and pushes racers 0 and 1 down to second and third.
TEST_F(RaceRules, EqualRacersKeepTheirOrderAndTheHighestCoinsCount) {
    SetCoins(1);
    EXPECT_EQ(Orders(), (std::vector{1, 2, 3, 4, 5}));
    SetCoins(4);
    EXPECT_FLOAT_EQ(PlayersDataCreator::GetLevelTarget(), kStart + 0.3f);
    EXPECT_EQ(Orders(), (std::vector{2, 3, 1, 4, 5}));
    EXPECT_EQ(manager->LastOrder, 1);
    SetCoins(0);
    EXPECT_FLOAT_EQ(manager->GetPlayersData()[2].CurrentTarget, kStart) << "nobody begins behind his level";
    // Even 25 coins count for just 0.9, so coins alone do not reach the next level.
    SetCoins(25);
    EXPECT_FLOAT_EQ(PlayersDataCreator::GetLevelTarget(), kStart + 0.9f);
}

TEST_F(RaceRules, NobodyFallsBackAndNobodyFinishesALongRaceByHimself) {
    for (int race = 1; race <= 6; ++race) {
        Preferences::SetInt("RacePlayCount", race);
        manager->LevelIndex = race - 1;
        // The clock has moved on through the race before, so the start is set again and the racers
        // are put back to it.
        manager->StartDate = Time::Now();
        for (int racer = 0; racer < 5; ++racer) manager->SetPlayersLastTarget(racer, kStart, true);
        std::vector<float> before(5, kStart);
        // 34 readings, 20 minutes (1200 seconds) apart. The player, racer 2, is left out because
        // only the rivals move by themselves.
        for (int minute = 0; minute <= 660; minute += 20) {
            const auto players = manager->GetPlayersData();
            for (int racer : {0, 1, 3, 4}) {
                EXPECT_GE(players[racer].CurrentTarget, before[racer]);
                EXPECT_LT(players[racer].CurrentTarget, 26) << "race " << race;
                before[racer] = players[racer].CurrentTarget;
            }
            scene.world.AdvanceClock(1200);
        }
        EXPECT_GT(before[1], kStart + 2) << "they do race";
    }
}

// The rival starts at 25.55 and may get no more than 0.3 ahead of the player at 25.7, checked over
// 12 steps of 6 seconds. The last check makes sure that he did move, as a rival standing still
// would pass the others.
TEST_F(RaceRules, CloseToTheFinishARivalStaysCloseToThePlayer) {
    GetSetPlayerDataValues::SetCheckPointRealStage(25);
    SetCoins(8);
    manager->SetPlayersLastTarget(3, 25.55f, true);
    for (int step = 0; step < 12; ++step) {
        scene.Run(6);
        EXPECT_LE(manager->GetPlayersData()[3].CurrentTarget, 25.7f + 0.3f + 0.001f);
    }
    EXPECT_GT(manager->GetPlayersLastTarget(3), 25.6f);
}

TEST_F(RaceRules, LongRacesAreShownWider) {
    // Pairs of the true share and the shown one: 0.4 of the way is drawn at 0.5. With race type 2
    // below, the share stays as it is.
    const std::pair<float, float> places[] = {{0.2f, 0.2f}, {0.4f, 0.5f}, {0.6f, 0.75f}, {0.8f, 0.9f}, {1.0f, 1.0f}};
    for (auto [value, shown] : places) EXPECT_NEAR(RaceManager::GetModifiedSliderValue(value), shown, 1e-5f);
    auto remote = std::make_shared<RemoteConfigData>();
    remote->RaceType = 2;
    GlobalVariables::FirebaseRemoteConfigData = remote;
    EXPECT_FLOAT_EQ(RaceManager::GetModifiedSliderValue(0.4f), 0.4f);
    EXPECT_EQ(RaceManager::GetRaceMinutes(), 30);
}

TEST_F(RaceRules, BoostersAreWonOnlyWhereThereAreSome) {
    const RaceTypes& race = RaceTypes::All().front();
    // Counted before the configuration is swapped, because GetRewards goes by the one in force
    // when it is called.
    const std::size_t all = race.GetRewards(1).size();
    auto remote = std::make_shared<RemoteConfigData>();
    remote->InGameBoostersActive = false;
    GlobalVariables::FirebaseRemoteConfigData = remote;
    EXPECT_LT(race.GetRewards(1).size(), all);
    EXPECT_TRUE(race.GetRewards(0).empty());
}

TEST(CompetitionTexts, TellTheRemainingTime) {
    CoreScene scene;
    // The unit letters are expected in English, so the language has to be set before the first
    // text.
    GameObject::Create("Language").Add<LanguageManager>().ChangeLanguage(LanguageManager::Languages::English);
    EXPECT_EQ(RaceTimeText(36000, true), "10h");
    // 35999 seconds are 9h 59m 59s, and only the two largest units are told. A full ten hours
    // drops the zero minutes.
    EXPECT_EQ(RaceTimeText(35999, true), "9h 59m");
    EXPECT_EQ(RaceTimeText(1745, true), "29m 5s");
    // The flag decides on the seconds: 1745 is 29 * 60 + 5, and without it the 5 is cut off.
    EXPECT_EQ(RaceTimeText(1745, false), "29m");
    EXPECT_EQ(RaceTimeText(42, true), "42s");
    EXPECT_EQ(WinStreakTimeText(86400 + 5 * 3600 + 180), "1d 05h");
    // The space at the end belongs to the expected text.
    EXPECT_EQ(WinStreakTimeText(5 * 3600 + 192), "05h 03m ");
    EXPECT_EQ(WinStreakTimeText(192), "00h 03m 12s");
    EXPECT_EQ(ZazEzuzTimeText(86400 + 3 * 3600), "1d 03h");
    EXPECT_EQ(ZazEzuzTimeText(3 * 3600 + 300), "03h 05m");
    EXPECT_EQ(ZazEzuzTimeText(59 * 60 + 5), "59m 05s");
}

TEST(AuthoredCurve, IsLevelBeyondItsEnds) {
    // Three values lie evenly at 0, 0.5 and 1, so 0.75 is halfway between 1 and 4, which gives
    // 2.5.
    const std::vector<float> curve{0, 1, 4};
    EXPECT_FLOAT_EQ(ValueAt(curve, -1), 0);
    EXPECT_FLOAT_EQ(ValueAt(curve, 0.75f), 2.5f);
    EXPECT_FLOAT_EQ(ValueAt(curve, 1.2f), 4);
}

}  // namespace

}  // namespace game

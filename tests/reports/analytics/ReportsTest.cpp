/*
 * Follows reports from a game event or a direct call to the lines that end up in the analytics
 * log. The fixture is itself an AnalyticsScene, so tests raise events on the bus and then ask Sent
 * what arrived. Because Sent hands out an event only once, several tests call it just to clear
 * earlier reports before the step they check. The listeners for missions, streaks, spins and the
 * calendar keep step, attempt and mission numbers in the saved data, and these are checked along
 * with the log.
 */
#include <gtest/gtest.h>

#include "core/GameManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "features/analytics/CalendarEventListener.h"
#include "features/analytics/MissionEventListener.h"
#include "features/analytics/ProgressParameters.h"
#include "features/analytics/SaveLoadLiveOps.h"
#include "features/analytics/SpinEventListener.h"
#include "features/analytics/WinstreakEventListener.h"
#include "reports/analytics/ABAndAttCustomEvent.h"
#include "reports/analytics/AnalyticsScene.h"
#include "reports/analytics/EconomyRecord.h"
#include "reports/analytics/EventFunctions.h"
#include "reports/analytics/FireBaseCustomEvent.h"
#include "services/Attribution.h"

namespace game {
namespace {

using Player = GetSetPlayerDataValues;
using Names = std::vector<std::string>;

struct ReportsTest : testing::Test, AnalyticsScene {};

// One call gives two log entries. The first packs the parameters into the event name, as in
// Merge_ES:A_1:B_x:, and the second keeps them apart as A=1;B=x;.
TEST_F(ReportsTest, TheServicesSpellParametersInTheirOwnWays) {
    events->SendCustomEvent("Merge_ES", {{"A", 1}, {"B", "x"}});
    const auto sent = Sent();
    ASSERT_EQ(sent.size(), 2u);
    EXPECT_EQ(sent[0].event, "Merge_ES:A_1:B_x:");
    EXPECT_EQ(sent[1].parameters, "A=1;B=x;");
}

// ByteBrew gets one event for each item, the received one first, while Kestrune gets the whole
// purchase in a single event with JSON in it. There the money item is called coin and has the type
// soft.
TEST_F(ReportsTest, APurchaseTellsItsPriceAndWhatItGave) {
    MProductData purchase{ProcessType::IAPBought, ProcessName::IAP, {}, {}};
    purchase.SpentList.push_back({ItemType::real_money, ItemName::real_money, 0, 4.99, "EUR", "secret-order", "pack"});
    purchase.ReceivedList.push_back({ItemType::currency, ItemName::money, 100, 0, "", "", ""});
    events->SendEconomyEventToByteBrew("iap", purchase);
    events->SendEconomyEventToKestrune("iap", purchase, "Shop");
    const auto sent = Sent();
    ASSERT_EQ(sent.size(), 3u);
    EXPECT_TRUE(sent[0].Holds("ItemName=money;ItemType=currency;ItemAmount=100;AccrualType=IAPBought;"));
    EXPECT_TRUE(sent[1].Holds("AccrualType=Spent;LocalizedPrice=4.99;LocalizedPriceAmount=0;"));
    EXPECT_TRUE(sent[2].Holds(R"({"Name":"coin","Type":"soft","Amount":100,"IsCurrency":true})"));
    // The text passed along with the spent item must not reach a service in either form.
    for (const LoggedEvent& event : sent) EXPECT_FALSE(event.Holds("secret-order"));
}

// There are two kinds of names. level_complete is sent at every count tried here and gains a
// numbered twin at 25, but not at 26, 125 or 230. watch_rewarded and Won_Races are sent only with
// their number, so 4 videos or 11 races give nothing.
TEST_F(ReportsTest, CountsAreMilestonesAtSomeValues) {
    auto of = &FireBaseCustomEvent::MilestonesOf;
    EXPECT_EQ(of("level_complete", 25), (Names{"level_complete_25", "level_complete"}));
    for (int other : {26, 125, 230}) EXPECT_EQ(of("level_complete", other), Names{"level_complete"});
    EXPECT_EQ(of("watch_interstitial", 35), Names{"watch_interstitial"});
    EXPECT_EQ(of("watch_rewarded", 3), Names{"watch_rewarded_3"});
    EXPECT_EQ(of("watch_rewarded", 4), Names());
    EXPECT_EQ(of("Won_Races", 10), Names{"Won_Races_10"});
    EXPECT_EQ(of("Won_Races", 11), Names());
}

// With 7 as the last opened coin the player is working on 8, so the block normally says Target=8
// and LastTarget=7. Asked for the target just reached, it steps both back by one. A parameter the
// caller already supplies, like MigratedUser here, keeps its value.
TEST_F(ReportsTest, TheBlockCountsTheReachedTargetAsAsked) {
    GlobalVariables::CurrentLevelData = std::make_shared<LevelValuesVirtual>();
    GlobalVariables::CurrentLevelData->LastOpenedCoinNumber = 7;
    EventFunctions::AddProgress = &AddProgressParameters;
    EXPECT_NE(EventFunctions::AddFixedEvents({}).Flat().find("Target=8;LastTarget=7;"), std::string::npos);
    const std::string before = EventFunctions::AddFixedEvents({{"MigratedUser", "kept"}}, true, "01.02.2025").Flat();
    for (const char* part : {"Target=7;LastTarget=6;", "MigratedUser=kept;", "EventDate=01.02.2025;"})
        EXPECT_NE(before.find(part), std::string::npos) << part;
}

struct MissionTest : ReportsTest {
    MissionTest() {
        GameObject::Create("Missions").Add<MissionEventListener>();
        // The stage is set before a start is raised, since the reports name the mission after it:
        // stage 4 is main_4.
        Player::SetCheckPointRealStage(4);
    }
    Names Missions() {
        Names missions;
        for (const LoggedEvent& event : Sent("kestrune")) {
            // Six characters cover main_ and one digit, so these tests have to stay below stage
            // 10. A Kestrune event without a mission name makes substr throw, which fails the
            // test.
            const auto start = event.parameters.find("main_");
            missions.push_back(event.event + ' ' + event.parameters.substr(start, 6));
        }
        return missions;
    }
};

// The first start opens the mission and later starts are silent.
TEST_F(MissionTest, ARealCheckpointEndsAMissionAndStartsTheNext) {
    Raise(EventTypes::GAME_INITIALIZATION_START);
    EXPECT_EQ(Missions(), (Names{"MissionStarted main_4", "MissionStep main_4"}));
    Raise(EventTypes::GAME_INITIALIZATION_START);  // the game was started again
    EXPECT_EQ(Missions(), Names());

    Player::SetSpentMoneyInCheckpoint(30);
    Player::IncreaseAttempt(Player::LevelAttemptTypes::level_up);
    // The stage is already 5 when the event is raised, yet the completed mission must still be
    // reported as main_4.
    Player::SetCheckPointRealStage(5);
    Raise(EventTypes::LEVEL_UP, LevelUpEParams{9, 5, true});
    EXPECT_EQ(Missions(), (Names{"MissionCompleted main_4", "MissionStarted main_5", "MissionStep main_5"}));
    // Money spent and attempts belong to a single mission, so the 30 and the raised attempt count
    // are gone once the next one begins.
    EXPECT_EQ(Player::GetSpentMoneyInCheckpoint(), 0);
    EXPECT_EQ(Player::GetAttemptId(Player::LevelAttemptTypes::level_up), 1);
    // A level-up that is no real checkpoint adds a step and leaves the mission open.
    Raise(EventTypes::LEVEL_UP, LevelUpEParams{10, 5, false});
    EXPECT_EQ(Missions(), Names{"MissionStep main_5"});
}

// The place of the restart decides the report: running out of moves is a failure, leaving through
// the settings is giving up. Both clear the started flag, so the second pass can begin the same
// mission again.
TEST_F(MissionTest, ALostMissionStartsAnew) {
    for (auto [location, report] : {std::pair(RestartLocation::NoMoreMoves, "MissionFailed main_4"),
                                    std::pair(RestartLocation::Settings, "MissionAbandoned main_4")}) {
        Raise(EventTypes::GAME_INITIALIZATION_START);
        Sent();
        RestartEventParameters restart;
        restart.RestartLocation = location;
        Raise(EventTypes::RESTART, restart);
        EXPECT_EQ(Missions(), Names{report});
        EXPECT_FALSE(GameManager::GetMissionStartedOnceForThisCheckpoint());
    }
}

TEST_F(MissionTest, QuittingIsToldBeforeTheGameIsGone) {
    OnQuitEventParameters quit{OnQuitType::OnQuit};
    Raise(EventTypes::ONQUIT, quit);
    // The log is read directly because Sent would flush the queue itself and hide an event still
    // waiting there. The report has to be written by the time Raise returns.
    const auto log = ReadAnalytics(path);
    EXPECT_TRUE(std::ranges::any_of(
        log, [](const LoggedEvent& event) { return event.Holds("Location=LevelQuit;Type=Abandoned;"); }));
}

// A service that refuses everything is nobody else's trouble.
TEST_F(MissionTest, OtherListenersHearTheirEventsAllTheSame) {
    struct Other : Component {
        bool hasHeard = false;
        void OnEnabled() override { Subscribe(EventTypes::REVIVE, this, &Other::Hear); }
        void Hear() { hasHeard = true; }
    };
    auto& other = GameObject::Create("Other").Add<Other>();
    // From here on reporting fails. An exception that got out of Raise would end the test before
    // the other listener is checked.
    services.SetAnswer("analytics", "fail");
    Raise(EventTypes::ExitLevelButtonClicked);
    Raise(EventTypes::REVIVE);
    EXPECT_TRUE(other.hasHeard);
}

using LiveOps = SaveLoadLiveOps;

// A partial completion is a step of the mission, a failure costs an attempt, and a whole streak
// finishes the mission. The failure sets the step to 0 and the attempt to 2; the whole streak then
// moves on to mission 2 and attempt 1.
TEST_F(ReportsTest, AWinStreakIsAMissionOfSteps) {
    GameObject::Create("Bus").Add<GameEventManagerWinStreak>();
    GameObject::Create("Listener").Add<WinstreakEventListener>();
    constexpr auto kStreak = LiveOpsMissionTypes::win_streak;
    auto complete = [](bool isWhole) {
        WinstreakCustomParameters streak;
        streak.IsCompleteWinStreak = isWhole;
        // Only a whole streak carries a gift, so the partial one must be reported with an empty
        // reward list.
        if (isWhole) streak.GiftData = WinStreakGiftData{0, {{WinStreakGiftTypes::GOLD, 50}}};
        Raise(EventTypesWinstreak::COMPLETE, streak);
    };
    complete(false);
    auto sent = Sent();
    EXPECT_TRUE(sent[0].Holds(R"("Reward":[])"));
    EXPECT_TRUE(sent[0].Holds(R"("live_ops_data":{"step":2})"));
    EXPECT_EQ(sent[2].parameters, "StepId=2;MissionId=1;AttemptNum=1;Type=Step;");
    Raise(EventTypesWinstreak::FAILED, WinstreakCustomParameters());
    EXPECT_EQ(LiveOps::GetStepId(kStreak), 0);
    EXPECT_EQ(LiveOps::GetAttemptId(kStreak), 2);
    // Drops the report of the failure, so that the completion is the first entry below.
    Sent();
    complete(true);
    sent = Sent();
    EXPECT_EQ(sent[0].event, "MissionCompleted");
    EXPECT_TRUE(sent[0].Holds(R"({"Name":"money","Type":"soft","Amount":50,"IsCurrency":true})"));
    EXPECT_EQ(LiveOps::GetMissionId(kStreak), 2);
    EXPECT_EQ(LiveOps::GetAttemptId(kStreak), 1);
    EXPECT_EQ(Player::GetStreakRewardTotal(), 1);
}

// Both reports belong to mission 1, with steps 1 and 2, and the mission number stands at 2 only
// afterwards. The prize and its count appear only with the completed spin.
TEST_F(ReportsTest, TheLastSpinOfADayCompletesTheMission) {
    GameObject::Create("Bus").Add<GameEventManagerSpin>();
    GameObject::Create("Listener").Add<SpinEventListener>();
    SpinEventParamaters spin{SpinItemInject{10, "", 3, GiftTypes::time_freeze}};
    Raise(EventTypesSpin::SpinCompleted, spin);
    Raise(EventTypesSpin::SpinFilled, spin);
    Raise(EventTypesSpin::SpinFilled);  // without its record: ignored
    const auto sent = Sent("bytebrew");
    ASSERT_EQ(sent.size(), 2u);
    EXPECT_EQ(sent[0].parameters, "StepId=1;MissionId=1;AttemptNum=1;ItemType=time_freeze;ItemCount=3;Type=Completed;");
    EXPECT_EQ(sent[1].parameters, "StepId=2;MissionId=1;AttemptNum=1;Type=Filled;");
    EXPECT_EQ(LiveOps::GetMissionId(LiveOpsMissionTypes::spin), 2);
}

TEST_F(ReportsTest, CalendarLevelsCountTheirAttemptsEachForItself) {
    GameObject::Create("Bus").Add<GameEventManagerCalendar>();
    GameObject::Create("Listener").Add<CalendarEventListener>();
    auto raise = [this](CustomEventsParameters::EventTypes type, int level) {
        CustomEventsParameters event;
        event.EventType = type;
        event.ChallengeLevelIndex = level;
        Raise(EventTypesCalendar::CUSTOM_EVENT, event);
        // Each call uses up its own reports, and at throws if the event produced none.
        return Sent("bytebrew").at(0);
    };
    using Types = CustomEventsParameters::EventTypes;
    EXPECT_TRUE(raise(Types::PLAY_BUTTON_CLICKED, 4).Holds("Activation=FREE;AttemptNum=1;"));
    // The failure is reported with the attempt it ended, 1, and only then raises the count, so the
    // completion that follows reports 2.
    EXPECT_TRUE(raise(Types::LEVEL_FAILED, 4).Holds("AttemptNum=1;"));
    EXPECT_TRUE(raise(Types::LEVEL_COMPLETED, 4).Holds("AttemptNum=2;"));
    EXPECT_EQ(LiveOps::GetAttemptId(LiveOpsMissionTypes::calendar, "5"), 1);
    // The event is raised without a date, so the report shows the first day a DateTime can hold.
    EXPECT_TRUE(raise(Types::GIFT, 0).Holds("Day=01.01.0001;"));
}

struct AttributionTest : ReportsTest {
    /// The words behind "Status=".
    Names Play(float seconds) {
        // Time passes in steps of one second, the services before the world, so that an answer due
        // in a step is there when the world runs.
        for (; seconds > 0; seconds -= 1) {
            services.Frame(1);
            world.Frame(1);
        }
        Names states;
        // Status= has seven characters, and the word ends at the next semicolon: Status=Retry;
        // gives Retry.
        for (const LoggedEvent& event : Sent("bytebrew"))
            if (const auto at = event.parameters.find("Status="); event.event == "Attribution_ES")
                states.push_back(event.parameters.substr(at + 7, event.parameters.find(';', at) - at - 7));
        return states;
    }
    // The scene is a base class and therefore complete before this member is created in it.
    ABAndAttCustomEvent& reports = GameObject::Create("Attribution").Add<ABAndAttCustomEvent>();
};

// The first question comes too early and is reported as Retry, the next one gets the answer. The
// rest of the minute must stay quiet.
TEST_F(AttributionTest, TheOriginIsToldOnceItIsKnown) {
    reports.SendAttribution();
    EXPECT_EQ(Play(60), (Names{"Retry", "Success"}));
}

// Two retries are followed by a final NetworkNull, and nothing more comes in two minutes.
TEST_F(AttributionTest, NobodyAsksForEverWhereNothingIsKnown) {
    services.SetAnswer("attribution", "none");
    reports.SendAttribution();
    EXPECT_EQ(Play(120), (Names{"Retry", "Retry", "NetworkNull"}));
}

// The device id never arrives, and asking for the record throws during the call instead of
// answering later.
struct BrokenAttribution : services::Attribution {
    void AskDeviceId(std::function<void(const std::string&)>) override {}
    void AskRecord(std::function<void(std::shared_ptr<const services::AttributionRecord>)>) override {
        throw std::runtime_error("no connection");
    }
};

// Unlike a missing answer, an exception is final: there is one Error and no Retry.
TEST_F(AttributionTest, AFailureIsToldOnce) {
    services.attribution = std::make_unique<BrokenAttribution>();
    reports.SendAttribution();
    EXPECT_EQ(Play(60), Names{"Error"});
}

// The last version reported is remembered. The first call reports an installation, a repeat
// reports nothing, and a changed version is reported as an upgrade that names the old one in From.
TEST_F(AttributionTest, AnInstallationAndANewVersionAreToldOnce) {
    auto types = [this] {
        reports.SendABEvents();
        std::string all;
        for (const LoggedEvent& event : Sent("bytebrew"))
            if (event.event == "Game_ES") all += event.parameters;
        return all;
    };
    EXPECT_EQ(types(), "EventDate=30.03.2025;Version=1.0.0;Type=NewInstall;");
    EXPECT_EQ(types(), "");
    services.device.applicationVersion = "1.1.0";
    EXPECT_EQ(types(), "EventDate=30.03.2025;From=1.0.0;Version=1.1.0;Type=Upgrade;");
}

}  // namespace
}  // namespace game

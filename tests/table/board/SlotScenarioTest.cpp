/*
 * Plays through what slots do over time: buying, renting, expiring, merging, wooden covers and
 * restarts. The first tests talk to a Player through commands alone. Those that must reach into
 * live game objects use PlayOpenly, which runs the test again in a child process and gives it an
 * OpenGame there. Begin and Events are templates because both kinds of game offer the same Send.
 */
#include <gtest/gtest.h>
#include <unistd.h>

#include <algorithm>
#include <cstdlib>
#include <filesystem>

#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Files.h"
#include "engine/Saving.h"
#include "playtest/GameView.h"
#include "playtest/Player.h"
#include "playtest/Session.h"
#include "table/board/SlotController.h"
#include "table/board/TableController.h"
#include "table/board/TableManager.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotPlacePoint.h"
#include "table/board/slots/SlotRentable.h"
#include "table/board/slots/SlotSystem.h"
#include "table/board/slots/SlotWood.h"
#include "table/flow/GamePlayUIController.h"
#include "table/flow/PulsingButton.h"

namespace game {
namespace {

using Json = nlohmann::json;
using Names = std::vector<std::string>;

/// The main bus's events since the last look, without those that only report how full the table is.
template <class Game>
Names Events(Game& player) {
    Names names;
    const Json answer = player.Send("events");
    for (const Json& event : answer["events"]) {
        const std::string name = event["event"];
        // Compares the beginnings of names, so the whole families of OPENED_SLOTS and EMPTY_SLOT
        // events are left out.
        if (event["bus"] == "GameEventManager" && !name.starts_with("OPENED_SLOTS") &&
            !name.starts_with("EMPTY_SLOT") && name != "TOUCH_SCREEN_EVENT")
            names.push_back(name);
    }
    return names;
}

template <class Game>
void Begin(Game& player, const std::string& board) {
    // The game answers "board" only once it runs, so the start and a second of play come first.
    // The last line empties the events, and a test begins with a clean list.
    player.Send("tutorial done");
    player.Send("seed 1");
    ASSERT_TRUE(player.Send("start")["ok"]);
    player.Send("run 1");
    ASSERT_TRUE(player.Send("board " + board)["ok"]);
    player.Send("run 1");
    player.Send("events");
}

TEST(SlotScenario, ASlotStaysShutWithoutTheMoney) {
    playtest::Player player;
    // With the shop switched off before the start, the only effect expected of the tap is the
    // event about the money.
    player.Send("remote ShopActive false");
    Begin(player, "[[0],[],[],[]]");
    player.Send("money 10");
    int locked = 0;
    while (player.Send("state")["slots"][locked]["type"] != "SlotLocked") ++locked;
    player.Send("tap slot " + std::to_string(locked));
    player.Send("run 1");
    const Json state = player.Send("state");
    EXPECT_EQ(state["slots"][locked]["type"], "SlotLocked");
    EXPECT_EQ(state["money"], 10);
    EXPECT_EQ(Events(player).front(), "NOT_ENOUGH_MONEY_TO_OPEN_NEW_SLOT");
}

TEST(SlotScenario, AMergeThatOpensAValueSendsOneOfItsCoinsAway) {
    playtest::Player player;
    Begin(player, "[[1,1,1,1,1,1,1,1,1,1],[],[],[]]");
    player.Send("press MergeButton");
    player.Send("run 3");
    // Ten 1s make two 2s, and one of them flies to the targets, so the slot and its record both
    // keep a single 2.
    EXPECT_EQ(player.Send("state")["slots"][0]["coins"], Json::array({2}));
    EXPECT_EQ(player.Send("record")["record"]["Slots"][0]["PlacedCoinIndexes"], Json::array({2}));
    Names events = Events(player);
    // Taken out so that the test does not depend on how often this event is raised.
    std::erase(events, "MERGEABLE_SLOT");
    EXPECT_EQ(events,
              (Names{"SNAPSHOT_INGAME", "MERGE_STARTED", "MERGE_BUTTON_CLICKED_EVENT", "CANCEL_HOLD", "NEW_COIN_OPENED",
                     "LEVEL_COMPLETE", "LEVEL_START", "MERGE_ENDED", "MERGE", "HAS_MERGEABLE_SLOT", "TARGET_REACHED"}));
}

TEST(SlotScenario, ARentedSlotEmptiesItselfWhenItsTimeIsOver) {
    playtest::Player player;
    Begin(player, "[[0,0],[1],[2],[]]");
    player.Send("tap slot 9");
    player.Send("run 1");
    EXPECT_EQ(Events(player), (Names{"RENT_SLOT_OPENED", "SLOTCONTROLLER_RESUBSCRIBE"}));
    // The first two taps carry the 0s into the rented slot. The other two try to put a 1 on them,
    // which must fail.
    for (const char* tap : {"tap slot 0", "tap slot 9", "tap slot 1", "tap slot 9"}) {
        player.Send(tap);
        player.Send("run 1.5");
    }
    EXPECT_EQ(player.Send("state")["slots"][9]["coins"], Json::array({0, 0})) << "another value is refused";

    // About 57 seconds of the rented minute have passed after this. The events so far are dropped,
    // and the next 6 seconds carry the game over the end of the rent.
    player.Send("run 50");
    player.Send("events");
    player.Send("run 6");
    const Json state = player.Send("state");
    EXPECT_EQ(state["slots"][9]["coins"], Json::array());
    EXPECT_EQ(state["slots"][9]["type"], "SlotRentable") << "it is offered again";
    Names events = Events(player);
    std::erase_if(events, [](const std::string& name) { return !name.starts_with("RENT_SLOT"); });
    EXPECT_EQ(events, (Names{"RENT_SLOT_THROWN", "RENT_SLOT_AVAILABLE", "RENT_SLOT_CLOSED"}));
}

TEST(SlotScenario, TheRestOfARentSurvivesTheEndOfTheGame) {
    playtest::Player player;
    Begin(player, "[[0,0],[1],[],[]]");
    player.Send("tap slot 9");
    // Leaves about 1.5 seconds of the minute. A value above 2 after the restart therefore shows
    // that time was added, and the upper limit shows that no new minute began.
    player.Send("run 58.5");
    player.Send("pause");
    player.Send("kill");
    ASSERT_TRUE(player.Send("start")["ok"]);
    float left = player.Send("record")["record"]["Slots"][9]["RentRemainingTimeToClose"];
    EXPECT_GT(left, 2) << "a moment is granted to use the slot";
    EXPECT_LE(left, 5);
}

TEST(SlotScenario, CoinsOutlastTheRentOfTheirSlot) {
    playtest::Player player;
    // No slot is empty and none has a 0 on top that it could share once the last 0 is moved, so
    // the rented coins have nowhere to go when the time is over.
    Begin(player, "[[1,0,0],[1,1,1,1,1,1,1,1,1],[2,2,2,2,2,2,2,2,2,0],[3,3,3,3,3,3,3,3,3,3]]");
    player.Send("tap slot 9");
    player.Send("run 1");
    const auto move = [&player](int from, int to) {
        for (int slot : {from, to}) {
            player.Send("tap slot " + std::to_string(slot));
            player.Send("run 0.3");
        }
        player.Send("run 1");
    };
    move(0, 9);
    player.Send("run 60");
    // The slot still takes coins after its time: the 0 from slot 2 joins the other two.
    move(2, 9);
    ASSERT_EQ(player.Send("state")["slots"][9]["coins"], Json::array({0, 0, 0})) << "nowhere to go";
    player.Send("pause");
    player.Send("kill");
    player.Send("start");
    EXPECT_EQ(player.Send("state")["slots"][9]["coins"], Json::array({0, 0, 0}));
    EXPECT_LE(player.Send("record")["record"]["Slots"][9]["RentRemainingTimeToClose"], 5);
    player.Send("run 6");
    // The last 1 leaves slot 0 and makes it empty, and the waiting coins move there without a tap.
    move(0, 1);
    player.Send("run 3");
    const Json slots = player.Send("state")["slots"];
    EXPECT_EQ(slots[0]["coins"], Json::array({0, 0, 0})) << "the first free slot takes them";
    EXPECT_EQ(slots[9]["type"], "SlotRentable");
}

/// The game within reach of the test, for what no finger can do.
class OpenGame {
public:
    explicit OpenGame(const std::string& home) : _session(home) {}
    Json Send(const std::string& command) { return Json::parse(_session.Run(command)); }
    // Looks the slot up anew on each call, among the slots in play at that moment. An index out of
    // range throws.
    SlotSystem& Slot(int index) { return *TableManager::GetSlotsInPlay()->SlotSystems.at(index); }

private:
    playtest::Session _session;
};

/// Runs such a test in a process of its own, as a game leaves much behind in its process.
void PlayOpenly(const std::string& board, void (*test)(OpenGame&)) {
    // The variable tells the two processes apart. Without it, this is the outer run, which starts
    // the same program again for this one test and passes if the child ends with 0. With it, the
    // code below plays the test.
    if (!std::getenv("PLAYS_OPENLY")) {
        const auto& info = *testing::UnitTest::GetInstance()->current_test_info();
        std::string program = std::filesystem::read_symlink("/proc/self/exe").string();
        std::string name = std::string(info.test_suite_name()) + "." + info.name();
        EXPECT_EQ(std::system(("PLAYS_OPENLY=1 '" + program + "' --gtest_filter=" + name).c_str()), 0);
        return;
    }
    // The process id keeps the folders of tests that run at the same time apart.
    std::string home = testing::TempDir() + "open-game-" + std::to_string(getpid());
    {
        // The inner block ends the game before the saving is finished and the folder removed, so
        // nothing is written to a folder that is already gone.
        OpenGame game(home);
        Begin(game, board);
        test(game);
    }
    engine::Saving::Finish();
    std::filesystem::remove_all(home);
    // _Exit does not flush the streams, so the messages of failed checks would be lost without
    // this.
    std::fflush(nullptr);
    // Leaves without running static destructors or exit handlers over what the game left behind.
    // The exit code is the only result the outer process sees.
    std::_Exit(testing::Test::HasFailure() ? 1 : 0);
}

TEST(SlotInOpenGame, MergesBreakWoodenCoversFromTheTop) {
    PlayOpenly("[[],[],[],[]]", [](OpenGame& game) {
        SlotOpened& covered = *game.Slot(1).SlotOpened;
        // Each pair gives the places covered and the merges needed. Covers of 3 and 2 places leave
        // 5 of the 10 free.
        covered.SlotWood->CreateWoodSlots(covered, {{3, 2}, {2, 1}});
        EXPECT_EQ(covered.GetSlotPlacePointsCount(), 5);
        EXPECT_EQ(GlobalVariables::CurrentLevelData->Slots[1].SlotWoodList.size(), 2u);

        // The first merge breaks the upper cover, which needs only one and gives 2 places back.
        // The second only weakens the lower one, and the third breaks it, which frees the last 3.
        const int places[] = {7, 7, 10};
        for (int left : places) {
            // The event is raised directly, so the covers react without any coins having to merge.
            Raise(EventTypes::MERGE, MergeEventParameters{0, 0, 3});
            game.Send("run 3");
            EXPECT_EQ(covered.GetSlotPlacePointsCount(), left);
        }
        for (int i = 0; i + 1 < 10; ++i)
            EXPECT_GT(covered.slots[i]->Transform().Position().z, covered.slots[i + 1]->Transform().Position().z)
                << "the places are in order";
    });
}

TEST(SlotInOpenGame, ARestartShowsTheTableAsBefore) {
    PlayOpenly("[[],[],[],[]]", [](OpenGame& game) {
        // Opens slots 4 to 8, after which the upper row is in play and the view differs from that
        // of a new table.
        for (int i = 4; i < 9; ++i) {
            game.Send("money 100000");
            game.Send("tap slot " + std::to_string(i));
            game.Send("run 3");
        }
        const auto topRow = playtest::view::SlotPoint(12);
        // ConfirmButton comes twice because the restart takes two confirmations, each with its own
        // press.
        for (const char* button : {"SettingsButton", "RestartButton", "ConfirmButton", "ConfirmButton"}) {
            ASSERT_EQ(game.Send(std::string("press ") + button)["taken"], true) << button;
            game.Send("run 1.5");
        }
        game.Send("run 3");
        ASSERT_EQ(game.Slot(8).GetSlotType(), SlotType::SlotOpened);
        // The slots are still open, and slot 12 must be at the same point of the screen, to within
        // one unit.
        EXPECT_LT(glm::distance(*playtest::view::SlotPoint(12), *topRow), 1);
    });
}

TEST(SlotInOpenGame, ClosingTheStuckPanelDrawsTheEyeToTheRentableSlot) {
    PlayOpenly("[[],[],[],[]]", [](OpenGame& game) {
        // The pulse goes to a different object depending on whether the boosters are active, so
        // the whole scene is played for both.
        for (bool hasBoosters : {true, false}) {
            GlobalVariables::FirebaseRemoteConfigData->InGameBoostersActive = hasBoosters;
            for (const char* command :
                 {"stage 12", "lastopened 20", "money 10", "booster RENT 0", "booster SHUFFLE 0", "booster HAMMER 0",
                  "board [[0,1,0,1,0,1,0,1,0,1],[0,1,0,1,0,1,0,1,0,2],[1,0,1,0,1,0,1,0,1,0],[0,1,0,1,0,1,0,1,2,3]]",
                  "run 3"})
                game.Send(command);
            // All four slots are full with different coins on top (1, 2, 0 and 3), and neither the
            // money nor the boosters offer a way out, so the panel must appear.
            ASSERT_EQ(game.Send("state")["popup"], "NoMoreMovesPanel");
            game.Send("press CloseButton");
            game.Send("run 0.3");
            EXPECT_EQ(game.Send("state")["popup"], nullptr);
            SlotRentable& slot = *game.Slot(9).SlotRentable;
            Component& pulsing = hasBoosters ? static_cast<Component&>(*slot.RentBoosterButton) : slot;
            // A scale other than 1 after 0.3 seconds shows that the pulse is under way.
            EXPECT_NE(pulsing.Transform().LocalScale().x, 1) << hasBoosters;
        }
    });
}

TEST(SlotInOpenGame, ThePointerAtALockedSlotEndsTheShopsPulse) {
    PlayOpenly("[[],[],[],[]]", [](OpenGame& game) {
        InterstitialEventParameters shown;
        shown.InterstitalEventType = InterstitialEventParameters::InterstitialEventTypes::END;
        // Stands in for the end of an advertisement, which is what starts the pulse of the shop
        // offer.
        Raise(EventTypes::INTERSTITIAL, shown);
        game.Send("run 0.5");
        // Held by reference, so the second check sees what the pointer has done to the same tween
        // and not an old copy.
        const Tween& pulse = GamePlayUIController::Instance()->ShopPanelOfferTween;
        ASSERT_TRUE(pulse.IsActive());
        TableManager::Instance()->GetCurrentActiveTable()->ActivationOpenSlotTutorialObject(true);
        EXPECT_FALSE(pulse.IsActive());
    });
}

TEST(SlotInOpenGame, AnExpiredRentLeavesAnArmedFreeMoveAlone) {
    PlayOpenly("[[0,0],[],[],[]]", [](OpenGame& game) {
        game.Send("tap slot 9");
        game.Send("run 1");
        for (const char* tap : {"tap slot 0", "tap slot 9"}) {
            game.Send(tap);
            game.Send("run 1.5");
        }
        GlobalVariables::IsFreeMoveActive = true;
        // Ends the rent at once instead of waiting a minute. While the free move is armed, the
        // coins must stay and the flag must not be touched.
        game.Slot(9).SlotRentable->EndRentTime();
        game.Send("run 1");
        EXPECT_TRUE(GlobalVariables::IsFreeMoveActive);
        EXPECT_EQ(game.Slot(9).SlotRentable->GetFullSlotPlacePointsCount(), 2);
        EXPECT_EQ(game.Slot(9).GetSlotValues().RentRemainingTimeToClose, 0) << "no new minute after a restart";

        GlobalVariables::IsFreeMoveActive = false;
        game.Send("run 1");
        // Once the free move is over, the overdue slot empties itself without a further call.
        EXPECT_EQ(game.Slot(9).SlotRentable->GetFullSlotPlacePointsCount(), 0);
    });
}

TEST(SlotInOpenGame, ABuiltTableOnlyShowsTheRowsInPlay) {
    PlayOpenly("[[],[],[],[]]", [](OpenGame& game) {
        // Slot 10 exists from the beginning but has no size, as its row is not in play yet.
        EXPECT_EQ(game.Slot(10).Transform().LocalScale().x, 0);
        game.Send("money 100000");
        for (int i = 4; i < 9; ++i) {
            game.Send("tap slot " + std::to_string(i));
            game.Send("run 1.5");
        }
        // With slots 4 to 8 bought, the row of slots 10 to 14 has grown to full size.
        for (int i = 10; i < 15; ++i) EXPECT_EQ(game.Slot(i).Transform().LocalScale().x, 1);
    });
}

}  // namespace
}  // namespace game

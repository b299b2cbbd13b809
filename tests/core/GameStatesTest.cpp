/*
 * Tests how GameStateManager reports changes of state, how long its history is and how it goes
 * back. StatesScene adds a manager to the core scene, and Enter walks it through a list of states.
 * Hearer notes both its direct callbacks and the event in one journal, which makes their order
 * visible.
 */
#include <gtest/gtest.h>

#include "core/CoreScene.h"
#include "core/GameStateDependency.h"
#include "core/GameStateManager.h"
#include "core/events/GameEvents.h"

namespace game {
namespace {

using enum GameStates;
using History = std::deque<GameStates>;

struct Hearer : GameStateDependency {
    void OnStateChangeCallback(GameStates state) override { Note(EnumName(state)); }
    void OnStateChangePlayingCallback() override { Note("playing"); }
    void OnEvent(const GameStateChangedEParams& change) {
        // Written as "old>new", to tell the event from the callbacks, which note a single name.
        Note(std::string(EnumName(change.PreviousGameState)) + ">" + std::string(EnumName(change.GameState)));
    }
    static void Note(std::string_view what) { journal.emplace_back(what); }
};

struct StatesScene : CoreScene {
    GameStateManager& states = GameObject::Create("states").Add<GameStateManager>();
    void Enter(std::initializer_list<GameStates> all) {
        for (GameStates state : all) states.ChangeState(state);
    }
};

TEST(GameStates, DependenciesHearBeforeTheEventAndEvenWhileHidden) {
    StatesScene scene;
    auto& hearer = GameObject::Create("hearer").Add<Hearer>();
    // The event needs its own subscription; the callbacks come through the base class.
    Subscribe(EventTypes::GAME_STATE_CHANGED, &hearer, &Hearer::OnEvent);
    scene.Frame();
    hearer.Object().SetActive(false);
    // Entering the same state again is reported as a change too, from the state to itself.
    scene.Enter({PLAYING, CHALLENGE_MODE, CHALLENGE_MODE});
    EXPECT_EQ(TakeNotes(), (Notes{"PLAYING", "playing", "MAIN_MENU>PLAYING", "CHALLENGE_MODE", "PLAYING>CHALLENGE_MODE",
                                  "CHALLENGE_MODE", "CHALLENGE_MODE>CHALLENGE_MODE"}));
}

TEST(GameStates, TheHistoryKeepsTheNewestTen) {
    StatesScene scene;
    // Eleven states go in, so the oldest, PAUSE, drops out. Index 0 is the newest.
    scene.Enter({PAUSE, PLAYING, PLAYING, PLAYING, PLAYING, PLAYING, PLAYING, PLAYING, PLAYING, TUTORIAL, SETTINGS});
    EXPECT_EQ(scene.states.GameStatesCount(), 10);
    EXPECT_EQ(scene.states.GetGameStateLevelBased(0), SETTINGS);
    EXPECT_EQ(scene.states.GetGameStateLevelBased(9), PLAYING);
}

TEST(GameStates, ReturningGoesBackOneState) {
    StatesScene scene;
    // With nothing to go back to, this must leave no trace in the history checked below.
    scene.states.ReturnPreviousState();
    scene.Enter({MAIN_MENU, PLAYING, LEVEL_COMPLETE});
    scene.states.ReturnPreviousState();
    EXPECT_EQ(scene.states.GetCurrentGameState(), PLAYING);
    EXPECT_EQ(scene.states.GetPreviousGameState(), LEVEL_COMPLETE);
    // The state that was left is gone from the history but is still known as the previous one.
    EXPECT_EQ(scene.states.GetGameStates(), (History{PLAYING, MAIN_MENU}));
}

}  // namespace
}  // namespace game

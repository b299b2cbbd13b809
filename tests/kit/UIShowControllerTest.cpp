/*
 * Checks the order in which the popup queue shows its panels and when it holds them back. The
 * fixture sets up the event, state and queue objects in a scene of their own; a test then offers
 * panels that start hidden, closes them or raises events, and looks at which are active. The
 * number given with an offer is its priority, the smaller going first; the flag after it lets a
 * panel cover the one showing, and a list of states, when given, limits where it may show.
 */
#include "kit/UIShowController.h"

#include <gtest/gtest.h>

#include "core/GameStateManager.h"
#include "core/events/GameEvents.h"
#include "engine/Scene.h"
#include "kit/QueuedPanel.h"

namespace game {
namespace {

class UIShowControllerTest : public testing::Test {
protected:
    // Members are built before this body runs, so the scene exists by the time the objects are
    // created.
    UIShowControllerTest() {
        GameObject::Create("GameEventManager").Add<GameEventManager>();
        GameObject::Create("GameStateManager").Add<GameStateManager>();
        queue = &GameObject::Create("UIShowController").Add<UIShowController>();
    }

    QueuedPanel& AddPanel(const char* name) {
        // The object is switched off before the component is added, so a panel stays hidden until
        // something activates it.
        GameObject& object = GameObject::CreateUI(name, nullptr, [name](GameObject& o) {
            o.SetActive(false);
            o.Add<QueuedPanel>(name);
        });
        QueuedPanel& panel = *object.Get<QueuedPanel>();
        return panel;
    }
    // No test creates a panel of this name. The event alone prompts the queue to look again at
    // what is waiting.
    static void CloseAnyPanel() {
        Raise(EventTypes::UI_ACTIVATION, UIActivationEventParameters("SettingsPanel", UIActivation::Closed));
    }
    static bool Shows(const QueuedPanel& panel) { return panel.Object().ActiveSelf(); }

    engine::Scene scene;
    UIShowController* queue = nullptr;
};

TEST_F(UIShowControllerTest, ALonePopupShowsAtOnceAndOthersFollowByPriority) {
    QueuedPanel &first = AddPanel("first"), &later = AddPanel("later"), &sooner = AddPanel("sooner"),
                &equal = AddPanel("equal");
    // The first offer meets an empty queue and shows at once, although 4 is the largest number
    // here. The waiting list keeps the order of offering, while showing goes by priority: 1, then
    // the equal 1 offered after it, then 3.
    queue->AddOffer(&first, 4, false);
    queue->AddOffer(&later, 3, false);
    queue->AddOffer(&sooner, 1, false);
    queue->AddOffer(&equal, 1, false);
    EXPECT_EQ(queue->GetWaiting(), (std::vector<std::string>{"later", "sooner", "equal"}));
    EXPECT_TRUE(Shows(first));
    EXPECT_FALSE(Shows(sooner));
    first.OnClickCloseButton();
    EXPECT_TRUE(Shows(sooner));
    sooner.ChangeActivation(false);
    EXPECT_TRUE(Shows(equal));
    equal.ChangeActivation(false);
    EXPECT_TRUE(Shows(later));
    later.ChangeActivation(false);
    EXPECT_FALSE(queue->IsShowingUI());
}

TEST_F(UIShowControllerTest, EntriesForAnyStateComeBeforeThoseForOne) {
    QueuedPanel &menuOnly = AddPanel("menuOnly"), &any = AddPanel("any"), &playing = AddPanel("playing");
    // The panel for any state has priority 1000 and is offered last, yet it goes before both
    // entries with 0 that are bound to a state.
    queue->AddOffer(&playing, 0, false, {GameStates::PLAYING});
    queue->AddOffer(&menuOnly, 0, false, {GameStates::MAIN_MENU});
    queue->AddOffer(&any, 1000, false);
    EXPECT_FALSE(Shows(any));  // others wait, so it waits too
    CloseAnyPanel();
    EXPECT_TRUE(Shows(any));
    any.ChangeActivation(false);
    EXPECT_TRUE(Shows(menuOnly));
    menuOnly.ChangeActivation(false);
    EXPECT_FALSE(Shows(playing));
    GameStateManager::Instance()->ChangeState(GameStates::PLAYING);
    EXPECT_TRUE(Shows(playing));
}

TEST_F(UIShowControllerTest, AnUrgentPopupCoversTheCurrentOneWhichComesBack) {
    QueuedPanel &normal = AddPanel("normal"), &urgent = AddPanel("urgent");
    int shows = 0;
    normal.OnShowAction = [&shows] { ++shows; };
    queue->AddOffer(&normal, 2, false);
    // Its 3 ranks behind the 2 that is showing; only the flag lets it cover. The normal panel
    // stays active beneath, and its show action runs a second time when the urgent one closes.
    queue->AddOffer(&urgent, 3, true);
    EXPECT_TRUE(Shows(normal) && Shows(urgent));
    urgent.ChangeActivation(false);
    EXPECT_EQ(shows, 2);
    EXPECT_TRUE(queue->IsShowingUI());
}

TEST_F(UIShowControllerTest, NothingCoversTheChangeOfTables) {
    QueuedPanel &offer = AddPanel("offer"), &urgent = AddPanel("urgent"), &reward = AddPanel("reward");
    GameStateManager::Instance()->ChangeState(GameStates::TABLE_CHANGING);
    queue->AddOffer(&offer, 0, false);
    queue->AddOffer(&urgent, 1, true);
    queue->AddOffer(&reward, -1, false);
    CloseAnyPanel();
    EXPECT_FALSE(Shows(offer) || Shows(urgent) || Shows(reward));
    // Leaving the state is enough to start the queue again, and -1 goes before 0 and 1.
    GameStateManager::Instance()->ChangeState(GameStates::PLAYING);
    EXPECT_TRUE(Shows(reward));
}

TEST_F(UIShowControllerTest, APopupLeavesTheQueueBeforeItSaysThatItClosed) {
    QueuedPanel& panel = AddPanel("panel");
    int removals = 0;
    panel.OnRemoveAction = [&] {
        ++removals;
        EXPECT_FALSE(queue->IsInQueue(&panel));
    };
    queue->AddOffer(&panel, 0, true);
    EXPECT_TRUE(queue->IsInQueue(&panel));
    panel.ChangeActivation(false);
    // Closing a closed panel must not report a second removal.
    panel.ChangeActivation(false);
    EXPECT_EQ(removals, 1);
}

TEST_F(UIShowControllerTest, ADestroyedPopupDoesNotBlockTheQueue) {
    QueuedPanel &gone = AddPanel("gone"), &next = AddPanel("next");
    queue->AddOffer(&gone, 0, true);
    queue->AddOffer(&next, 1, false);
    gone.Object().Destroy();
    scene.Frame();
    EXPECT_TRUE(Shows(next));
}

TEST_F(UIShowControllerTest, APanelGrowsToItsFullSize) {
    QueuedPanel& panel = AddPanel("panel");
    GameObject& body = GameObject::CreateUI("Body", &panel.Object());
    // Set before activation, because the starting scale of 0.75 is already expected right after
    // it.
    panel.popUpBackground = &body;
    panel.ChangeActivation(true);
    EXPECT_FLOAT_EQ(body.Transform().LocalScale().x, 0.75f);
    scene.Run(0.3f);
    EXPECT_FLOAT_EQ(body.Transform().LocalScale().x, 1);
}

}  // namespace
}  // namespace game

/*
 * Checks the life of objects and components: when their hooks run, when destruction takes effect,
 * what happens to references, and how poses and rectangles follow their parents. Reporter
 * components write each hook into the shared journal, and TakeNotes reads and empties it between
 * steps. Loading a scene and destroying an object are requests that a following Frame carries out,
 * whereas hiding and showing act inside the call.
 */
#include <gtest/gtest.h>

#include "engine/Scene.h"

namespace engine {
namespace {

TEST(Objects, AnArrivingSceneCreatesAllThenEnablesAllThenRunsFirstFrames) {
    Scene scene;
    Scenes::Add(2, "GameScene", [] {
        GameObject::Create("a", nullptr, [](GameObject& a) {
            a.Add<Reporter>("a");
            GameObject::Create("b", &a).Add<Reporter>("b").notesFrames = true;
        });
        GameObject::Create("hidden", nullptr, [](GameObject& c) { c.SetActive(false), c.Add<Reporter>("c"); });
    });
    // Loading is only asked for here, and the setup runs in the next frame. That frame creates and
    // enables, and the first frame hooks follow one frame later. The component c leaves no note
    // because its object is hidden from the start.
    Scenes::Load("GameScene");
    EXPECT_TRUE(TakeNotes().empty());
    scene.Frame();
    EXPECT_EQ(TakeNotes(), (Notes{"a:created", "b:created", "a:enabled", "b:enabled"}));
    scene.Frame();
    EXPECT_EQ(TakeNotes(), (Notes{"a:first", "b:first", "b:frame"}));
}

TEST(Objects, HidingAndShowingRunsHooksInsideTheCallAndOnlyOnce) {
    Scene scene;
    auto& parent = GameObject::Create("parent");
    // Hidden before the component is added, so even the created hook waits until the object is
    // first shown.
    auto& child = GameObject::Create("child", &parent, [](GameObject& o) { o.SetActive(false), o.Add<Reporter>("x"); });
    EXPECT_TRUE(TakeNotes().empty());
    child.SetActive(true);
    EXPECT_EQ(TakeNotes(), (Notes{"x:created", "x:enabled"}));
    parent.SetActive(false);
    parent.SetActive(false);
    EXPECT_EQ(TakeNotes(), (Notes{"x:disabled"}));
    // The parent is already hidden, so this causes no hook, but it keeps the child hidden when the
    // parent is shown again.
    child.SetActive(false);
    parent.SetActive(true);
    EXPECT_TRUE(TakeNotes().empty());
}

TEST(Objects, AComponentMayHideItsParentWhileItIsBeingHidden) {
    struct Hider : Component {
        void OnDisabled() override { Object().Parent()->SetActive(false); }
    };
    Scene scene;
    auto& parent = GameObject::Create("parent");
    parent.Add<Reporter>("parent");
    auto& child = GameObject::Create("child", &parent);
    // Added before the Reporter so that its hook runs first. It hides the parent in the middle of
    // hiding the child, so the parent's note comes first and the child's still comes just once.
    child.Add<Hider>();
    child.Add<Reporter>("child");
    TakeNotes();
    child.SetActive(false);
    EXPECT_EQ(TakeNotes(), (Notes{"parent:disabled", "child:disabled"}));
}

TEST(Objects, DestructionWaitsForTheEndOfTheFrameAndEmptiesReferences) {
    Scene scene;
    auto& object = GameObject::Create("coin");
    Ref<Reporter> reporter = &object.Add<Reporter>("x");
    TakeNotes();
    // The object stays usable until the end of the frame and even gets its first frame hook. After
    // that the reference tests false, and using it throws instead of touching freed memory.
    object.Destroy();
    EXPECT_TRUE(reporter);
    scene.Frame();
    EXPECT_FALSE(reporter);
    EXPECT_THROW(reporter->Note("gone"), MissingObject);
    EXPECT_EQ(TakeNotes(), (Notes{"x:first", "x:disabled", "x:destroyed"}));
}

TEST(Objects, AnObjectAndItsParentMayEndInOneFrame) {
    Scene scene;
    auto& table = GameObject::Create("table");
    auto& coin = GameObject::Create("coin", &table);
    coin.Add<Reporter>("x");
    scene.Frame();
    TakeNotes();
    // The coin is due to end on its own account and as a child of the table, yet its hooks must
    // run once.
    coin.Destroy();
    table.Destroy();
    scene.Frame();
    EXPECT_EQ(TakeNotes(), (Notes{"x:disabled", "x:destroyed"}));
}

TEST(Objects, ARecycledObjectIsGoneForThoseWhoKnewItBefore) {
    Scene scene;
    auto& object = GameObject::Create("coin");
    auto& component = object.Add<Reporter>("x");
    Ref<Reporter> before = &component;
    // The object stays in memory, but references taken earlier become empty as if it had been
    // destroyed. One taken afterwards from the same address is valid.
    object.Recycle();
    Ref<Reporter> after = &component;
    EXPECT_FALSE(before);
    EXPECT_TRUE(after);

    GameObject::Create("ice", &object).Destroy();
    // Recycling must not call off a destruction already asked for, so the child is gone after the
    // frame.
    object.Recycle();
    scene.Frame();
    EXPECT_FALSE(object.Find("ice")) << "what was to be destroyed still is";
}

struct Lonely : Singleton<Lonely> {
    // Notes whether the singleton can still be found while it is being disabled. When its scene
    // ends the answer is no, so code that runs then must be ready for a null instance.
    void OnDisabled() override { journal.push_back(Instance() ? "known" : "unknown"); }
};

TEST(Objects, ASingletonIsFoundHiddenAndNotInASceneThatEnds) {
    Scene scene;
    Scenes::Add(0, "empty", [] {});
    GameObject::Create("one", nullptr, [](GameObject& o) { o.SetActive(false), o.Add<Lonely>(); });
    ASSERT_TRUE(Lonely::Instance());
    // It has to be shown once, because a component that was never enabled gets no disabled hook
    // and the journal would stay empty.
    Lonely::Instance()->Object().SetActive(true);
    Scenes::Load(0);
    scene.Frame();
    EXPECT_EQ(TakeNotes(), (Notes{"unknown"}));
    EXPECT_FALSE(Lonely::Instance());
}

TEST(Objects, OnlyWhatIsKeptSurvivesASceneLoad) {
    Scene scene;
    Scenes::Add(0, "empty", [] {});
    Ref<GameObject> kept = &GameObject::Create("kept"), lost = &GameObject::Create("lost");
    kept->KeepAcrossScenes();
    Scenes::Load(0);
    scene.Frame();
    EXPECT_TRUE(kept);
    EXPECT_FALSE(lost);
}

TEST(Objects, AFailingHookEndsOnlyItself) {
    struct Broken : Component {
        void OnFrame() override { throw std::runtime_error("as expected"); }
    };
    Scene scene;
    GameObject::Create("broken").Add<Broken>();
    GameObject::Create("fine").Add<Reporter>("fine").notesFrames = true;
    TakeNotes();
    // Two frames. The broken component throws in both, and the one created after it still gets its
    // first frame hook and both of its frames.
    scene.Run(2 / 60.0f);
    EXPECT_EQ(TakeNotes(), (Notes{"fine:first", "fine:frame", "fine:frame"}));
}

TEST(Poses, KeepTheirWorldPlaceWhenTheParentChanges) {
    Scene scene;
    auto& parent = GameObject::Create("parent");
    parent.Transform().SetLocalPosition({1, 2, 3});
    parent.Transform().SetLocalEulerAngles({0, 90, 0});
    parent.Transform().SetLocalScale(2);
    auto& child = GameObject::Create("child");
    child.Transform().SetPosition({5, 5, 5});
    // The local pose is recomputed so that the world position stays at (5, 5, 5) although the
    // parent is moved, turned and doubled in size. Moving the parent by 1 in x then carries the
    // child to (6, 5, 5).
    child.SetParent(&parent);
    EXPECT_LT(glm::distance(child.Transform().Position(), vec3(5)), 1e-4f);
    parent.Transform().SetLocalPosition({2, 2, 3});
    EXPECT_LT(glm::distance(child.Transform().Position(), vec3(6, 5, 5)), 1e-4f);
}

TEST(Poses, RectanglesFollowTheirAnchors) {
    Scene scene;
    UIRect& canvas = GameObject::CreateUI("canvas").Rect();
    canvas.SetSizeDelta({1000, 2000});
    UIRect& corner = GameObject::CreateUI("corner", &canvas.Owner()).Rect();
    corner.SetAnchor({1, 1});
    corner.SetPivot({1, 1});
    corner.SetAnchoredPosition({-10, -20});
    // The canvas is centered on the origin, so its upper right corner is at (500, 1000), and the
    // offset (-10, -20) leads to (490, 980).
    EXPECT_EQ(vec2(corner.Position()), vec2(490, 980));
    UIRect& filling = GameObject::CreateUI("filling", &canvas.Owner()).Rect();
    // The margin of 100 is on the left and the one of 50 at the top: the size becomes 900 by 1950,
    // and the lower left corner moves from (-500, -1000) to (-400, -1000).
    filling.Stretch(100, 0, 0, 50);
    EXPECT_EQ(filling.Size(), vec2(900, 1950));
    EXPECT_EQ(vec2(filling.Position()) + filling.Min(), vec2(-400, -1000));
}

}  // namespace
}  // namespace engine

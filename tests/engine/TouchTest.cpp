/*
 * Checks ray casts against box colliders, and how pointer and text input is handed out frame by
 * frame. The ray tests place boxes and then ask for hits, also after hiding, turning or scaling a
 * box with no frame in between. The input tests feed events first and then step frames, and they
 * reset the shared input state at both ends.
 */
#include <gtest/gtest.h>

#include "engine/Input.h"
#include "engine/Scene.h"
#include "engine/physics/Collider.h"

namespace engine {

namespace {

GameObject& AddBox(vec3 position, int layer, vec3 size = vec3(1)) {
    return GameObject::Create("Box", nullptr, [&](GameObject& object) {
        object.Layer = layer;
        object.Transform().SetLocalPosition(position);
        object.Add<Collider>(size);
    });
}

}  // namespace

TEST(Raycast, HitsTheNearestShownBoxOfTheMask) {
    Scene scene;
    GameObject& near = AddBox({0, 0, 3}, 1);
    GameObject& far = AddBox({0, 0, 6}, 2);
    scene.Frame();
    // The direction has a length of 2 on purpose: distances must still come out in world units.
    // The near box is centered at z = 3 with half a size of 0.5, so it is hit at 2.5, and a ray of
    // length 2.4 falls short.
    const auto cast = [](int mask, float length = 100) { return Raycast({0, 0, 0}, {0, 0, 2}, length, mask); };
    const RayHit hit = cast(LayerMask(1) | LayerMask(2));
    EXPECT_EQ(hit.object, &near);
    EXPECT_FLOAT_EQ(hit.distance, 2.5f);
    EXPECT_EQ(cast(LayerMask(2)).object, &far);
    EXPECT_FALSE(cast(LayerMask(3)));
    EXPECT_FALSE(cast(LayerMask(1), 2.4f));
    near.SetActive(false);
    EXPECT_EQ(cast(LayerMask(1) | LayerMask(2)).object, &far);
}

TEST(Raycast, BoxesTurnAndGrowWithTheirObjects) {
    Scene scene;
    GameObject& plank = AddBox({0, 0, 5}, 0, {4, 1, 0.2f});
    scene.Frame();
    // The mask 1 holds just the bit of layer 0, where the plank is.
    const auto hits = [](float x, float y) { return static_cast<bool>(Raycast({x, y, 0}, {0, 0, 1}, 100, 1)); };
    EXPECT_TRUE(hits(1.8f, 0));
    EXPECT_FALSE(hits(0, 1.8f));
    // The plank reaches 2 to each side in x and 0.5 in y, and a quarter turn about z swaps the
    // two.
    plank.Transform().SetLocalEulerAngles({0, 0, 90});
    EXPECT_FALSE(hits(1.8f, 0));
    EXPECT_TRUE(hits(0, 1.8f));
    // Scaling acts along the plank's own axes. Its y now lies along the world's x, where it
    // reaches 0.5 * 3 = 1.5, enough for the ray at 1.4.
    plank.Transform().SetLocalScale({1, 3, 1});
    EXPECT_TRUE(hits(1.4f, 0));
}

TEST(Input, AShortTapIsSeenInTwoFrames) {
    Input::Reset();
    // Press, move and release all arrive before one frame. They are spread over two frames, so the
    // press is seen at (5, 6), where it happened, and the release at (9, 9).
    Input::FeedPointer({5, 6}, true);
    Input::FeedPointer({9, 9}, true);
    Input::FeedPointer({9, 9}, false);
    Input::NextFrame();
    EXPECT_TRUE(Input::WentDown());
    EXPECT_EQ(Input::Pointer(), vec2(5, 6));
    Input::NextFrame();
    EXPECT_TRUE(Input::WentUp());
    EXPECT_EQ(Input::Pointer(), vec2(9, 9));
    Input::NextFrame();
    EXPECT_FALSE(Input::WentUp() || Input::WentDown() || Input::IsDown());
    Input::FeedText("ż");
    Input::NextFrame();
    EXPECT_EQ(Input::Typed(), "ż");
    Input::NextFrame();
    EXPECT_EQ(Input::Typed(), "");
    Input::Reset();
}

}  // namespace engine

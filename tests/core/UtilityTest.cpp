#include "core/Utility.h"

#include <gtest/gtest.h>

#include "core/CoreScene.h"

namespace game {
namespace {

TEST(Utility, ShortensNumbers) {
    EXPECT_EQ(Utility::AbbreviateNumber(1500), "1.5K");
    EXPECT_EQ(Utility::AbbreviateNumber(999), "999");
    EXPECT_EQ(Utility::AbbreviateNumber(-2e6f), "-2M");
    EXPECT_EQ(Utility::AbbreviateNumber(0), "0");
}

// Read back from the rotation, the angle would stop at a right angle.
TEST(Utility, SpinsAllTheWayRoundWhileLeaning) {
    CoreScene scene;
    Pose& pose = GameObject::Create("top").Transform();
    for (int step = 0; step < 270; ++step) {
        scene.Frame();
        Utility::ObjectRotator(pose, 60, Utility::Y, {30, 0, 0});
    }
    const vec3 ahead = pose.Rotation() * vec3(0, 0, 1);
    EXPECT_NEAR(ahead.x, -std::cos(glm::radians(30.0f)), 0.01f);
    EXPECT_NEAR(ahead.y, -0.5f, 0.01f);
}

}  // namespace
}  // namespace game

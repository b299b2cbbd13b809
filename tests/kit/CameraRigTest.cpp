/*
 * Hands touches straight to the camera's controller and reads the outcome from its position and
 * from the zoom of CameraFollow. The expected numbers rest on the screen of 1000 by 2000 and the
 * greatest zoom of 20 that FreeCamera sets. Two further tests check how Utility shortens numbers
 * and turns an object.
 */
#include <gtest/gtest.h>

#include "core/CoreScene.h"
#include "core/Utility.h"
#include "engine/render/Screen.h"
#include "kit/camera/CameraFollow.h"
#include "kit/camera/CameraParentController.h"

namespace game {
namespace {

// The scene is the base, so it is built before the constructor creates objects in it.
struct FreeCamera : CoreScene {
    FreeCamera() {
        GameObject& object = GameObject::Create("camera");
        parent = &object.Add<CameraParentController>();
        follow = &GameObject::Create("follower", &object).Add<CameraFollow>();
        follow->Target = &object;
        follow->SetCameraZoomMaxValue(20);
        Screen::SetSize({1000, 2000});
    }
    CameraParentController* parent;
    CameraFollow* follow;
};

TEST(FreeCamera, AFingerDragsTheTableAlong) {
    FreeCamera camera;
    GlobalVariables::GameData->Settings.CameraMoveMin = 10;
    camera.parent->MoveWithTouch(TouchPhase::Began, {500, 500});
    camera.parent->MoveWithTouch(TouchPhase::Moved, {600, 700});
    // The camera moves against the finger: 100 to the right and 200 up become -1 and -2.
    EXPECT_EQ(camera.parent->Transform().Position(), vec3(-1, 0, -2));
    // Leaving the play ends the drag, so the next move must not shift the camera.
    camera.parent->OnStateChangeCallback(GameStates::SETTINGS);
    camera.parent->MoveWithTouch(TouchPhase::Moved, {0, 0});
    EXPECT_EQ(camera.parent->Transform().Position(), vec3(-1, 0, -2));
}

TEST(FreeCamera, PinchesAndTapsZoom) {
    FreeCamera camera;
    camera.parent->InputInterpretor({0, 0}, {0, 600}, TouchPhase::Began);
    camera.parent->InputInterpretor({0, 0}, {0, 400}, TouchPhase::Moved);
    // The zoom is a share of the greatest value: 0.4 of 20 gives the offset of 8.
    EXPECT_FLOAT_EQ(camera.follow->ZoomOutCurrentValue, 0.4f);
    EXPECT_FLOAT_EQ(camera.follow->ZoomOutOffsetCurrent(), 8);
    // A full zoom goes to the limit from anywhere below it, and from the limit back to 0.
    camera.parent->ZoomFull({0, 0});
    EXPECT_FLOAT_EQ(camera.follow->ZoomOutOffsetCurrent(), 20);
    camera.parent->ZoomFull({0, 0});
    EXPECT_FLOAT_EQ(camera.follow->ZoomOutOffsetCurrent(), 0);
}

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
    // At 60 degrees a second, 270 frames of a sixtieth make 270 degrees. Ahead then points along
    // negative x, shortened to cos 30 by the lean, which also lowers it by sin 30 = 0.5.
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

/*
 * Moves and zooms the free camera with made-up touches and compares its position and zoom with
 * fixed numbers. One component turns touches into movement and passes zooming on to the follower,
 * which turns a zoom share into an offset.
 */
#include <gtest/gtest.h>

#include "core/CoreScene.h"
#include "engine/render/Screen.h"
#include "features/devtools/camera/CameraFollow.h"
#include "features/devtools/camera/CameraParentController.h"

namespace game {
namespace {

struct FreeCamera : CoreScene {
    FreeCamera() {
        GameObject& object = GameObject::Create("camera");
        parent = &object.Add<CameraParentController>();
        follow = &GameObject::Create("follower", &object).Add<CameraFollow>();
        // The follower is both a child of the camera object and set to target it. A maximum zoom
        // of 20 and a screen of 1000 by 2000 give the tests round numbers.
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
    // The camera moves against the finger, so the table seems to follow it: 100 pixels right and
    // 200 up the second axis become -1 in x and -2 in z.
    EXPECT_EQ(camera.parent->Transform().Position(), vec3(-1, 0, -2));
    camera.parent->OnStateChangeCallback(GameStates::SETTINGS);
    // Once the game is in its settings, a move of the same finger changes nothing.
    camera.parent->MoveWithTouch(TouchPhase::Moved, {0, 0});
    EXPECT_EQ(camera.parent->Transform().Position(), vec3(-1, 0, -2));
}

TEST(FreeCamera, PinchesAndTapsZoom) {
    FreeCamera camera;
    camera.parent->InputInterpretor({0, 0}, {0, 600}, TouchPhase::Began);
    camera.parent->InputInterpretor({0, 0}, {0, 400}, TouchPhase::Moved);
    EXPECT_FLOAT_EQ(camera.follow->ZoomOutCurrentValue, 0.4f);
    // Fingers that close from 600 to 400 pixels apart zoom out by 0.4, and 0.4 of the maximum 20
    // is 8.
    EXPECT_FLOAT_EQ(camera.follow->ZoomOutOffsetCurrent(), 8);
    camera.parent->ZoomFull({0, 0});
    EXPECT_FLOAT_EQ(camera.follow->ZoomOutOffsetCurrent(), 20);
    // From a partial zoom the first call goes to the full 20; from there the next one returns to
    // 0.
    camera.parent->ZoomFull({0, 0});
    EXPECT_FLOAT_EQ(camera.follow->ZoomOutOffsetCurrent(), 0);
}

}  // namespace
}  // namespace game

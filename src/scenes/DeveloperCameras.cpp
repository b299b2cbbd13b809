/*
 * Creates the two developer cameras and the CameraManager that holds pointers to them. Both rigs
 * start inactive and take their settings from the CameraValues kept by SaveLoadController, which
 * therefore has to exist before AddDeveloperCameras runs. The manager is made last because it
 * needs both finished rigs.
 */
#include "core/SaveLoadController.h"
#include "engine/physics/Collider.h"
#include "engine/render/Camera.h"
#include "features/devtools/LookAround.h"
#include "features/devtools/camera/CameraFollow.h"
#include "features/devtools/camera/CameraManager.h"
#include "features/devtools/camera/CameraStates.h"
#include "features/devtools/camera/TargetCamera.h"
#include "scenes/DeveloperTools.h"
#include "table/board/BoardLayers.h"

namespace game {

namespace {

GameObject& AddFreeCamera(const CameraValues& values) {
    return GameObject::Create("FreeCamera", nullptr, [&values](GameObject& object) {
        // Switched off before any component is added, so the rig is put together while inactive
        // and its camera doesn't compete with the game's own.
        object.SetActive(false);
        auto& parent = object.Add<CameraParentController>();
        parent.CameraMoveFactor = values.freeCameraCameraMoveFactor;
        parent.MoveFactor = values.freeCameraMoveFactor;
        // Open and locked slots are on separate layers, so the mask joins the two.
        parent.LayerMask = LayerMask(SlotOpenedLayer) | LayerMask(SlotLockedLayer);
        object.Add<LookAround>();
        // The camera isn't on the object that gets the movement settings but on a child that
        // follows it, with its own offset, angles and speed.
        GameObject::Create("Follower", &object, [&](GameObject& follower) {
            auto& follow = follower.Add<CameraFollow>();
            follow.Target = &object;
            follow.PositionOffset = values.freeCameraPositionOffset.GetVector3();
            follow.Angles = values.freeCameraAngles.GetVector3();
            follow.Speed = values.freeCameraSpeed;
            follower.Add<Camera>();
        });
    });
}

GameObject& AddTargetCamera(const CameraValues& values) {
    // A fixed point for the camera to aim at; nothing here moves it from where it's created.
    GameObject& middle = GameObject::Create("MiddleOfTable");
    return GameObject::Create("TargetCamera", nullptr, [&](GameObject& object) {
        object.SetActive(false);
        auto state = std::make_shared<SimpleFollow>();
        state->posOffset = values.targetCameraPosOffset.GetVector3();
        state->lookOffset = values.targetCameraLookOffset.GetVector3();
        state->followSpeed = values.targetCameraFollowSpeed;
        state->lookSpeed = values.targeteCameraLookSpeed;
        auto& rig = object.Add<TargetCamera>();
        rig.Target = &middle;
        rig.State = state;
        // The pivot starts at the offset that the follow state uses, so the camera begins in its
        // place instead of gliding there. Its angles are the free camera's, so changing that
        // setting turns both rigs.
        rig.Pivot = &GameObject::Create("Pivot", &object, [&](GameObject& pivot) {
            pivot.Transform().SetLocalPosition(state->posOffset);
            pivot.Transform().SetLocalEulerAngles(values.freeCameraAngles.GetVector3());
            pivot.Add<Camera>();
        });
    });
}

}  // namespace

void AddDeveloperCameras() {
    const CameraValues& values = SaveLoadController::Instance()->Cameras;
    GameObject& free = AddFreeCamera(values);
    GameObject& target = AddTargetCamera(values);
    GameObject::Create("CameraManager", nullptr, [&](GameObject& object) {
        auto& manager = object.Add<CameraManager>();
        manager.FreeCamera = &free;
        manager.TargetCamera = &target;
    });
}

}  // namespace game

/*
 * Builds the tuning rows for the cameras: which one is shown, how the target camera follows, and
 * the offsets and angles. The rows hold functions that look up the live objects at each call. A
 * vector row also asks each time whether the free camera is chosen, so the same row edits either
 * camera. Free camera values go to the settings as well, target camera values only to its current
 * state.
 */
#include "core/GlobalVariables.h"
#include "core/records/GameData.h"
#include "features/devtools/TuningPanel.h"
#include "features/devtools/camera/CameraFollow.h"
#include "features/devtools/camera/CameraManager.h"
#include "features/devtools/camera/CameraStates.h"
#include "features/devtools/camera/TargetCamera.h"

namespace game {

namespace {

using V = Vector3DataType;
using S = SettingsData;

SettingsData& Settings() { return GlobalVariables::GameData->Settings; }

CameraManager& Manager() { return *CameraManager::Instance(); }

TargetCamera& Rig() { return *Manager().TargetCamera->Get<TargetCamera>(); }

bool IsFree() { return Manager().CameraType == CameraManager::FREE_CAMERA; }

/// A vector that each camera has, and where it is saved.
struct CameraVector {
    // The free camera has a live vector and a saved one; the target camera has only the live one
    // and a default.
    vec3 CameraFollow::*free;
    V S::*freeSaved;
    V S::*freeDefault;
    vec3 BaseCameraState::*target;
    V S::*targetDefault;
};

constexpr CameraVector kPosition{&CameraFollow::PositionOffset, &S::FreeCameraPositionOffset,
                                 &S::FreeCameraPositionOffsetDefault, &BaseCameraState::posOffset,
                                 &S::TargetCameraPosOffsetDefault};
constexpr CameraVector kAngles{&CameraFollow::Angles, &S::FreeCameraAngles, &S::FreeCameraAnglesDefault,
                               &BaseCameraState::lookOffset, &S::TargetCameraLookOffsetDefault};

// The last two arguments must name the same axis, one in the settings' type and one in vec3, such
// as &V::X with &vec3::x.
TuningRow VectorRow(const char* name, float range, const CameraVector& vector, float V::*saved, float vec3::*axis) {
    auto get = [=] { return IsFree() ? Settings().*vector.freeSaved.*saved : (*Rig().State).*vector.target.*axis; };
    auto set = [=](float value) {
        // The player's camera stands where the table needs it.
        if (Manager().IsPlayersCameraShown() && value != get())
            Manager().ActivateDeactivateCamera(Manager().CameraType);
        if (!IsFree()) {
            (*Rig().State).*vector.target.*axis = value;
            return;
        }
        // Both copies are written: get reads the settings, and the live camera holds its own
        // vector.
        Settings().*vector.freeSaved.*saved = value;
        CameraParentController::Instance()->GetCameraFollow()->*vector.free.*axis = value;
    };
    auto initial = [=] { return Settings().*(IsFree() ? vector.freeDefault : vector.targetDefault).*saved; };
    return {name, -range, range, get, set, initial};
}

template <class State>
std::shared_ptr<BaseCameraState> New() {
    return std::make_shared<State>();
}

// The row's value is the index here, so 2 gives FollowCameraPro. Follow doesn't check the range,
// so the row's upper limit of 7 must stay the last index.
constexpr std::shared_ptr<BaseCameraState> (*kWaysToFollow[])() = {
    &New<SimpleFollow>,         &New<FollowCamera>,        &New<FollowCameraPro>, &New<FollowCameraProAxis>,
    &New<FollowCameraRotation>, &New<FollowRotatorCamera>, &New<RotatorCamera>,   &New<SmoothCameraRotate>};

void Follow(int way) {
    TargetCamera& camera = Rig();
    auto state = kWaysToFollow[way]();
    // The new state takes over the offsets before it replaces the old one, so tuned values survive
    // a change of way.
    state->posOffset = camera.State->posOffset;
    state->lookOffset = camera.State->lookOffset;
    camera.State = state;
    camera.Way = way;
}

enum View { PlayersView, FreeView, TargetView };

float CurrentView() {
    // The player's camera is asked about first, since IsFree tells only the other two apart.
    return static_cast<float>(Manager().IsPlayersCameraShown() ? PlayersView : IsFree() ? FreeView : TargetView);
}

void Look(float view) {
    if (static_cast<int>(view) == PlayersView)
        Manager().ShowPlayersCamera();
    else
        Manager().ActivateDeactivateCamera(static_cast<int>(view) == FreeView ? CameraManager::FREE_CAMERA
                                                                              : CameraManager::TARGET_CAMERA);
}

}  // namespace

std::vector<TuningRow> CameraSettings() {
    auto way = [] { return static_cast<float>(Rig().Way); };
    // The view's initial value is whatever is shown at the moment, so unlike the way, with its 0,
    // it has no fixed default.
    return {{"Player's, free, target camera", 0, 2, &CurrentView, &Look, &CurrentView},
            {"Way to follow the target", 0, 7, way, [](float value) { Follow(static_cast<int>(value)); },
             [] { return 0.0f; }},
            VectorRow("Position x", 40, kPosition, &V::X, &vec3::x),
            VectorRow("Position y", 40, kPosition, &V::Y, &vec3::y),
            VectorRow("Position z", 40, kPosition, &V::Z, &vec3::z),
            VectorRow("Angle x", 180, kAngles, &V::X, &vec3::x),
            VectorRow("Angle y", 180, kAngles, &V::Y, &vec3::y),
            VectorRow("Angle z", 180, kAngles, &V::Z, &vec3::z)};
}

}  // namespace game

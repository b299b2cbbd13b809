/*
 * Builds the starting save of a new player from a set of camera values. The cameras pass through
 * GameData into its settings, where each one is stored twice, as the value in use and as the one
 * to return to. DefaultCameras gathers the second copies into a CameraValues again.
 */
#include "core/records/GameData.h"

namespace game {

// The move limits 10 and 50 do not come from the cameras; members not listed here keep the initial
// values of their declarations.
SettingsData::SettingsData(const CameraValues& cameras)
    : CameraMoveMin(10),
      CameraMoveMax(50),
      FreeCameraCameraMoveFactor(cameras.freeCameraCameraMoveFactor),
      FreeCameraCameraMoveFactorDefault(cameras.freeCameraCameraMoveFactor),
      FreeCameraMoveFactor(cameras.freeCameraMoveFactor),
      FreeCameraMoveFactorDefault(cameras.freeCameraMoveFactor),
      FreeCameraSpeed(cameras.freeCameraSpeed),
      FreeCameraSpeedDefault(cameras.freeCameraSpeed),
      FreeCameraPositionOffset(cameras.freeCameraPositionOffset),
      FreeCameraPositionOffsetDefault(cameras.freeCameraPositionOffset),
      FreeCameraAngles(cameras.freeCameraAngles),
      FreeCameraAnglesDefault(cameras.freeCameraAngles),
      TargetCameraPosOffset(cameras.targetCameraPosOffset),
      TargetCameraPosOffsetDefault(cameras.targetCameraPosOffset),
      TargetCameraLookOffset(cameras.targetCameraLookOffset),
      TargetCameraLookOffsetDefault(cameras.targetCameraLookOffset),
      TargetCameraFollowSpeed(cameras.targetCameraFollowSpeed),
      TargetCameraFollowSpeedDefault(cameras.targetCameraFollowSpeed),
      TargetCameraLookSpeed(cameras.targeteCameraLookSpeed),
      TargetCameraLookSpeedDefault(cameras.targeteCameraLookSpeed) {}

// The braces fill CameraValues by position, so this order must follow its declaration; two swapped
// floats would still compile.
CameraValues SettingsData::DefaultCameras() const {
    return {FreeCameraCameraMoveFactorDefault, FreeCameraMoveFactorDefault,    FreeCameraPositionOffsetDefault,
            FreeCameraAnglesDefault,           FreeCameraSpeedDefault,         TargetCameraPosOffsetDefault,
            TargetCameraLookOffsetDefault,     TargetCameraFollowSpeedDefault, TargetCameraLookSpeedDefault};
}

// The empty ReleaseVersion replaces the version text of the declaration, and the piggy bank starts
// at 210 instead of 0.
GameData::GameData(const CameraValues& cameras) : Settings(cameras), ReleaseVersion(), PiggyBankMoneyAmount(210) {}

}  // namespace game

/*
 * Holds the settings part of the save: switches, camera values, coin movement and rendering
 * quality. Camera values arrive as a CameraValues, are spread over pairs of fields in
 * SettingsData, and can be collected again from the default half of each pair. Vectors are kept in
 * a plain record of three floats that converts from and to the engine's type.
 */
#pragma once

#include <string>

#include "core/Enumerations.h"
#include "engine/Pose.h"
#include "engine/Record.h"

namespace game {

// The engine's vector in a form whose parts can be listed as fields.
struct Vector3DataType {
    float X = 0;
    float Y = 0;
    float Z = 0;

    // Declared because the other constructors suppress the implicit one, which members without an
    // initializer need.
    Vector3DataType() = default;
    Vector3DataType(float x, float y, float z) : X(x), Y(y), Z(z) {}
    // Not explicit, so an engine vector can be assigned straight to a field of this type; the way
    // back needs GetVector3.
    Vector3DataType(const engine::vec3& v) : X(v.x), Y(v.y), Z(v.z) {}
    engine::vec3 GetVector3() const { return {X, Y, Z}; }
    FIELDS(X, Y, Z)
};

/// Where the two camera rigs of the game scene start.
struct CameraValues {
    // The struct must stay an aggregate, since DefaultCameras fills it by position; new members
    // belong at the same place in both.
    float freeCameraCameraMoveFactor = 25;
    float freeCameraMoveFactor = 1;
    Vector3DataType freeCameraPositionOffset{0, 20, -8};
    Vector3DataType freeCameraAngles{65, 0, 0};
    float freeCameraSpeed = 5;
    Vector3DataType targetCameraPosOffset{0, 20, -8};
    Vector3DataType targetCameraLookOffset;
    float targetCameraFollowSpeed = 5;
    float targeteCameraLookSpeed = 5;
};

/// The player's settings and the cameras' values, each with the one to return to.
struct SettingsData {
    bool Sounds = true;
    bool Musics = true;
    bool Vibration = true;
    bool IsRemoteActive = true;
    // The two limits have no default partner and are 0 unless the constructor taking cameras sets
    // them.
    float CameraMoveMin = 0;
    float CameraMoveMax = 0;
    // From here on a field in use is followed by its default, and changing the first leaves the
    // second as it was.
    float FreeCameraCameraMoveFactor = 0;
    float FreeCameraCameraMoveFactorDefault = 0;
    float FreeCameraMoveFactor = 0;
    float FreeCameraMoveFactorDefault = 0;
    float FreeCameraSpeed = 0;
    float FreeCameraSpeedDefault = 0;
    Vector3DataType FreeCameraPositionOffset;
    Vector3DataType FreeCameraPositionOffsetDefault;
    Vector3DataType FreeCameraAngles;
    Vector3DataType FreeCameraAnglesDefault;
    Vector3DataType TargetCameraPosOffset;
    Vector3DataType TargetCameraPosOffsetDefault;
    Vector3DataType TargetCameraLookOffset;
    Vector3DataType TargetCameraLookOffsetDefault;
    float TargetCameraFollowSpeed = 0;
    float TargetCameraFollowSpeedDefault = 0;
    float TargetCameraLookSpeed = 0;
    float TargetCameraLookSpeedDefault = 0;
    std::string RemoteLevelOrder;
    bool IsRestoredProducts = false;

    // Leaves both halves of each camera pair at zero, so DefaultCameras then returns zeros and not
    // the initial values of CameraValues.
    SettingsData() = default;
    explicit SettingsData(const CameraValues& cameras);
    CameraValues DefaultCameras() const;

    FIELDS(Sounds, Musics, Vibration, IsRemoteActive, CameraMoveMin, CameraMoveMax, FreeCameraCameraMoveFactor,
           FreeCameraCameraMoveFactorDefault, FreeCameraMoveFactor, FreeCameraMoveFactorDefault, FreeCameraSpeed,
           FreeCameraSpeedDefault, FreeCameraPositionOffset, FreeCameraPositionOffsetDefault, FreeCameraAngles,
           FreeCameraAnglesDefault, TargetCameraPosOffset, TargetCameraPosOffsetDefault, TargetCameraLookOffset,
           TargetCameraLookOffsetDefault, TargetCameraFollowSpeed, TargetCameraFollowSpeedDefault,
           TargetCameraLookSpeed, TargetCameraLookSpeedDefault, RemoteLevelOrder, IsRestoredProducts)
};

/// How coins fly and appear.
struct GameSettingsData {
    // The qualifier is needed because the member has the same name as its type and hides it inside
    // the struct.
    game::CoinMovementType CoinMovementType = game::CoinMovementType::Spiral;
    game::SpawnDecoratorType SpawnDecoratorType = game::SpawnDecoratorType::TransitionFromPoint;
    float CoinTransitionDuration = 0.35f;  ///< seconds
    FIELDS(CoinMovementType, SpawnDecoratorType, CoinTransitionDuration)
};

struct QualityData {
    int AntiAlising = 1;
    float RenderScale = 1;
    int FPS = 60;
    // Starts true, so a fresh record counts as unmeasured until this is cleared.
    bool IsFirstInstall = true;  ///< the device has not been measured yet
    bool IsVeryLowQuality = false;
    int FpsCalculateStartSecond = 5;
    int FpsCalculateEndSecond = 35;
    FIELDS(AntiAlising, RenderScale, FPS, IsFirstInstall, IsVeryLowQuality, FpsCalculateStartSecond,
           FpsCalculateEndSecond)
};

}  // namespace game

#pragma once

#include "core/Engine.h"
#include "core/GameStateDependency.h"

namespace game {

class CameraFollow;

/// The free camera, with which developers look around. Its follower is below it.
class CameraParentController : public Singleton<CameraParentController, GameStateDependency> {
public:
    float CameraMoveFactor = 0;
    float MoveFactor = 0.5f;
    bool IsSettingsPanelEnable = false;

    CameraFollow* GetCameraFollow() const { return Object().GetInChildren<CameraFollow>(); }
    void OnStateChangeCallback(GameStates state) override { IsSettingsPanelEnable = state == GameStates::SETTINGS; }
};

}  // namespace game

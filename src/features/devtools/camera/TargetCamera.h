#pragma once

#include <memory>

#include "core/Engine.h"

namespace game {

class BaseCameraState;

/// The rig that follows a target in one of several ways. The pivot with the eye is below it.
class TargetCamera : public Component {
public:
    Ref<GameObject> Target;
    Ref<GameObject> Pivot;
    std::shared_ptr<BaseCameraState> State;
    int Way = 0;  ///< which of the developers' list `State` is

    void OnFrame() override;
};

}  // namespace game

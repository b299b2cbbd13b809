#pragma once

#include "core/Engine.h"

namespace game {

/// Hands over from the empty first scene to the splash scene, one frame later.
class SplashSceneLoadingControllerFake : public Component {
public:
    void OnFirstFrame() override;
};

}  // namespace game

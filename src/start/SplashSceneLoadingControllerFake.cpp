/*
 * Loads the splash scene by name after a delay as long as the first frame.
 */
#include "start/SplashSceneLoadingControllerFake.h"

namespace game {

void SplashSceneLoadingControllerFake::OnFirstFrame() {
    Tween::DelayedCall(Time::Delta(), [] { Scenes::Load("SplashScene"); });
}

}  // namespace game

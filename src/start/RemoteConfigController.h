#pragma once

#include "core/Engine.h"

namespace game {

/// The way out of the splash scene: loads the game scene once the remote values are there, and only once per run.
class RemoteConfigController : public Component {
public:
    static RemoteConfigController* Instance() { return _instance.Get(); }

    void OnCreated() override;
    void OnFrame() override;

    /// Does nothing without the permission.
    void ToTheNextScene();
    /// The outside services can't be used: the game starts on the values that it has, and the next start tries again.
    void LeaveWithoutFetch();

    // The same, noting what wasn't waited for.
    void ToTheNextSceneForced();
    void ToNextSceneForcedForByteBrew();

    /// Without an answer from outside for this long, the game starts on the values that it has.
    static constexpr float LongestWait = 15;

    bool FirebaseToNextScenePermission = false;
    /// The custom-event analytics can take events; no condition for leaving.
    bool ByteBrewToNextScenePermission = false;

private:
    void Leave();

    bool _nextSceneTriggered = false;
    float _waited = 0;

    static inline Ref<RemoteConfigController> _instance;
};

}  // namespace game

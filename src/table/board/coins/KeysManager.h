#pragma once

#include "core/Engine.h"

namespace game {

struct KeyOpenedEventParameters;

/// Flies keys to their locks and opens these.
class KeysManager : public Singleton<KeysManager> {
public:
    float keyMoveToTargetTimer = 0.8f;

    void OnEnabled() override;
    void OnDisabled() override;

private:
    void OnKeyMoveToTarget(const KeyOpenedEventParameters& key);
    void OnKeyOpenToLock(const KeyOpenedEventParameters& key);
};

}  // namespace game

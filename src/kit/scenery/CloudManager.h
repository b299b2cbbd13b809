#pragma once

#include <vector>

#include "core/Engine.h"

namespace game {

/// Lets clouds drift from right to left over a piece of the screen.
class CloudManager : public Component {
public:
    using Template = GameObject& (*)(GameObject& sky);

    std::vector<Template> cloudPrefabs;
    Ref<GameObject> canvasRect;
    vec2 speedRange{50, 200};  ///< canvas units per second
    float extraSpawnPadding = 150;
    int cloudMaxLimit = 10;

    void OnEnabled() override;
    void OnDisabled() override;

private:
    void SpawnCloud(bool isFirstLoad);
    StepSequence Drift(Ref<GameObject> cloud, float speed);

    std::vector<Ref<GameObject>> clouds;
};

}  // namespace game

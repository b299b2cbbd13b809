#pragma once

#include "core/Engine.h"

namespace engine {
class Label;
}

namespace game {

/// Fits the resources to a screen with or without a header.
class ResourceUIPositioner : public Component {
public:
    Ref<GameObject> container;
    Ref<Label> moneyText;
    vec4 textColorWithHeader{1};
    vec4 textColorWithoutHeader{1};

    void OnFirstFrame() override;
};

}  // namespace game

#pragma once

#include "core/Engine.h"

namespace game {

/// Watches in the splash scene for the custom-event analytics to come up.
class SdkManager : public Component {
public:
    void OnFrame() override;
};

}  // namespace game

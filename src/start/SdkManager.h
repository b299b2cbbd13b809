#pragma once

#include "core/Engine.h"

namespace game {

/// Tells the social network of each start, and watches in the splash scene for the custom-event analytics to come up.
class SdkManager : public Component {
public:
    void OnCreated() override;
    void OnFrame() override;
};

}  // namespace game

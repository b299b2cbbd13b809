#pragma once

#include "core/Engine.h"

namespace game {

/// Reports what kind of device the game runs on.
class SystemInfoController : public Component {
public:
    void OnFirstFrame() override;
    void SendSystemInfoEvent() const;
};

}  // namespace game

#pragma once

#include "core/Engine.h"

namespace game {

/// Gives finger and wheel to the free camera while it draws. A double tap zooms.
class LookAround : public Component {
public:
    void OnFrame() override;

private:
    double _lastTap = -1;
};

}  // namespace game

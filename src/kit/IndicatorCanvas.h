#pragma once

#include "core/Engine.h"
#include "engine/ui/Canvas.h"

namespace game {

/// The canvas in front of the screens, on which reward icons fly.
class IndicatorCanvas : public Singleton<IndicatorCanvas> {
public:
    Canvas* GetCanvas() const { return Object().Get<Canvas>(); }
};

}  // namespace game

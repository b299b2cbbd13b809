#pragma once

#include "core/Engine.h"

namespace engine {
class Image;
}

namespace game {

/// The game's name over a bar that fills. Returns the bar.
Image& AddLoadingLook(GameObject& canvas);

}  // namespace game

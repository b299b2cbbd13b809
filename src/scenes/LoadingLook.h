#pragma once

#include "core/Engine.h"

namespace engine {
class Image;
class Label;
}  // namespace engine

namespace game {

struct LoadingLook {
    Image& bar;
    Label& text;
};

/// The game's name over a bar that fills.
LoadingLook AddLoadingLook(GameObject& canvas);

}  // namespace game

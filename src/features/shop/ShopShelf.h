#pragma once

#include "core/Engine.h"

namespace game {

/// Puts its shown children side by side, in as many rows as they need, and takes their height.
class ShopShelf : public Component {
public:
    explicit ShopShelf(float spacing) : _spacing(spacing) {}
    void Arrange();

private:
    float _spacing;
};

}  // namespace game

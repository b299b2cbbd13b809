#pragma once

#include "core/Engine.h"

namespace game {

/// Keeps its object's label at the word for loading, with dots that move.
class LoadingText : public Component {
public:
    void OnEnabled() override;
    void OnFrame() override;

private:
    float _timer = 0;
    int _changes = 0;
};

}  // namespace game

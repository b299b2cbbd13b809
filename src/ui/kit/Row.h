#pragma once

#include "core/Engine.h"
#include "engine/ui/Canvas.h"

namespace game::kit {

/// Puts the shown children side by side, from the left, and takes their width.
class Row : public engine::Component {
public:
    explicit Row(float spacing, float margin = 0) : _spacing(spacing), _margin(margin) {}
    void OnEnabled() override { Arrange(); }
    void OnFrame() override { Arrange(); }
    void Arrange();

private:
    float _spacing, _margin;
};

/// Keeps a phone's width in the middle of a wide screen.
class Column : public engine::Component, public engine::ScreenFitted {
public:
    void OnCreated() override { FitScreen(); }
    void FitScreen() override;
};

}  // namespace game::kit

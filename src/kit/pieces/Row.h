#pragma once

#include "engine/ui/Canvas.h"
#include "kit/pieces/Fitting.h"

namespace game::kit {

/// Puts the shown children side by side, from the left, and takes their width. One without a width takes no room.
class Row : public Fitting {
public:
    explicit Row(float spacing, float margin = 0) : _spacing(spacing), _margin(margin) {}
    void Arrange();

protected:
    void Fit() override { Arrange(); }

    bool _isVertical = false;

private:
    float _spacing, _margin;
};

/// The same from top to bottom, taking their height.
class Stack : public Row {
public:
    explicit Stack(float spacing, float margin = 0) : Row(spacing, margin) { _isVertical = true; }
};

/// Makes a label just as wide as its words, so that a row around it stays in the middle.
class FitsWords : public engine::Component {
public:
    void OnEnabled() override { Fit(); }
    void OnFrame() override { Fit(); }
    void Fit();
};

/// Keeps a phone's width in the middle of a wide screen.
class Column : public engine::Component, public engine::ScreenFitted {
public:
    void OnCreated() override { FitScreen(); }
    void FitScreen() override;
};

/// The part of a canvas that no notch covers, as wide as a phone.
engine::GameObject& AddSafeColumn(engine::GameObject& canvas);
/// Where such a column's lower controls go. It rises while a banner shows.
engine::GameObject& AddBottomMenu(engine::GameObject& column);

}  // namespace game::kit

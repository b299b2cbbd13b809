#pragma once

#include "engine/Component.h"
#include "engine/ui/Touchable.h"

namespace engine {

/// Shows a part of a content that is larger than its own rectangle, and lets a finger move it. The content hangs from the
/// top left corner; its size is its `SizeDelta`.
class ScrollView : public Component, public Touchable {
public:
    enum class Direction { Vertical, Horizontal };
    void Bind(Ref<GameObject> content, Direction direction = Direction::Vertical);

    /// 0 is the beginning (top or left), 1 the end.
    void ScrollTo(float share);
    float Share() const;

    /// Takes the finger away from what is below it as soon as it drags further than a tap would.
    bool Steals(vec2 movement) const;

    void OnPointerDown(vec2 point) override;
    void OnPointerMove(vec2 point) override;
    void OnPointerUp(vec2 point, bool isInside) override;
    void OnFrame() override;

private:
    float Room() const;
    void SetOffset(float offset);

    Ref<GameObject> _content;
    Direction _direction = Direction::Vertical;
    float _offset = 0;
    float _speed = 0;
    float _grabbedAt = 0;
    float _lastMove = 0;
    bool _isHeld = false;
};

}   // namespace engine

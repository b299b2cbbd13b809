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
    /// Moves by steps of a wheel; up is positive.
    void Push(float steps);

    /// Whether a finger that moved so far means to scroll, not to tap what is below it.
    bool Wants(vec2 movement) const;

    void OnPointerDown(vec2 point) override;
    void OnPointerMove(vec2 point) override;
    void OnPointerUp(vec2 point, bool isInside) override;
    void OnFrame() override;

private:
    float Along(vec2 point) const;
    float Room() const;
    void SetOffset(float offset);

    Ref<GameObject> _content;
    Direction _direction = Direction::Vertical;
    float _offset = 0;
    float _speed = 0;
    float _finger = 0;
    float _moved = 0;
    bool _isHeld = false;
};

}  // namespace engine

/*
 * Scrolls content by one offset, from 0 at its start to Room() at its end. Dragging, pushing,
 * jumping and coasting go through SetOffset, which clamps it and places the content. Bind must
 * come first, since the room is measured on the content.
 */
#include "engine/ui/ScrollView.h"

#include <algorithm>
#include <cmath>

#include "engine/Random.h"
#include "engine/Time.h"

namespace engine {

void ScrollView::Bind(Ref<GameObject> content, Direction direction) {
    _content = content;
    _direction = direction;
    content->Rect().SetAnchor({0, 1});
    content->Rect().SetPivot({0, 1});
    SetOffset(0);
}

// How far a point lies along the way in which the content moves towards its end.
float ScrollView::Along(vec2 point) const { return _direction == Direction::Vertical ? point.y : -point.x; }

float ScrollView::Room() const {
    int axis = _direction == Direction::Vertical ? 1 : 0;
    // Content smaller than the view has no room and stays at its start.
    return std::max(0.0f, _content->Rect().Size()[axis] - Rect().Size()[axis]);
}

void ScrollView::SetOffset(float offset) {
    _offset = Clamp(offset, 0.0f, Room());
    _content->Rect().SetAnchoredPosition(_direction == Direction::Vertical ? vec2(0, _offset) : vec2(-_offset, 0));
}

void ScrollView::ScrollTo(float share) {
    _speed = 0;
    SetOffset(share * Room());
}

float ScrollView::Share() const { return Room() > 0 ? _offset / Room() : 0; }

void ScrollView::Push(float steps) { SetOffset(_offset - steps * 120); }

bool ScrollView::Wants(vec2 movement) const {
    constexpr float kTapReach = 24;
    int axis = _direction == Direction::Vertical ? 1 : 0;
    // In a horizontal list a movement of (30, 10) scrolls, while (30, 40) is too steep and (20, 0)
    // may still be a tap.
    return std::abs(movement[axis]) > kTapReach && std::abs(movement[axis]) > std::abs(movement[1 - axis]);
}

void ScrollView::OnPointerDown(vec2 point) {
    _finger = Along(point);
    _speed = 0;
    _moved = 0;
    _isHeld = true;
}

void ScrollView::OnPointerMove(vec2 point) {
    float step = Along(point) - _finger;
    _finger = Along(point);
    _moved += step;
    SetOffset(_offset + step);
}

void ScrollView::OnPointerUp(vec2 /*point*/, bool /*isInside*/) { _isHeld = false; }

void ScrollView::OnFrame() {
    float seconds = Time::UnscaledDelta();
    if (seconds <= 0 || !_content) return;
    if (_isHeld) {
        // Blends in each frame's speed by 0.4, which evens out jerks; a finger resting before it
        // lifts lets the speed die away.
        _speed += (_moved / seconds - _speed) * 0.4f;
        _moved = 0;
    } else if (std::abs(_speed) > 10) {
        SetOffset(_offset + _speed * seconds);
        // Decays by time rather than by frame: about 2% of the speed is left after a second.
        _speed *= std::exp(-4 * seconds);
    }
}

}  // namespace engine

/*
 * Turns the pointer and keys of each frame into calls on the user interface. A press picks the
 * touchable under the finger and the list around it; that touchable keeps the finger until the
 * release, unless the list takes over to scroll. Keys go to the focused field.
 */
#include "engine/ui/PointerEvents.h"

#include "engine/Input.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Graphic.h"
#include "engine/ui/InputField.h"
#include "engine/ui/ScrollView.h"

namespace engine {

void PointerEvents::OnFrame() {
    vec2 point = Canvas::FromPixels(Input::Pointer());
    if (Input::WentDown())
        Press(point);
    else if (Input::IsDown())
        Drag(point);
    // Not an else, as a finger can go down and up within one frame.
    if (Input::WentUp()) Release(point);
    if (Input::Scroll() != 0)
        if (Graphic* hit = Canvas::TopmostRaycastTarget(Input::Pointer()))
            if (auto* list = hit->Object().GetInParent<ScrollView>()) list->Push(Input::Scroll());
    Type();
}

void PointerEvents::Press(vec2 point) {
    Graphic* hit = Canvas::TopmostRaycastTarget(Canvas::ToPixels(point));
    Touchable* touched = hit ? hit->Object().GetInParent<Touchable>() : nullptr;
    // A touch anywhere outside the focused field ends the typing.
    if (InputField* typing = InputField::Focused(); typing && typing != touched) typing->LeaveFocus();
    _touched = touched;
    _list = hit ? hit->Object().GetInParent<ScrollView>() : nullptr;
    _pressedAt = point;
    if (touched) touched->OnPointerDown(point);
}

void PointerEvents::Drag(vec2 point) {
    if (_list && _list != dynamic_cast<ScrollView*>(_touched.Get()) && _list->Wants(point - _pressedAt)) {
        if (_touched) _touched->OnPointerLost();
        _touched = _list.Get();
        // Starting at the press makes the move below cover the whole way gone so far.
        _list->OnPointerDown(_pressedAt);
    }
    if (_touched) _touched->OnPointerMove(point);
}

void PointerEvents::Release(vec2 point) {
    Ref<Touchable> touched = _touched;
    // Cleared before the callback, so that nothing counts as held while it runs.
    _touched = nullptr;
    _list = nullptr;
    if (!touched) return;
    Graphic* hit = Canvas::TopmostRaycastTarget(Canvas::ToPixels(point));
    touched->OnPointerUp(point, hit && hit->Object().GetInParent<Touchable>() == touched.Get());
}

void PointerEvents::Type() {
    InputField* field = InputField::Focused();
    if (!field) return;
    if (!Input::Typed().empty()) field->Type(Input::Typed());
    if (Input::Pressed(Key::Erase)) field->Erase();
    if (Input::Pressed(Key::Enter)) field->Submit();
}

}  // namespace engine

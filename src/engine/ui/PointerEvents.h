#pragma once

#include "engine/Component.h"
#include "engine/ui/Touchable.h"

namespace engine {

class ScrollView;

/// Carries the finger of `Input` to the user interface, each frame. A scene lists it first, so that what the finger touches
/// answers before the table sees it.
class PointerEvents : public Component {
public:
    void OnFrame() override;

private:
    void Press(vec2 point);
    void Drag(vec2 point);
    void Release(vec2 point);
    void Type();

    Ref<Touchable> _touched;
    Ref<ScrollView> _list;
    vec2 _pressedAt{0};
};

}  // namespace engine

/*
 * Turns a press and its release into calls of the stored actions. OnPointerDown notes the press if
 * the button is interactable then, and OnPointerUp goes on to Click, which checks again, only if
 * the finger is still inside.
 */
#include "engine/ui/Button.h"

#include "engine/World.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"

namespace engine {

void Button::OnClick(Action action) { _actions.push_back(std::make_shared<Action>(std::move(action))); }

bool Button::IsInteractable() const { return _isInteractable && CanvasGroup::AllowsInteraction(Object()); }

void Button::Click() {
    if (!IsEnabled() || !IsInteractable()) return;
    // An action may change the list, or close the screen that this button belongs to.
    auto actions = _actions;
    // The copied pointers keep the actions alive even if one of them destroys this button, so no
    // member may be read from here on.
    for (const auto& action : actions) (*action)();
}

Button* Button::FindShown(const std::string& objectName) {
    for (GameObject* root : World::Current().Roots())
        for (Button* button : root->GetAllInChildren<Button>())
            if (button->IsEnabled() && button->Object().Name() == objectName) return button;
    return nullptr;
}

vec2 Button::ScreenPoint() const {
    vec2 middle = Rect().WorldMatrix() * vec4(Rect().Min() + Rect().Size() / 2.0f, 0, 1);
    return Canvas::ToPixels(middle);
}

void Button::OnPointerDown(vec2 /*point*/) { _isPressed = IsInteractable(); }

void Button::OnPointerUp(vec2 /*point*/, bool isInside) {
    bool wasPressed = _isPressed;
    // Cleared before Click, whose actions may end this object.
    _isPressed = false;
    if (wasPressed && isInside) Click();
}

}  // namespace engine

#pragma once

#include <memory>
#include <string>
#include <vector>

#include "engine/Component.h"
#include "engine/SmallFunction.h"
#include "engine/ui/Touchable.h"

namespace engine {

/// Takes taps. Needs a graphic at or below its object that takes touches.
class Button : public Component, public Touchable {
public:
    /// Adds an action that each tap runs.
    void OnClick(Action action);

    void SetInteractable(bool interactable) { _isInteractable = interactable; }
    /// Its own switch and that of all groups above.
    bool IsInteractable() const;
    /// What a tap does: nothing unless it shows and is interactable.
    void Click();

    /// The showing button of that object name, or null.
    static Button* FindShown(const std::string& objectName);
    /// Its middle on the screen, in pixels.
    vec2 ScreenPoint() const;

    /// How far it is painted below its place, as long as a finger presses it.
    float Sinking() const { return _isPressed ? 8.0f : 0.0f; }

    void OnPointerDown(vec2 point) override;
    void OnPointerUp(vec2 point, bool isInside) override;
    void OnPointerLost() override { _isPressed = false; }
    void OnDisabled() override { _isPressed = false; }

private:
    std::vector<std::shared_ptr<Action>> _actions;
    bool _isInteractable = true;
    bool _isPressed = false;
};

}  // namespace engine

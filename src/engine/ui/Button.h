#pragma once

#include <memory>
#include <string>
#include <vector>

#include "engine/Component.h"
#include "engine/Tween.h"
#include "engine/ui/Touchable.h"

namespace engine {

/// Takes taps. Needs a graphic at or below its object that takes touches.
class Button : public Component, public Touchable {
public:
    /// Adds an action that each tap runs.
    void OnClick(Action action);
    void ClearActions() { _actions.clear(); }

    void SetInteractable(bool interactable) { _isInteractable = interactable; }
    /// Its own switch and that of all groups above.
    bool IsInteractable() const;
    /// Runs the actions if it is enabled and interactable, as a tap does.
    void Click();
    /// The object that moves under the finger, where it isn't the button's own.
    void SetPressedPart(GameObject& part) { _part = &part; }

    /// The showing button of that object name, or null. Of several, the one in front.
    static Button* FindShown(const std::string& objectName);
    /// Its middle on the screen, in pixels.
    vec2 ScreenPoint() const;

    void OnPointerDown(vec2 point) override;
    void OnPointerUp(vec2 point, bool isInside) override;
    void OnPointerLost() override { Release(); }
    void OnDisabled() override;

    /// What every tap does before its own actions: the game hangs the click's sound and vibration here.
    static inline void (*onAnyClick)(Button&) = nullptr;

private:
    void Release();

    std::vector<std::shared_ptr<Action>> _actions;
    Ref<GameObject> _part;
    Tween _pressing;
    float _restingScale = 1;
    bool _isInteractable = true;
    bool _isPressed = false;
};

}   // namespace engine

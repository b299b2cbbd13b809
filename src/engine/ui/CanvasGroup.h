#pragma once

#include "engine/Component.h"

namespace engine {

/// Fades, locks or opens to touches everything below its object at once.
class CanvasGroup : public Component {
public:
    void SetAlpha(float alpha) { _alpha = alpha; }
    float Alpha() const { return _alpha; }
    /// Buttons below a group that is not interactable can't be pressed; they still take the touch.
    void SetInteractable(bool interactable) { _isInteractable = interactable; }
    bool IsInteractable() const { return _isInteractable; }
    /// Touches pass through what is below a group that doesn't block them.
    void SetBlocksRaycasts(bool blocks) { _blocksRaycasts = blocks; }
    bool BlocksRaycasts() const { return _blocksRaycasts; }
    /// The groups above this one then have no effect below it.
    void SetIgnoreParentGroups(bool ignores) { _ignoresParentGroups = ignores; }
    bool IgnoresParentGroups() const { return _ignoresParentGroups; }

    /// What all groups from the object upward say.
    static bool AllowsInteraction(const GameObject& object);

private:
    float _alpha = 1;
    bool _isInteractable = true;
    bool _blocksRaycasts = true;
    bool _ignoresParentGroups = false;
};

}  // namespace engine

/*
 * Walks from an object up through its parents: a locked group forbids, and one that ignores its
 * parents ends the search.
 */
#include "engine/ui/CanvasGroup.h"

namespace engine {

bool CanvasGroup::AllowsInteraction(const GameObject& object) {
    for (const GameObject* above = &object; above; above = above->Parent()) {
        const auto* group = above->Get<CanvasGroup>();
        if (!group || !group->IsEnabled()) continue;
        if (!group->_isInteractable) return false;
        if (group->_ignoresParentGroups) return true;
    }
    return true;
}

}  // namespace engine

#include "kit/pieces/LockedLook.h"

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"

namespace game::kit {

void LockedLook::OnFrame() {
    float wanted = Object().Get<Button>()->IsInteractable() ? 0.0f : 0.8f;
    if (wanted == _greyness) return;
    // Locks of a few frames, as during a coin's flight, are hardly seen.
    float step = Time::UnscaledDelta() * 4;
    _greyness = wanted > _greyness ? glm::min(wanted, _greyness + step) : glm::max(wanted, _greyness - step * 2);
    Object().Get<Image>()->SetGreyness(_greyness);
}

}  // namespace game::kit

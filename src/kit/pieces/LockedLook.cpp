#include "kit/pieces/LockedLook.h"

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"

namespace game::kit {

StepSequence LockedLook::Follow() {
    auto wanted = [this] { return Object().Get<Button>()->IsInteractable() ? 0.0f : 0.8f; };
    co_await EndOfFrame();
    Show(wanted());
    while (true) {
        co_await EndOfFrame();
        // Locks of a few frames, as during a coin's flight, are hardly seen.
        const float step = Time::UnscaledDelta() * 4;
        Show(Clamp(wanted(), _greyness - step * 2, _greyness + step));
    }
}

void LockedLook::Show(float greyness) {
    if (greyness == _greyness) return;
    _greyness = greyness;
    Object().Get<Image>()->SetGreyness(greyness);
    _words->SetAlpha(1 - greyness * 0.6f);
}

}  // namespace game::kit

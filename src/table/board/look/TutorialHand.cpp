/*
 * Switches a hand on or off, at once or later; the waiting call is dropped first, so that an older
 * order cannot overrule a newer one.
 */
#include "table/board/look/TutorialHand.h"

namespace game {

void ActivateTutorialHand(Tween& pending, const Ref<GameObject>& hand, bool value, float delayTime) {
    pending.Kill();
    if (!hand) return;
    if (delayTime <= 0)
        hand->SetActive(value);
    else
        pending = Tween::DelayedCall(delayTime, [hand, value] { hand->SetActive(value); }).Unscaled().BelongsTo(*hand);
}

}  // namespace game

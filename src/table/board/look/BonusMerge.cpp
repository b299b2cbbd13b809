/*
 * Grows, shakes and shrinks the object in one tween sequence, measured from the scale found on its
 * first frame, and destroys it when the sequence ends.
 */
#include "table/board/look/BonusMerge.h"

namespace game {

void BonusMerge::OnFirstFrame() {
    const vec3 size = Transform().LocalScale();
    _startSequenceTween = Tween::Sequence();
    _startSequenceTween.Append(Tween::ScaleTo(Transform(), size * 2.f, 0.25f));
    _startSequenceTween.Append(Tween::ShakeScale(Transform(), 0.5f, 0.5f));
    _startSequenceTween.Append(Tween::ScaleTo(Transform(), size * 0.25f, 0.5f).Delay(0.5f));
    _startSequenceTween.OnComplete([this] { Object().Destroy(); });
}

}  // namespace game

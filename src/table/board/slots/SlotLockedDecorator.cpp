/*
 * Plays two short scale tweens on a locked slot. Each ignores a call while its own sequence still
 * runs: the scale to return to is read at the start, and one read in mid-movement would become the
 * slot's lasting size.
 */
#include "table/board/slots/SlotLockedDecorator.h"

namespace game {

void SlotLockedDecorator::OnDisabled() { _notEnoughMoneySequence.Complete(); }

void SlotLockedDecorator::OnPlayOpenSequence() {
    if (_openSequence.IsActive()) return;
    vec3 scale = Transform().LocalScale();
    _openSequence = Tween::Sequence()
                        .Append(Tween::ScaleTo(Transform(), scale * vec3(0.85f, 1, 1.03f), 0.125f))
                        .Append(Tween::ScaleTo(Transform(), scale, 0.25f));
}

void SlotLockedDecorator::OnPlayNotEnoughMoneySequence() {
    if (_notEnoughMoneySequence.IsActive()) return;
    vec3 scale = Transform().LocalScale();
    _notEnoughMoneySequence = Tween::Sequence()
                                  .Append(Tween::ScaleTo(Transform(), scale * vec3(0.9f, 1, 1), 0.1f))
                                  .Append(Tween::ScaleTo(Transform(), scale, 0.1f));
}

}  // namespace game

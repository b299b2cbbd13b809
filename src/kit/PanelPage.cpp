/*
 * Punches the title when the page opens and announces opening and closing if the page has a name.
 */
#include "kit/PanelPage.h"

#include "core/events/GameEvents.h"

namespace game {

void PanelPage::OnEnabled() {
    _titlePunch.Kill();
    _titlePunch = Tween::PunchScale(_titleImage->Transform(), vec3(0.1f), 0.5f, 3, 1).Ease(Ease::OutBack);
    if (!_announcedName.empty())
        Raise(EventTypes::UI_ACTIVATION, UIActivationEventParameters(_announcedName, UIActivation::Opened));
}

void PanelPage::OnDisabled() {
    _titlePunch.Kill();
    // The punch may be cut off midway, so the title's size is put back for the next opening.
    if (_titleImage) _titleImage->Transform().SetLocalScale(1);
    if (!_announcedName.empty() && !IsQuitting())
        Raise(EventTypes::UI_ACTIVATION, UIActivationEventParameters(_announcedName, UIActivation::Closed));
}

}  // namespace game

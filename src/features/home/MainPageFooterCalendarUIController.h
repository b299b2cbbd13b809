#pragma once

#include "core/Engine.h"

namespace engine {
class Label;
}

namespace game {

/// Shows on the footer's calendar tab whether the calendar is open, and at which level it opens.
class MainPageFooterCalendarUIController : public Component {
public:
    Ref<Label> downMenuItemLockedText;
    Ref<GameObject> downMenuItemIconDefault;
    Ref<GameObject> downMenuItemIconLocked;

    void OnEnabled() override;
};

}  // namespace game

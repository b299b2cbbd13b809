#pragma once

#include <string>

#include "core/Engine.h"
#include "core/Enumerations.h"

namespace engine {
class Label;
}

namespace game {

/// One tab of the footer. The selected one has its picture raised before a bright ground.
class MainPageFooterItem : public Component {
public:
    MainPageStates State = MainPageStates::MainMenu;
    Ref<Label> downMenuItemText;
    Ref<GameObject> downMenuItemIcon;
    Ref<GameObject> downMenuItemBackground;
    Ref<GameObject> defaultPositionPoint;
    Ref<GameObject> selectPositionPoint;

    void SelectDownMenuItem() { Show(true); }
    void DeSelectDownMenuItem() { Show(false); }

private:
    void Show(bool isSelected);

    Tween _movement;
};

}  // namespace game

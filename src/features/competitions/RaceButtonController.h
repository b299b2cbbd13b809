#pragma once

#include "core/Engine.h"

namespace engine {
class Label;
}

namespace game {

class HomeBubble;
class NotificationIndicator;

/// Keeps a button to the race up to date: beside the table, and with more to say on the home page. The player's rank is on
/// its corner while a race runs. It stays on an object that is always active, as the button isn't.
class RaceButtonController : public Component {
public:
    Ref<GameObject> buttonPlace;
    Ref<GameObject> orderBackground;
    Ref<Label> orderText;
    // The home page's only
    Ref<Label> descriptionText;
    Ref<NotificationIndicator> notificationIndicator;
    Ref<HomeBubble> popupUI;

    void OnClick();

    void OnEnabled() override { _elapsedTime = 1; }
    void OnFrame() override;

private:
    void Refresh();
    void Describe(bool isRunning, bool isUnlocked);

    float _elapsedTime = 0;
};

}  // namespace game

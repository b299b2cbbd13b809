#pragma once

#include "core/Engine.h"

namespace engine {
class Label;
}

namespace game {

class HomeBubble;
class NotificationIndicator;

/// Keeps the home page's way to the tournament up to date. It stays on the page, as the button hides between tournaments.
class HomePageZazEzuzUIController : public Component {
public:
    Ref<GameObject> buttonPlace;
    Ref<GameObject> hatTransform;
    Ref<Label> zazEzuzTimerUI;
    Ref<GameObject> orderBackground;
    Ref<Label> orderText;
    Ref<NotificationIndicator> notificationIndicator;
    Ref<HomeBubble> popupUI;
    Ref<GameObject> indicateStartTransform;  ///< where won hats come from

    void OnClickZazEzuzButton();

    void OnEnabled() override;
    void OnDisabled() override;
    void OnFrame() override;

private:
    void CheckTimer();
    void ShakeHat();
    void OnMainMenuReturnedAfterCheckPointReached();
    void SpawnHats();

    float _elapsedTime = 0;
    float _shakeTime = 0;
};

}  // namespace game

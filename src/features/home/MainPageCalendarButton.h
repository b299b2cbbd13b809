#pragma once

#include <string>

#include "core/Engine.h"

namespace engine {
class Label;
}

namespace game {

class HomeBubble;
class NotificationIndicator;

/// The home tab's way to the calendar. Before that is open, a bubble says when it will be.
class MainPageCalendarButton : public Component {
public:
    Ref<NotificationIndicator> notificationIndicator;
    Ref<HomeBubble> popupUI;
    Ref<Label> descriptionText;

    void OnEnabled() override;

    void OnClickCalendarButton();
    void SetDescriptionText(const std::string& text);
    void Activation(bool value);

    /// The level at whose start the calendar is open.
    static int UnlockLevel();
};

}  // namespace game

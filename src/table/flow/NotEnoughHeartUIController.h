#pragma once

#include "kit/QueuedPanel.h"

namespace game {

/// Shows the player's hearts and offers more.
class NotEnoughHeartUIController : public Singleton<NotEnoughHeartUIController, QueuedPanel> {
public:
    NotEnoughHeartUIController() : Singleton("NotEnoughHeartUIController") {}

    void OnClickCloseButton() override;
};

}  // namespace game

#pragma once

#include "kit/QueuedPanel.h"

namespace engine {
class Label;
}

namespace game {

class GiftRow;
class ZazEzuzPlayPanelOrderUI;

/// The ended tournament: the final standings and what the player has won.
class ZazEzuzRaceCompletedUIController : public Singleton<ZazEzuzRaceCompletedUIController, QueuedPanel> {
public:
    ZazEzuzRaceCompletedUIController() : Singleton("ZazEzuzRaceCompletedUIController") {}

    Ref<ZazEzuzPlayPanelOrderUI> zazEzuzPlayPanelOrderUI;
    Ref<Label> rankText;
    Ref<GiftRow> reward;

    void OnClickContinueButton();
    void OnEnabled() override;
};

}  // namespace game

/*
 * Declares a panel that passes its own opening and closing events to the base class and shows
 * standings and a running time.
 */
#pragma once

#include "features/competitions/ZazEzuzPanelBase.h"

namespace engine {
class Label;
}

namespace game {

class ZazEzuzPlayPanelOrderUI;

/// The running tournament: the multiplier, the time left and the standings.
class ZazEzuzPlayPanelUIController : public Singleton<ZazEzuzPlayPanelUIController, ZazEzuzPanelBase> {
public:
    ZazEzuzPlayPanelUIController()
        : Singleton("ZazEzuzPlayPanelUIController", EventTypesZazEzuz::ZazEzuzPlayPanelOpened,
                    EventTypesZazEzuz::ZazEzuzPlayPanelClosed) {}

    // Both references must be set before the panel is enabled, as OnEnabled and OnFrame use them
    // unchecked.
    Ref<ZazEzuzPlayPanelOrderUI> zazEzuzPlayPanelOrderUI;
    Ref<Label> zazEzuzTimerUI;

    static void OnClickInfoButton();

    void OnEnabled() override;
    void OnFrame() override;
};

}  // namespace game

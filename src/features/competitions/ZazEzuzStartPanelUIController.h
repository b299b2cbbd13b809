#pragma once

#include "features/competitions/ZazEzuzPanelBase.h"

namespace engine {
class Label;
}

namespace game {

/// Invites the player to a tournament and tells how long it would run.
class ZazEzuzStartPanelUIController : public Singleton<ZazEzuzStartPanelUIController, ZazEzuzPanelBase> {
public:
    ZazEzuzStartPanelUIController()
        : Singleton("ZazEzuzStartPanelUIController", EventTypesZazEzuz::ZazEzuzStartPanelOpened,
                    EventTypesZazEzuz::ZazEzuzStartPanelQuit) {}

    Ref<Label> zazEzuzTimerUI;

    /// Explains the rules; the tournament begins with that.
    void OnClickContinueButton();
    void OnEnabled() override;
};

}  // namespace game

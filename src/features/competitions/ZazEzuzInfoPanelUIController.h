/*
 * A panel that, when closed during a running tournament, leads on to the play panel.
 */
#pragma once

#include "features/competitions/ZazEzuzController.h"
#include "features/competitions/ZazEzuzOfferController.h"
#include "features/competitions/ZazEzuzPanelBase.h"

namespace game {

/// Explains the tournament. The standings follow.
class ZazEzuzInfoPanelUIController : public Singleton<ZazEzuzInfoPanelUIController, ZazEzuzPanelBase> {
public:
    ZazEzuzInfoPanelUIController()
        : Singleton("ZazEzuzInfoPanelUIController", EventTypesZazEzuz::ZazEzuzInfoPanelOpened,
                    EventTypesZazEzuz::ZazEzuzInfoPanelClosed) {}

    // Announces the choice first and then takes the same way out as the close button, so the play
    // panel is offered here too.
    void OnClickContinueButton() {
        Raise(EventTypesZazEzuz::ZazEzuzInfoPanelContinue);
        OnClickCloseButton();
    }
    void OnClickCloseButton() override {
        // Without a running tournament there are no standings to offer, so the panel just closes.
        if (ZazEzuzController::IsZazEzuzSessionActive()) ZazEzuzOfferController::OfferZazEzuzPlay();
        ZazEzuzPanelBase::OnClickCloseButton();
    }
};

}  // namespace game

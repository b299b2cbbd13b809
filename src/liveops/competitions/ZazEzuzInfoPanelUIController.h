/*
 * Shows the explanation panel, whose two buttons leave by the same path: continuing raises its own
 * event and then closes.
 */
#pragma once

#include "liveops/competitions/ZazEzuzController.h"
#include "liveops/competitions/ZazEzuzOfferController.h"
#include "liveops/competitions/ZazEzuzPanelBase.h"

namespace game {

/// Explains the tournament. The standings follow.
class ZazEzuzInfoPanelUIController : public Singleton<ZazEzuzInfoPanelUIController, ZazEzuzPanelBase> {
public:
    ZazEzuzInfoPanelUIController()
        : Singleton("ZazEzuzInfoPanelUIController", EventTypesZazEzuz::ZazEzuzInfoPanelOpened,
                    EventTypesZazEzuz::ZazEzuzInfoPanelClosed) {}

    void OnClickContinueButton() {
        Raise(EventTypesZazEzuz::ZazEzuzInfoPanelContinue);
        OnClickCloseButton();
    }
    void OnClickCloseButton() override {
        // Closing during a session offers the play panel before the base class closes this one;
        // without a session it just closes.
        if (ZazEzuzController::IsZazEzuzSessionActive()) ZazEzuzOfferController::OfferZazEzuzPlay();
        ZazEzuzPanelBase::OnClickCloseButton();
    }
};

}  // namespace game

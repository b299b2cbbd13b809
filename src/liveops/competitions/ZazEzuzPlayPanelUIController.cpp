/*
 * Refills the list of players on each enabling and lets the info button queue the explanation
 * panel.
 */
#include "liveops/competitions/ZazEzuzPlayPanelUIController.h"

#include "engine/ui/Label.h"
#include "liveops/competitions/ZazEzuzController.h"
#include "liveops/competitions/ZazEzuzInfoPanelUIController.h"
#include "liveops/competitions/ZazEzuzPlayPanelOrderUI.h"
#include "ui/UIShowController.h"

namespace game {

void ZazEzuzPlayPanelUIController::OnEnabled() {
    ZazEzuzPanelBase::OnEnabled();
    zazEzuzPlayPanelOrderUI->SetGamerDatasToUI();
}

void ZazEzuzPlayPanelUIController::OnFrame() {
    zazEzuzTimerUI->SetText(ZazEzuzController::Instance()->GetDurationTime());
}

void ZazEzuzPlayPanelUIController::OnClickInfoButton() {
    // The info panel's close handler offers the play panel again while a session is active, which
    // brings the player back here.
    UIShowController::Instance()->AddOffer(ZazEzuzInfoPanelUIController::Instance(), 1, true, {GameStates::MAIN_MENU});
}

}  // namespace game

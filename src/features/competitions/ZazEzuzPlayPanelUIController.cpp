/*
 * Fills the standings once each time the panel opens, and renews the time text on every frame. The
 * info button doesn't open the rules itself but hands their panel to UIShowController, with the
 * main menu as the only listed state.
 */
#include "features/competitions/ZazEzuzPlayPanelUIController.h"

#include "engine/ui/Label.h"
#include "features/competitions/ZazEzuzController.h"
#include "features/competitions/ZazEzuzInfoPanelUIController.h"
#include "features/competitions/ZazEzuzPlayPanelOrderUI.h"
#include "kit/UIShowController.h"

namespace game {

void ZazEzuzPlayPanelUIController::OnEnabled() {
    ZazEzuzPanelBase::OnEnabled();
    zazEzuzPlayPanelOrderUI->SetGamerDatasToUI();
}

void ZazEzuzPlayPanelUIController::OnFrame() {
    zazEzuzTimerUI->SetText(ZazEzuzController::Instance()->GetDurationTime());
}

void ZazEzuzPlayPanelUIController::OnClickInfoButton() {
    UIShowController::Instance()->AddOffer(ZazEzuzInfoPanelUIController::Instance(), 1, true, {GameStates::MAIN_MENU});
}

}  // namespace game

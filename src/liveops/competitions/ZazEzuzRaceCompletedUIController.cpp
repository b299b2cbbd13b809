/*
 * Fills the end-of-race panel whenever it is enabled: the reward comes from
 * ZazEzuzRaceCompleteController and the rank from ZazEzuzController, so both must hold their
 * results by then. Continue raises its event first and hides the panel afterwards.
 */
#include "liveops/competitions/ZazEzuzRaceCompletedUIController.h"

#include "core/EventTypes.h"
#include "engine/ui/Label.h"
#include "liveops/competitions/GiftRow.h"
#include "liveops/competitions/ZazEzuzContent.h"
#include "liveops/competitions/ZazEzuzController.h"
#include "liveops/competitions/ZazEzuzPlayPanelOrderUI.h"
#include "liveops/competitions/ZazEzuzRaceCompleteController.h"

namespace game {

void ZazEzuzRaceCompletedUIController::OnEnabled() {
    QueuedPanel::OnEnabled();
    reward->Show(ToGiftInfos(ZazEzuzRaceCompleteController::Instance()->GetReward()));
    rankText->SetText(std::to_string(ZazEzuzController::Instance()->FinalRank));
    zazEzuzPlayPanelOrderUI->SetGamerDatasToUI();
}

void ZazEzuzRaceCompletedUIController::OnClickContinueButton() {
    Raise(EventTypesZazEzuz::ZazEzuzCompletePanelContinue);
    ChangeActivation(false);
}

}  // namespace game

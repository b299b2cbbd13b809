/*
 * Shows the reward, the final rank and the standings of an ended tournament. The continue button
 * raises the event that starts the giving of gifts, then closes the panel.
 */
#include "features/competitions/ZazEzuzRaceCompletedUIController.h"

#include "core/EventTypes.h"
#include "engine/ui/Label.h"
#include "features/competitions/ZazEzuzContent.h"
#include "features/competitions/ZazEzuzController.h"
#include "features/competitions/ZazEzuzPlayPanelOrderUI.h"
#include "features/competitions/ZazEzuzRaceCompleteController.h"
#include "features/rewards/GiftRow.h"

namespace game {

void ZazEzuzRaceCompletedUIController::OnEnabled() {
    QueuedPanel::OnEnabled();
    // GetReward comes first because it may be what sets FinalRank, which the next line shows.
    reward->Show(ToGiftInfos(ZazEzuzRaceCompleteController::Instance()->GetReward()));
    rankText->SetText(std::to_string(ZazEzuzController::Instance()->FinalRank));
    zazEzuzPlayPanelOrderUI->SetGamerDatasToUI();
}

void ZazEzuzRaceCompletedUIController::OnClickContinueButton() {
    Raise(EventTypesZazEzuz::ZazEzuzCompletePanelContinue);
    ChangeActivation(false);
}

}  // namespace game

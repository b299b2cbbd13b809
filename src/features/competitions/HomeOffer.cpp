#include "features/competitions/HomeOffer.h"

#include "core/GlobalVariables.h"
#include "core/remote/RemoteConfigData.h"
#include "kit/UIShowController.h"

namespace game {

void OfferAtHome(IUIShowItem* panel, int priority) {
    std::vector<GameStates> states;
    if (GlobalVariables::FirebaseRemoteConfigData->HomePageActive) states = {GameStates::MAIN_MENU};
    UIShowController::Instance()->AddOffer(panel, priority, false, std::move(states));
}

}  // namespace game

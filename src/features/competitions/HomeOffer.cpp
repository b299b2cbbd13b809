#include "features/competitions/HomeOffer.h"

#include "core/GlobalVariables.h"
#include "core/remote/RemoteConfigData.h"
#include "kit/UIShowController.h"

namespace game {

void OfferAtHome(IUIShowItem* panel, int priority) {
    const bool hasHomePage = GlobalVariables::FirebaseRemoteConfigData->HomePageActive;
    UIShowController::Instance()->AddOffer(panel, priority, false,
                                           {hasHomePage ? GameStates::MAIN_MENU : GameStates::PLAYING});
}

}  // namespace game

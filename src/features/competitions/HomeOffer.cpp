/*
 * Picks the one game state in which the popup may appear, by the remote setting at the moment of
 * queueing, and passes both to UIShowController.
 */
#include "features/competitions/HomeOffer.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "kit/UIShowController.h"

namespace game {

void OfferAtHome(IUIShowItem* panel, int priority) {
    const bool hasHomePage = Remote().HomePageActive;
    UIShowController::Instance()->AddOffer(panel, priority, false,
                                           {hasHomePage ? GameStates::MAIN_MENU : GameStates::PLAYING});
}

}  // namespace game

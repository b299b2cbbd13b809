/*
 * The close button first makes the notification offer, if push notifications are switched on
 * remotely, and then deactivates the panel.
 */
#include "flow/NotEnoughHeartUIController.h"

#include "core/GlobalVariables.h"
#include "flow/HeartNotificationUIController.h"
#include "remoteconfig/RemoteConfigData.h"

namespace game {

void NotEnoughHeartUIController::OnClickCloseButton() {
    if (GlobalVariables::FirebaseRemoteConfigData->PushNotificationActive) HeartNotificationUIController::OfferOnce();
    ChangeActivation(false);
}

}  // namespace game

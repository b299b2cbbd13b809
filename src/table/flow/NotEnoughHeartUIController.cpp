/*
 * Closes the hearts panel, after giving the notification offer its chance where push notifications
 * are switched on remotely.
 */
#include "table/flow/NotEnoughHeartUIController.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "table/flow/HeartNotificationUIController.h"

namespace game {

void NotEnoughHeartUIController::OnClickCloseButton() {
    if (Remote().PushNotificationActive) HeartNotificationUIController::OfferOnce();
    ChangeActivation(false);
}

}  // namespace game

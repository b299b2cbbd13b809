#include "table/flow/NotEnoughHeartUIController.h"

#include "core/GlobalVariables.h"
#include "core/remote/RemoteConfigData.h"
#include "table/flow/HeartNotificationUIController.h"

namespace game {

void NotEnoughHeartUIController::OnClickCloseButton() {
    if (GlobalVariables::FirebaseRemoteConfigData->PushNotificationActive) HeartNotificationUIController::OfferOnce();
    ChangeActivation(false);
}

}  // namespace game

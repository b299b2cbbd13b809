/*
 * Asks the current notification service for the player's permission, unless it has been granted
 * already. The answer is dropped by the empty callback, so whoever needs it must query the
 * permission again later.
 */
#include "remoteconfig/PushNotificationManager.h"

#include "services/Notifications.h"
#include "services/Services.h"

namespace game {

bool PushNotificationManager::IsPushNotificationPermissionGranted() {
    return services::Services::Current().notifications->HasPermission();
}

void PushNotificationManager::RequestPushNotificationPermissionForHeart() {
    if (!IsPushNotificationPermissionGranted()) services::Services::Current().notifications->AskPermission([](bool) {});
}

}  // namespace game

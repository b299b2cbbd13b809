#include "scenes/Advertising.h"

#include "ads/AdsController.h"
#include "ads/AdsManager.h"
#include "ads/AppOpenController.h"
#include "ads/CoinOfferController.h"
#include "ads/RVCapAdaptiveController.h"
#include "ads/RVCapControllers.h"
#include "remoteconfig/FCMNotificationSender.h"
#include "remoteconfig/FirebasePushNotificationController.h"
#include "remoteconfig/PushNotificationController.h"
#include "remoteconfig/PushNotificationManager.h"
#include "scenes/GameScenes.h"

namespace game {

void AddAdvertising() {
    AdsManager::AddOnce();
    AddObject<AdsController, CoinOfferController>("AdsController");
    AddObject<AppOpenController>("AppOpenController");
    AddObject<RVCapControllerForShuffle, RVCapControllerForHammer, RVCapControllerForFreeMove, RVCapControllerForUndo,
              RVCapControllerForReverse, RVCapControllerForRent, RVCapControllerForRevive, RVCapControllerForHeart,
              RVCapContollerForSpin, RVCapAdaptiveController>("RewardedVideoCaps");
}

void AddNotifications() {
    AddObject<PushNotificationController, PushNotificationManager, FirebasePushNotificationController, FCMNotificationSender>(
        "Notifications");
}

}  // namespace game

#include "scenes/Advertising.h"

#include "ads/AdsController.h"
#include "ads/AdsManager.h"
#include "ads/AppOpenController.h"
#include "ads/CoinOfferController.h"
#include "ads/RVCapAdaptiveController.h"
#include "ads/RVCapControllers.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "remoteconfig/FCMNotificationSender.h"
#include "remoteconfig/FirebasePushNotificationController.h"
#include "remoteconfig/PushNotificationController.h"
#include "remoteconfig/PushNotificationManager.h"
#include "scenes/GameScenes.h"
#include "ui/kit/Pieces.h"

namespace game {

namespace {

/// What covers the game at its start, as long as advertising may still come.
GameObject& AddStartCover() {
    return GameObject::CreateUI("AppOpenCover", nullptr, [](GameObject& canvas) {
        constexpr int kOverEverything = 31;
        canvas.SetActive(false);
        canvas.Add<Canvas>(kOverEverything);
        kit::AddLayer(canvas, "Background").Add<Image>(BoxStyle{.top = Rgb(0x3B2A86), .bottom = Rgb(0x2C1D68)});
        kit::AddIcon(canvas, "coin", {.size = vec2(260)});
    });
}

void AddAppOpenAdvertising() {
    AddObject<AppOpenController>("AppOpenController");
    AppOpenController::Instance()->SplashSceneCanvas = &AddStartCover();
}

}  // namespace

void AddAdvertising() {
    AdsManager::AddOnce();
    AddObject<AdsController, CoinOfferController>("AdsController");
    AddAppOpenAdvertising();
    AddObject<RVCapControllerForShuffle, RVCapControllerForHammer, RVCapControllerForFreeMove, RVCapControllerForUndo,
              RVCapControllerForReverse, RVCapControllerForRent, RVCapControllerForRevive, RVCapControllerForHeart,
              RVCapContollerForSpin, RVCapAdaptiveController>("RewardedVideoCaps");
}

void AddNotifications() {
    AddObject<PushNotificationController, PushNotificationManager, FirebasePushNotificationController,
              FCMNotificationSender>("Notifications");
}

}  // namespace game

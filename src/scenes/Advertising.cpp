/*
 * Creates the objects behind advertising and notifications and ties them together where one needs
 * another. The advertising part makes the managers, the cover for the start and the caps on
 * rewarded videos. The notification part puts four components on one object and connects a granted
 * permission to Firebase.
 */
#include "scenes/Advertising.h"

#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "features/notifications/FCMNotificationSender.h"
#include "features/notifications/FirebasePushNotificationController.h"
#include "kit/pieces/Pieces.h"
#include "reports/ads/AdsController.h"
#include "reports/ads/AdsManager.h"
#include "reports/ads/AppOpenController.h"
#include "reports/ads/RVCapAdaptiveController.h"
#include "reports/ads/RVCapControllers.h"
#include "reports/notifications/PushNotificationController.h"
#include "reports/notifications/PushNotificationManager.h"
#include "scenes/GameScenes.h"
#include "start/FirebaseInit.h"
#include "table/offers/CoinOfferController.h"

namespace game {

namespace {

/// What covers the game at its start, as long as advertising may still come.
GameObject& AddStartCover() {
    return GameObject::CreateUI("AppOpenCover", nullptr, [](GameObject& canvas) {
        constexpr int kOverEverything = 31;
        // Stays hidden here; the AppOpenController gets it as its SplashSceneCanvas.
        canvas.SetActive(false);
        canvas.Add<Canvas>(kOverEverything);
        kit::AddLayer(canvas, "Background").Add<Image>(BoxStyle{.top = Rgb(0x3B2A86), .bottom = Rgb(0x2C1D68)});
        kit::AddIcon(canvas, "coin", {.size = vec2(260)});
    });
}

void AddAppOpenAdvertising() {
    AddObject<AppOpenController>("AppOpenController");
    // The controller has to be added first, as Instance() is used without a test.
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
    // Runs when the manager's later check finds the permission granted, not while the scene is
    // built. The instances are therefore looked up at that moment. Events are registered before
    // Firebase is initialized, and a missing FirebaseInit skips just that last step.
    PushNotificationManager::Instance()->OnPermissionGranted = [] {
        FirebasePushNotificationController::Instance()->RegisterEvents();
        if (auto* core = FirebaseInit::Instance()) core->InitializeFireBase();
    };
}

}  // namespace game

/*
 * Builds the first scene. BuildSplashScene creates the managers that outlive it, then the objects
 * that belong to the scene, and at the end the one that starts the work. In development builds
 * there are also two links that leave the scene early through RemoteConfigController.
 */
#include "core/EventTypes.h"
#include "core/GameManager.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "engine/ui/PointerEvents.h"
#include "features/devtools/DeveloperSettings.h"
#include "features/devtools/LogController.h"
#include "kit/language/LanguageManager.h"
#include "kit/pieces/Pieces.h"
#include "reports/analytics/EventQueue.h"
#include "scenes/GameScenes.h"
#include "scenes/LoadingLook.h"
#include "start/FirebaseInit.h"
#include "start/FirebaseRemoteController.h"
#include "start/LogMessageListener.h"
#include "start/RemoteConfigController.h"
#include "start/SdkManager.h"
#include "start/SplashSceneLoadingBarController.h"
#include "start/VersionController.h"
#include "table/board/coins/BalanceControllers.h"
#include "table/levels/BalancesController.h"

namespace game {

namespace {

// The right side of an assignment is evaluated first, so the look is already on the canvas when
// the controller is added and receives its bar.
void AddLoadingScreen() {
    GameObject::CreateUI("SplashCanvas", nullptr, [](GameObject& canvas) {
        canvas.Add<Canvas>();
        canvas.Add<SplashSceneLoadingBarController>().loadingBarImage = &AddLoadingLook(canvas);
    });
}

/// Developers needn't wait for the services.
void AddForcedExits() {
    AddObject<PointerEvents>("PointerEvents");
    // Each row pairs a caption with the method to call. The instance is looked up at the click,
    // not here.
    const std::pair<const char*, void (RemoteConfigController::*)()> exits[] = {
        {"Start without remote values", &RemoteConfigController::ToTheNextSceneForced},
        {"Start without analytics", &RemoteConfigController::ToNextSceneForcedForByteBrew}};
    GameObject::CreateUI("ForcedExits", nullptr, [&exits](GameObject& canvas) {
        // The higher order keeps the links in front of the loading screen.
        canvas.Add<Canvas>(1);
        float y = 220;
        for (const auto& [name, leave] : exits) {
            // The method pointer is copied into the handler, since the table doesn't survive this
            // function. The links stand at 220 and 130 above the lower edge; being 80 high, they
            // leave a gap of 10.
            kit::AddLink(canvas, name, name, {.anchor = {0.5f, 0}, .position = {0, y}, .size = {700, 80}})
                .OnClick([leave = leave] { (RemoteConfigController::Instance()->*leave)(); });
            y -= 90;
        }
    });
}

}  // namespace

void BuildSplashScene() {
    // These live from here to the end of the run.
    AddObject<GameManager>("GameManager");
    AddObject<VersionController>("VersionController");
    AddObject<LogController>("LogController");
    AddObject<LogMessageListener>("LogMessageListener");
    AddObject<EventQueue>("EventQueue");
    AddObject<LanguageManager>("LanguageManager");
    AddObject<HiddenCoinBalanceController>("HiddenCoinBalanceController");
    AddObject<IcedCoinBalanceController>("IcedCoinBalanceController");
    AddObject<RainbowCoinBalanceController>("RainbowCoinBalanceController");
    AddObject<StickedCoinBalanceController>("StickedCoinBalanceController");
    AddObject<IngameElementLimiterController>("IngameElementLimiterController");
    AddObject<BalancesController>("BalancesController");
    AddObject<RemoteConfigController>("RemoteConfigController");

    // These end with the scene.
    AddObject<SplashSceneEventManager>("SplashSceneEventManager");
    AddObject<FirebaseRemoteController>("FirebaseRemoteController");
    AddLoadingScreen();
    // Has to follow RemoteConfigController, on whose instance the links call their methods.
    if (DeveloperSettings::CurrentBuildType() == LevelManager::DEVELOPMENT) AddForcedExits();
    AddObject<SdkManager>("SdkManager");

    // Last, as it sets everything in motion.
    AddObject<FirebaseInit>("FirebaseInit");
}

}  // namespace game

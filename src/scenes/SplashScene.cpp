#include "core/EventTypes.h"
#include "core/GameManager.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "features/devtools/LogController.h"
#include "kit/language/LanguageManager.h"
#include "reports/analytics/EventQueue.h"
#include "scenes/GameScenes.h"
#include "start/FirebaseInit.h"
#include "start/FirebaseRemoteController.h"
#include "start/LogMessageListener.h"
#include "start/RemoteConfigController.h"
#include "start/SdkManager.h"
#include "start/SplashSceneLoadingBarController.h"
#include "start/VersionController.h"
#include "table/board/BalanceControllers.h"
#include "table/levels/BalancesController.h"

namespace game {

namespace {

void AddPicture(GameObject& parent, const std::string& icon, vec2 position, float size) {
    GameObject::CreateUI(icon, &parent, [&](GameObject& object) {
        object.Rect().SetAnchoredPosition(position);
        object.Rect().SetSizeDelta(vec2(size));
        object.Add<Image>().SetPicture(icon);
    });
}

Image& AddBar(GameObject& parent) {
    constexpr vec2 size{760, 56};
    auto place = [](GameObject& object, vec2 extent) {
        object.Rect().SetAnchor({0.5f, 0.2f});
        object.Rect().SetSizeDelta(extent);
    };
    GameObject::CreateUI("LoadingBarBack", &parent, [&](GameObject& object) {
        place(object, size + 16.0f);
        object.Add<Image>().SetShape({.top = {0.13f, 0.08f, 0.30f, 1},
                                      .bottom = {0.17f, 0.11f, 0.38f, 1},
                                      .radius = 1000,
                                      .border = 4,
                                      .borderColor = {0.56f, 0.42f, 0.95f, 1}});
    });
    Image* bar = nullptr;
    GameObject::CreateUI("LoadingBar", &parent, [&](GameObject& object) {
        place(object, size);
        bar = &object.Add<Image>();
        bar->SetShape({.top = {1, 0.84f, 0.30f, 1}, .bottom = {1, 0.68f, 0.10f, 1}, .radius = 1000});
        bar->SetFillAmount(0);
    });
    return *bar;
}

void AddLoadingScreen() {
    GameObject::CreateUI("SplashCanvas", nullptr, [](GameObject& canvas) {
        canvas.Add<Canvas>();
        GameObject::CreateUI("Background", &canvas, [](GameObject& object) {
            object.Rect().Stretch();
            object.Add<Image>().SetShape({.top = {0.24f, 0.17f, 0.53f, 1}, .bottom = {0.47f, 0.34f, 0.85f, 1}});
        });
        GameObject::CreateUI("Name", &canvas, [](GameObject& object) {
            object.Rect().SetAnchoredPosition({0, 560});
            object.Rect().SetSizeDelta({960, 170});
            object.Add<Label>("COIN PUZZLE", 150);
        });
        AddPicture(canvas, "coin", {0, 180}, 420);
        auto& loading = canvas.Add<SplashSceneLoadingBarController>();
        loading.loadingBarImage = &AddBar(canvas);
        GameObject::CreateUI("LoadingText", &canvas, [&](GameObject& object) {
            object.Rect().SetAnchor({0.5f, 0.2f});
            object.Rect().SetAnchoredPosition({0, -90});
            object.Rect().SetSizeDelta({800, 80});
            loading.loadingText = &object.Add<Label>("", 52);
        });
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
    AddObject<SdkManager>("SdkManager");

    // Last, as it sets everything in motion.
    AddObject<FirebaseInit>("FirebaseInit");
}

}  // namespace game

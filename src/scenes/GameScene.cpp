#include "ads/AdsController.h"
#include "analytics/EventManager.h"
#include "board/BoardTemplates.h"
#include "board/CoinBase.h"
#include "board/OpenSlotController.h"
#include "board/SlotActivateController.h"
#include "board/TableViewController.h"
#include "core/EventTypes.h"
#include "core/GameStateManager.h"
#include "core/OnApplicationEventsController.h"
#include "core/PoolingManager.h"
#include "engine/render/Camera.h"
#include "engine/ui/PointerEvents.h"
#include "scenes/GameScenes.h"
#include "ui/CameraController.h"

namespace game {

namespace {

void AddBuses() {
    AddObject<GameEventManager, GameEventManagerChallengeMode, GameEventManagerBooster, GameEventManagerInGameElements,
              GameEventManagerRVCap, GameEventManagerSpin, GameEventManagerPiggyBank, GameEventManagerZazEzuz,
              GameEventManagerCalendar, GameEventManagerDailyBonus, GameEventManagerWinStreak, GameEventManagerGiftBox,
              ShopEventManager, IAPEventManager, MainPageEventManager, AudioEventManager>("EventManagers");
}

// What everything else relies on: events, the saved game and the game's state.
void AddCore() {
    AddBuses();
    AddObject<GameStateManager>("GameStateManager");
    AddObject<EventManager>("EventManager");
    AddObject<OnApplicationEventsController>("OnApplicationEventsController");
    AddObject<PoolingManager>("PoolingManager");
}

template <CoinUsageType Kind>
GameObject& MakeCoin() {
    return CreateCoin(Kind).Object();
}

// The camera travels from table to table on this object; below it, it stands as each table needs it.
void AddCamera() {
    GameObject::Create("CameraRig", nullptr, [](GameObject& rig) {
        rig.Add<CameraController>();
        GameObject::Create("Camera", &rig, [](GameObject& camera) {
            camera.Add<Camera>();
            camera.Add<TableViewController>();
        });
    });
}

void AddSlots() {
    AddObject<SlotActivateController>("SlotActivateController");
    AddObject<OpenSlotController>("OpenSlotController");
    auto& pools = PoolingManager::Instance()->PoolingItemInfos;
    pools.push_back({PoolingItemTypes::IN_GAME_COIN, MakeCoin<CoinUsageType::InGameCoin>, 20});
    pools.push_back({PoolingItemTypes::HIDDEN_COIN, MakeCoin<CoinUsageType::HiddenCoin>, 5});
    pools.push_back({PoolingItemTypes::OFFER_COIN, MakeCoin<CoinUsageType::TransparentForAdsCoin>, 3});
    pools.push_back({PoolingItemTypes::RAINBOW_COIN, MakeCoin<CoinUsageType::Rainbow>, 3});
    pools.push_back({PoolingItemTypes::ICED_COIN, MakeCoin<CoinUsageType::IcedCoin>, 5});
    pools.push_back({PoolingItemTypes::STICKED_COIN, MakeCoin<CoinUsageType::StickedCoin>, 5});
}

void AddAdvertising() {
    AddObject<AdsController>("AdsController");
}

}  // namespace

// First frames run in this order too. What builds the table in its first frame (LevelManager, GamePlayManager) stays last.
void BuildGameScene() {
    AddObject<PointerEvents>("PointerEvents");
    AddCore();
    AddCamera();
    AddSlots();
    AddAdvertising();
}

}  // namespace game

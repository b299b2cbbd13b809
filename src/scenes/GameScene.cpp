#include "ads/AdsController.h"
#include "analytics/EventManager.h"
#include "core/EventTypes.h"
#include "core/GameStateManager.h"
#include "core/OnApplicationEventsController.h"
#include "core/PoolingManager.h"
#include "engine/ui/PointerEvents.h"
#include "scenes/GameScenes.h"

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

void AddAdvertising() {
    AddObject<AdsController>("AdsController");
}

}  // namespace

// First frames run in this order too. What builds the table in its first frame (LevelManager, GamePlayManager) stays last.
void BuildGameScene() {
    AddObject<PointerEvents>("PointerEvents");
    AddCore();
    AddAdvertising();
}

}  // namespace game

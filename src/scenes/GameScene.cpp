#include "board/BoardTemplates.h"
#include "board/BombsManager.h"
#include "board/BonusMergeController.h"
#include "board/CoinBase.h"
#include "board/GameDataContainer.h"
#include "board/InGameElementActivationController.h"
#include "board/InGameElementsController.h"
#include "board/InputManager.h"
#include "board/KeysManager.h"
#include "board/MergeController.h"
#include "board/OpenSlotController.h"
#include "board/RainbowTransferController.h"
#include "board/SlotActivateController.h"
#include "board/TableManager.h"
#include "board/TableViewController.h"
#include "board/TransferController.h"
#include "boosters/ShuffleController.h"
#include "challenge/ChallengeModeManager.h"
#include "core/DailyUsageSystem.h"
#include "core/EventTypes.h"
#include "core/GameStateManager.h"
#include "core/MigrationBetweenControls.h"
#include "core/OnApplicationEventsController.h"
#include "core/PoolingManager.h"
#include "core/SaveLoadController.h"
#include "engine/render/Camera.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/PointerEvents.h"
#include "flow/ConsumableVirtual.h"
#include "flow/ControlAndCheckManager.h"
#include "flow/GamePlayManager.h"
#include "flow/HeartController.h"
#include "flow/LevelManager.h"
#include "flow/MoneyManager.h"
#include "flow/NoMoreMovesController.h"
#include "flow/RestartController.h"
#include "levels/DealController.h"
#include "levels/LevelUpPointsController.h"
#include "levels/SpawnManager.h"
#include "levels/SpawnPlacedCoinsOnTable.h"
#include "levels/TargetController.h"
#include "liveops/rewards/CalendarHandler.h"
#include "liveops/rewards/CalendarManager.h"
#include "liveops/rewards/DailyBonusController.h"
#include "liveops/rewards/GiftBoxController.h"
#include "liveops/rewards/GiftBoxManager.h"
#include "liveops/rewards/SpinController.h"
#include "scenes/Advertising.h"
#include "scenes/Analytics.h"
#include "scenes/BoosterScreens.h"
#include "scenes/ChallengeScreens.h"
#include "scenes/Competitions.h"
#include "scenes/DeveloperTools.h"
#include "scenes/GameScenes.h"
#include "scenes/Screens.h"
#include "scenes/Shop.h"
#include "ui/BackgroundManager.h"
#include "ui/CameraController.h"
#include "ui/IARManager.h"
#include "ui/VibrationController.h"
#include "ui/camera/CameraFollow.h"
#include "ui/camera/CameraParentController.h"
#include "ui/quality/QualityController.h"
#include "ui/tutorial/TutorialController.h"
#include "ui/tutorial/TutorialSections.h"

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
    // Writing costs next to nothing, so a process that dies loses no more than two seconds.
    GameObject::Create("SaveLoadController").Add<SaveLoadController>().SavingPeriod = 2;
    AddObject<GameStateManager>("GameStateManager");
    AddAnalytics();
    AddObject<DailyUsageSystem>("DailyUsageSystem");
    AddObject<MigrationBetweenControls>("MigrationBetweenControls");
    AddObject<OnApplicationEventsController>("OnApplicationEventsController");
    AddObject<PoolingManager>("PoolingManager");
}

// The camera travels from table to table on this object; below it, it stands as each table needs it.
void AddCamera() {
    GameObject::Create("CameraRig", nullptr, [](GameObject& rig) {
        rig.Add<CameraController>();
        AddHammer(rig);
        GameObject::Create("Camera", &rig, [](GameObject& camera) {
            camera.Add<Camera>();
            camera.Add<TableViewController>();
        });
    });
}

void AddSlots() {
    AddObject<SlotActivateController>("SlotActivateController");
    AddObject<OpenSlotController>("OpenSlotController");
}

template <CoinUsageType Kind>
GameObject& NewCoin() {
    return CreateCoin(Kind).Object();
}

template <ConsumableVirtual::Kind Kind>
GameObject& NewIcon() {
    return ConsumableVirtual::Create(Kind);
}

void FillPools(PoolingManager& pools) {
    using Coin = CoinUsageType;
    using Icon = ConsumableVirtual::Kind;
    pools.PoolingItemInfos = {{PoolingItemTypes::IN_GAME_COIN, &NewCoin<Coin::InGameCoin>, 20},
                              {PoolingItemTypes::HIDDEN_COIN, &NewCoin<Coin::HiddenCoin>, 5},
                              {PoolingItemTypes::OFFER_COIN, &NewCoin<Coin::TransparentForAdsCoin>, 3},
                              {PoolingItemTypes::UI_COIN, &NewIcon<Icon::Money>, 10},
                              {PoolingItemTypes::RAINBOW_COIN, &NewCoin<Coin::Rainbow>, 3},
                              {PoolingItemTypes::ICED_COIN, &NewCoin<Coin::IcedCoin>, 5},
                              {PoolingItemTypes::STICKED_COIN, &NewCoin<Coin::StickedCoin>, 5},
                              {PoolingItemTypes::UI_BADGE, &NewIcon<Icon::Badge>, 5},
                              {PoolingItemTypes::UI_HEART, &NewIcon<Icon::Heart>, 3},
                              {PoolingItemTypes::UI_SHIELD, &NewIcon<Icon::Shield>, 5},
                              {PoolingItemTypes::UI_HAT, &NewIcon<Icon::Hat>, 5},
                              {PoolingItemTypes::UI_NOT_ENOUGH_MONEY, &NewIcon<Icon::NotEnoughMoney>, 1}};
}

void AddBoard() {
    FillPools(*PoolingManager::Instance());
    AddObject<VibrationController>("Player");
    AddTutorialSections(GameObject::Create("TutorialController").Add<TutorialController>());
    AddObject<GameDataContainer, InGameElementsController, HiddenCoinActivationController, IcedCoinActivationController,
              RainbowCoinActivationController, StickedCoinActivationController>("Coins");
    AddBoosters();
    AddObject<TableManager>("TableManager");
    GameObject::Create("TransferController", nullptr, [](GameObject& object) {
        object.Add<TransferController>().rainbowTransferController = &object.Add<RainbowTransferController>();
    });
    AddObject<MergeController, BombsManager, KeysManager>("BoardManagers");
    AddChallengeMode();
    AddObject<MoneyManager, ControlAndCheckManager>("ControlAndCheckManager");
    AddObject<InputManager>("InputManager");
    GameObject::CreateUI("BonusMergeCanvas", nullptr, [](GameObject& object) {
        object.Add<Canvas>(5);
        object.Add<BonusMergeController>();
    });
}

void AddLevels() {
    GameObject::Create("SpawnManager", nullptr, [](GameObject& object) {
        auto& spawner = object.Add<SpawnManager>();
        spawner.SpawnLockedCoinLockIcon = &object.Add<SpawnLockedCoinLockIcon>();
        spawner.SpawnBombedCoinsBombIcon = &object.Add<SpawnBombedCoinsBombIcon>();
        spawner.SpawnHiddenCoinsQuestionMark = &object.Add<SpawnHiddenCoinsQuestionMark>();
        spawner.SpawnIcedCoinMesh = &object.Add<SpawnIcedCoinMesh>();
        spawner.SpawnStickRope = &object.Add<SpawnStickRope>();
        // Dealt coins come from under the deal button.
        GameObject& start = GameObject::Create("UnderDealButton", &CameraController::Instance()->Object());
        start.Transform().SetLocalPosition({-2, 0, -7});
        spawner.underDealButtonPosition = spawner.underDealButton10SlotPosition = &start;
    });
    AddObject<DealController, TargetController, LevelUpPointsController>("Levels");
}

// They build the table in their first frame, so they stay last.
void AddLevelStart() {
    GameObject::Create("GamePlayManager", nullptr, [](GameObject& object) {
        object.Add<LevelManager>();
        object.Add<GamePlayManager>().spawnPlacedCoinsOnTable = &object.Add<SpawnPlacedCoinsOnTable>();
    });
}

// What comes after a lost level, or saves it.
void AddOtherTries() {
    AddObject<HeartController, RestartController, ShuffleController, NoMoreMovesController>("OtherTries");
}

void AddRewards() {
    AddObject<GiftBoxManager, SpinController, DailyBonusController>("Rewards");
    AddObject<CalendarHandler, CalendarManager, GiftBoxController>("Calendar");
}

// Hidden: nobody looks through it before a developer wishes to.
void AddFreeCamera() {
    const CameraValues& values = SaveLoadController::Instance()->Cameras;
    GameObject::Create("FreeCamera", nullptr, [&values](GameObject& object) {
        object.SetActive(false);
        auto& parent = object.Add<CameraParentController>();
        parent.CameraMoveFactor = values.freeCameraCameraMoveFactor;
        parent.MoveFactor = values.freeCameraMoveFactor;
        GameObject::Create("Follower", &object, [&](GameObject& follower) {
            auto& follow = follower.Add<CameraFollow>();
            follow.Target = &object;
            follow.PositionOffset = values.freeCameraPositionOffset.GetVector3();
            follow.Angles = values.freeCameraAngles.GetVector3();
            follow.Speed = values.freeCameraSpeed;
        });
    });
}

void AddInterface() {
    AddObject<BackgroundManager>("BackgroundManager");
    AddObject<IARManager>("IARManager");
    AddSounds();
    AddScreens();
    AddShop();
}

}  // namespace

// First frames run in this order too.
void BuildGameScene() {
    AddObject<PointerEvents>("PointerEvents");
    AddCore();
    AddCamera();
    AddFreeCamera();
    AddObject<QualityController>("QualityController");
    AddDayReports();
    AddSlots();
    AddLevels();
    AddBoard();
    AddAdvertising();
    AddNotifications();
    AddRewards();
    AddCompetitions();
    AddInterface();
    AddOtherTries();
    AddLevelStart();
    // Asks how far the player has come.
    AddObject<ChallengeModeManager>("ChallengeModeManager");
    AddDeveloperTools();
}

}  // namespace game

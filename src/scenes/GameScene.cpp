/*
 * Builds the whole game scene in one pass, as a fixed sequence of steps that create objects and
 * wire their components. The steps hand nothing to each other directly: later ones find what
 * earlier ones made through Instance(), so their order is a dependency. The pools need the
 * PoolingManager of AddCore, and the levels and the level start need the CameraController of
 * AddCamera. Components without wiring go through AddObject, the others through a lambda or the
 * reference that Add returns. Moving a step also moves the first frames of its objects.
 */
#include "core/DailyUsageSystem.h"
#include "core/EventTypes.h"
#include "core/GameStateManager.h"
#include "core/OnApplicationEventsController.h"
#include "core/PoolingManager.h"
#include "core/SaveLoadController.h"
#include "engine/render/Camera.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/PointerEvents.h"
#include "features/boosters/FreeMoveControllerChallenge.h"
#include "features/challenge/ChallengeModeManager.h"
#include "features/devtools/DeveloperSettings.h"
#include "features/migration/MigrationBetweenControls.h"
#include "features/rewards/CalendarHandler.h"
#include "features/rewards/CalendarManager.h"
#include "features/rewards/DailyBonusController.h"
#include "features/rewards/GiftBoxController.h"
#include "features/rewards/GiftBoxManager.h"
#include "features/rewards/SpinController.h"
#include "features/tutorial/TutorialController.h"
#include "features/tutorial/TutorialSections.h"
#include "kit/BackgroundManager.h"
#include "kit/IARManager.h"
#include "kit/VibrationController.h"
#include "kit/quality/QualityController.h"
#include "kit/quality/QualitySettingsGeneral.h"
#include "reports/analytics/TroubleReports.h"
#include "scenes/Advertising.h"
#include "scenes/Analytics.h"
#include "scenes/BoosterScreens.h"
#include "scenes/ChallengeScreens.h"
#include "scenes/Competitions.h"
#include "scenes/DeveloperTools.h"
#include "scenes/GameScenes.h"
#include "scenes/Screens.h"
#include "scenes/Shop.h"
#include "table/board/BonusMergeController.h"
#include "table/board/InputManager.h"
#include "table/board/MergeController.h"
#include "table/board/TableManager.h"
#include "table/board/TransferController.h"
#include "table/board/coins/BombsManager.h"
#include "table/board/coins/CoinBase.h"
#include "table/board/coins/GameDataContainer.h"
#include "table/board/coins/InGameElementActivationController.h"
#include "table/board/coins/InGameElementsController.h"
#include "table/board/coins/KeysManager.h"
#include "table/board/coins/RainbowTransferController.h"
#include "table/board/look/BoardTemplates.h"
#include "table/board/look/CameraController.h"
#include "table/board/look/TableViewController.h"
#include "table/board/slots/OpenSlotController.h"
#include "table/board/slots/SlotActivateController.h"
#include "table/flow/ConsumableVirtual.h"
#include "table/flow/ControlAndCheckManager.h"
#include "table/flow/GamePlayManager.h"
#include "table/flow/HeartController.h"
#include "table/flow/LevelManager.h"
#include "table/flow/MoneyManager.h"
#include "table/flow/NoMoreMovesController.h"
#include "table/flow/RestartController.h"
#include "table/levels/DealController.h"
#include "table/levels/LevelUpPointsController.h"
#include "table/levels/ShuffleController.h"
#include "table/levels/SpawnManager.h"
#include "table/levels/SpawnPlacedCoinsOnTable.h"
#include "table/levels/TargetController.h"

namespace game {

namespace {

// All buses sit on one object and are added from left to right as listed. A new bus belongs in
// this list, ahead of everything that uses it.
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
    auto& saving = GameObject::Create("SaveLoadController").Add<SaveLoadController>();
    saving.SavingPeriod = 2;
    saving.OnUnreadableFile = &ReportUnreadableSave;
    AddObject<GameStateManager>("GameStateManager");
    AddAnalytics();
    AddObject<DailyUsageSystem>("DailyUsageSystem");
    AddObject<MigrationBetweenControls>("MigrationBetweenControls");
    AddObject<OnApplicationEventsController>("OnApplicationEventsController");
    AddObject<PoolingManager>("PoolingManager");
}

// The camera travels from table to table on this object; below it, it stands as each table needs it.
void AddCamera() {
    // Later steps need this rig: AddLevels hangs the starting point of dealt coins on it, and
    // AddLevelStart takes the confetti from its controller.
    GameObject::Create("CameraRig", nullptr, [](GameObject& rig) {
        rig.Add<CameraController>();
        AddHammer(rig);
        // Moving the rig carries the camera along, while changes to the camera's own position
        // leave the rig and its other children where they are.
        GameObject::Create("Camera", &rig, [](GameObject& camera) {
            camera.Add<Camera>();
            camera.Add<TableViewController>();
        });
    });
}

// Comes before AddLevels and AddBoard, so the first frames of the slots run before those of the
// spawner and the table.
void AddSlots() {
    AddObject<SlotActivateController>("SlotActivateController");
    AddObject<OpenSlotController>("OpenSlotController");
}

// The kind is a template argument so that each kind has a function of its own without parameters,
// whose address fits into the pool table. The one for Rainbow, for example, can be called by a
// pool that knows nothing of kinds.
template <CoinUsageType Kind>
GameObject& NewCoin() {
    return CreateCoin(Kind).Object();
}

// The same pattern for icons, except that Create already returns the object, so there is no
// component to get it from.
template <ConsumableVirtual::Kind Kind>
GameObject& NewIcon() {
    return ConsumableVirtual::Create(Kind);
}

void FillPools(PoolingManager& pools) {
    using Coin = CoinUsageType;
    using Icon = ConsumableVirtual::Kind;
    // Ties each pool type to the function that makes one such item. The assignment replaces the
    // whole list, so entries added before this call would be lost, and a new type needs its own
    // row here.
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

// Runs after AddCore, whose PoolingManager is dereferenced at once. The pools are described first,
// before the objects of the table are made.
void AddBoard() {
    FillPools(*PoolingManager::Instance());
    AddObject<VibrationController>("Player");
    AddTutorialSections(GameObject::Create("TutorialController").Add<TutorialController>());
    AddObject<GameDataContainer, InGameElementsController, HiddenCoinActivationController, IcedCoinActivationController,
              RainbowCoinActivationController, StickedCoinActivationController>("Coins");
    AddBoosters();
    AddObject<TableManager>("TableManager");
    GameObject::Create("TransferController", nullptr, [](GameObject& object) {
        // This reference is still used after a second component joins the object, so the wiring
        // counts on Add leaving earlier components where they are in memory.
        auto& transfers = object.Add<TransferController>();
        transfers.rainbowTransferController = &object.Add<RainbowTransferController>();
        // Read once, now: an instance that appears later would not be noticed, so
        // FreeMoveControllerChallenge has to exist before this step.
        transfers.freeMove = FreeMoveControllerChallenge::Instance();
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
        // The spawner and its five helpers share one object, so the pointers between them last as
        // long as the object does.
        auto& spawner = object.Add<SpawnManager>();
        spawner.SpawnLockedCoinLockIcon = &object.Add<SpawnLockedCoinLockIcon>();
        spawner.SpawnBombedCoinsBombIcon = &object.Add<SpawnBombedCoinsBombIcon>();
        spawner.SpawnHiddenCoinsQuestionMark = &object.Add<SpawnHiddenCoinsQuestionMark>();
        spawner.SpawnIcedCoinMesh = &object.Add<SpawnIcedCoinMesh>();
        spawner.SpawnStickRope = &object.Add<SpawnStickRope>();
        // Dealt coins come from under the deal button.
        GameObject& start = GameObject::Create("UnderDealButton", &CameraController::Instance()->Object());
        // Relative to the camera rig, so the start travels from table to table with it: with the
        // rig at (10, 0, 0), unturned and unscaled, it lies at (8, 0, -7).
        start.Transform().SetLocalPosition({-2, 0, -7});
        // Both fields get the same object, so moving it moves the start for both.
        spawner.underDealButtonPosition = spawner.underDealButton10SlotPosition = &start;
    });
    AddObject<DealController, TargetController, LevelUpPointsController>("Levels");
}

// They build the table in their first frame, so they stay last.
void AddLevelStart() {
    GameObject::Create("GamePlayManager", nullptr, [](GameObject& object) {
        // The build type is in place before GamePlayManager joins the object.
        object.Add<LevelManager>().BuildType = DeveloperSettings::CurrentBuildType();
        auto& game = object.Add<GamePlayManager>();
        game.spawnPlacedCoinsOnTable = &object.Add<SpawnPlacedCoinsOnTable>();
        // Uses the last entry. back() needs at least one, so the controller must have filled its
        // list of confetti by now.
        game.CompleteParticle = CameraController::Instance()->confettiParticles.back();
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
    AddDeveloperCameras();
    // The report is attached in the same statement that adds the controller, so it is there before
    // the controller's first frame.
    GameObject::Create("QualityController").Add<QualityController>().OnVeryLowDevice = &ReportVeryLowDevice;
    GameObject::Create("QualitySettings", nullptr, [](GameObject& object) {
        auto& quality = object.Add<QualitySettingsGeneral>();
        quality.QualityManagerAvailable = DeveloperSettings::Get().QualityManagerAvailable;
        quality.IsIOS = DeveloperSettings::Get().IsIOS;
    });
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
    // What is created after this gets its first frame only once GamePlayManager has had its own.
    AddLevelStart();
    // Asks how far the player has come.
    AddObject<ChallengeModeManager>("ChallengeModeManager");
    AddDeveloperTools();
}

}  // namespace game

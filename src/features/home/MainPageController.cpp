/*
 * Runs the home page's reactions to the play button and to the game state. It listens only while
 * enabled, and OnDisabled has to remove the same pairs that OnEnabled adds. A press on play leads
 * either to the offer for missing hearts or to a level; entering the main menu rebuilds the row of
 * levels and hides the banner.
 */
#include "features/home/MainPageController.h"

#include "core/CurrentGame.h"
#include "core/EventTypes.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "features/home/MainPageCalendarButton.h"
#include "features/home/MainPageLevelContainerUI.h"
#include "features/home/MainPageUIController.h"
#include "kit/UIShowController.h"
#include "reports/ads/AdsManager.h"
#include "table/flow/HeartController.h"
#include "table/flow/LevelManager.h"
#include "table/flow/NotEnoughHeartUIController.h"

namespace game {

void MainPageController::OnEnabled() {
    Subscribe(MainPageEventTypes::PlayButtonClicked, this, &MainPageController::OnPlayButtonClicked);
    Subscribe(EventTypes::GAME_STATE_CHANGED, this, &MainPageController::OnGameStateChanged);
}

void MainPageController::OnDisabled() {
    Unsubscribe(MainPageEventTypes::PlayButtonClicked, this, &MainPageController::OnPlayButtonClicked);
    Unsubscribe(EventTypes::GAME_STATE_CHANGED, this, &MainPageController::OnGameStateChanged);
}

void MainPageController::OnFirstFrame() {
    const auto& calendar = MainPageUIController::Instance()->HomepageCalendarButton;
    // This only ever switches the calendar's place on; with the config off, it stays as the scene
    // has it.
    if (calendar && Remote().HomePageActive) calendar->Activation(true);
}

// The event is raised before MainPageState changes, so a listener that runs during Raise still
// reads the old state there and must take the new one from the parameters. Changing to the present
// state raises the event too, with both values equal.
void MainPageController::ChangeState(MainPageStates newState) {
    MainMenuSubStateChangedEParams change;
    change.MainPageState = newState;
    change.MainPagePreviousState = MainPageState;
    MainPagePreviousState = MainPageState;
    Raise(MainPageEventTypes::MainPage_SubStateChanged, change);
    MainPageState = newState;
}

void MainPageController::OnPlayButtonClicked() {
    const HeartController& hearts = *HeartController::Instance();
    // All three conditions must hold to stop the player: an endless heart lets them play with none
    // left, and so does a heart system that is switched off.
    if (Remote().HeartSystemActive && hearts.HasHeartRanOut() && !hearts.isEndlessHeartActive) {
        UIShowController::Instance()->AddOffer(NotEnoughHeartUIController::Instance(), 1, true,
                                               {GameStates::MAIN_MENU});
        Raise(EventTypes::HomePagePlayNotEnoughHeart);
        // Without this return the level would load in spite of the offer.
        return;
    }
    Raise(EventTypes::HomePagePlayLevel);
    // A value of -1 means that no level was picked by hand, and the usual one loads.
    if (GlobalVariables::CustomLoadLevel == -1)
        LevelManager::Instance()->LoadLevel();
    else
        LevelManager::Instance()->CustomLoadLevel(GlobalVariables::CustomLoadLevel);
}

void MainPageController::OnGameStateChanged(const GameStateChangedEParams& change) {
    constexpr int kShownLevels = 11;
    if (change.GameState != GameStates::MAIN_MENU) return;
    std::vector<MainPageLevelInfo> levels;
    // The row starts at the player's own stage: from stage 5 it runs to 15.
    for (int i = 0; i < kShownLevels; ++i) levels.push_back({GetSetPlayerDataValues::GetCheckPointRealStage() + i});
    MainPageLevelContainerUI::Instance()->SetLevels(levels);
    if (auto* ads = AdsManager::Instance()) ads->HideBanner();
}

}  // namespace game

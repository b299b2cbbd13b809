/*
 * Connects the calendar with the game state and the challenge mode. A play event switches to
 * CHALLENGE_MODE and tries to start the level; when the level ends, or can't be started, the
 * default state returns before the calendar is told. It also offers the calendar once, after
 * enough coins have been opened, and remembers that in Preferences.
 */
#include "features/rewards/CalendarHandler.h"

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "features/challenge/ChallengeModeLevelSelectionController.h"
#include "features/rewards/CalendarButtonController.h"
#include "features/rewards/CalendarManager.h"
#include "features/rewards/CalendarUI.h"
#include "features/rewards/CalendarUtilities.h"
#include "features/rewards/CalendarWellDoneUI.h"
#include "kit/UIShowController.h"

namespace game {

namespace {

constexpr const char* kOffered = "Calendar_Offered";

bool WasOffered() { return Preferences::GetInt(kOffered) == 1; }

// Where the player lands outside a challenge level: the main menu if there is a home page, else
// straight at the table.
void SetDefaultGameState() {
    GameStateManager::Instance()->ChangeState(Remote().HomePageActive ? GameStates::MAIN_MENU : GameStates::PLAYING);
}

void OfferCalendar() {
    if (WasOffered()) return;
    // Written before the offer is queued, so a second delayed call finds it set and queues
    // nothing.
    Preferences::SetInt(kOffered, 1);
    auto& queue = *UIShowController::Instance();
    if (Remote().HomePageActive)
        queue.AddOffer(CalendarWellDoneUI::Instance(), 4, false, {GameStates::MAIN_MENU});
    else
        queue.AddOffer(CalendarWellDoneUI::Instance(), 2, false);
}

}  // namespace

bool CalendarHandler::IsCalendarUnlocked() {
    return GetSetPlayerDataValues::GetLastOpenedCoinNumber() >= Remote().CalenderOfferCoinIndex;
}

void CalendarHandler::OnEnabled() {
    if (!Remote().CalendarActive) return;
    Subscribe(EventTypesCalendar::PLAY_BUTTON_CLICKED, this, &CalendarHandler::OnPlayButtonClicked);
    Subscribe(EventTypes::NEW_COIN_OPENED, this, &CalendarHandler::OnNewCoinOpened);
}

void CalendarHandler::OnDisabled() {
    Unsubscribe(EventTypesCalendar::PLAY_BUTTON_CLICKED, this, &CalendarHandler::OnPlayButtonClicked);
    Unsubscribe(EventTypes::NEW_COIN_OPENED, this, &CalendarHandler::OnNewCoinOpened);
}

void CalendarHandler::OnFirstFrame() {
    CallLater(1, [] {
        // An offer already made keeps the entry open even if the remote coin threshold is raised
        // later.
        if (Remote().CalendarActive && (IsCalendarUnlocked() || WasOffered()))
            CalendarButtonController::Instance()->ShowBigButton();
    });
}

// After the celebration of the coin.
void CalendarHandler::OnNewCoinOpened(const NewCoinOpenedEventParameters* coin) {
    // The opened index is one behind the number it is compared with: at a threshold of 10, the
    // coin with index 9 brings the offer.
    if (coin && !WasOffered() && coin->OpenedCoinIndex + 1 >= Remote().CalenderOfferCoinIndex)
        CallLater(2.25f, [] { OfferCalendar(); });
}

void CalendarHandler::OnPlayButtonClicked(const PlayButtonClickedEventParameters& level) {
    // The state is set before the level is tried because CalendarManager::Play reads it after
    // raising this event: still CHALLENGE_MODE means that a level started. On failure the default
    // state must therefore be back before this handler returns.
    GameStateManager::Instance()->ChangeState(GameStates::CHALLENGE_MODE);
    GlobalVariables::FirebaseRemoteConfigData->ChallengeModeActive = true;
    if (ChallengeModeLevelSelectionController::PlayChallengeLevel(level.LevelIndex)) return;
    SetDefaultGameState();
    // CalendarUI::Play hid the panel before the event, so it has to be shown again.
    CalendarUI::Instance()->ReturnFromLevel();
}

void CalendarHandler::OnLevelComplete() {
    SetDefaultGameState();
    CalendarManager::Instance()->OnLevelComplete();
}

void CalendarHandler::OnLevelFail() {
    SetDefaultGameState();
    CalendarManager::Instance()->OnLevelFail();
}

std::string CalendarHandler::GetSelectDayValueString() const {
    return CalendarUtilities::GetDayText(CalendarManager::Instance()->GetPlayedDay());
}

}  // namespace game

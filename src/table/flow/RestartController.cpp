/*
 * Carries a confirmed restart through to the reload of the scene. RestartButtonClicked records the
 * type and count, closes the popup and tries an interstitial; with or without one, control reaches
 * Reload, which waits for an awaited ad reward, pays and loads the active scene again. GoOn pays
 * without a reload when a type is recorded but IsRestarted is still false.
 */
#include "table/flow/RestartController.h"

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "reports/ads/AdsController.h"
#include "reports/ads/AdsManager.h"
#include "table/flow/GiveUpRules.h"
#include "table/flow/NoMoreMovesPanel.h"
#include "table/flow/RestartUIController.h"

namespace game {

namespace {

using Player = GetSetPlayerDataValues;

}  // namespace

RestartType RestartController::GetRestartType() const {
    return Remote().RestartFromCheckpoint ? RestartType::RestartFromCheckpoint : RestartType::RestartFromTableStart;
}

void RestartController::SetLocation(game::RestartLocation location) {
    // Does nothing without an instance; the popup calls this whenever it is disabled.
    if (auto* controller = Instance()) controller->restartFrom = location;
}

void RestartController::RestartButtonClicked() {
    // Lets the first click through and drops the rest, so a double click can't count or pay twice.
    if (std::exchange(_isConfirmed, true)) return;
    // Must be set before Pay, which reads the type from here, as does GoOn.
    GlobalVariables::RestartType = GetRestartType();
    Player::SetRestart_Count(Player::GetRestart_Count() + 1);
    Raise(EventTypes::RESTART_BUTTON_CLICKED);
    Tween::KillAll();
    // The closing popup forgets where it was opened.
    const auto location = restartFrom;
    RestartUIController::Instance()->ChangeActivation(false);
    SetLocation(location);
    const auto restart = [this](bool isAfterInterstitial) {
        isAfterInterstitial ? RestartWithInterstitial() : Restart();
    };
    // False means that no interstitial comes and the callback won't do the work, so the restart
    // starts at once.
    if (!AdsController::Instance()->ShowInterstitialBeforeRestart(restart)) Restart();
}

void RestartController::Restart() { Reload(false); }

void RestartController::RestartWithInterstitial() { Reload(true); }

// While a reward is awaited it calls itself again after about a frame, keeping the flag. Pay comes
// before the load, so the new scene starts from the rewound values.
void RestartController::Reload(bool isAfterInterstitial) {
    // Whoever asked for a video is paid on the table where he asked.
    if (const auto* ads = AdsManager::Instance(); ads && ads->IsRewardAwaited())
        return CallLater(Time::Delta(), [this, isAfterInterstitial] { Reload(isAfterInterstitial); });
    NoMoreMovesPanel::Instance()->ClosePanel();
    Pay(isAfterInterstitial);
    Tween::KillAll();
    Scenes::Load(Scenes::ActiveIndex());
}

void RestartController::GoOn() {
    if (GlobalVariables::RestartType != RestartType::None && !GlobalVariables::IsRestarted) Pay(false);
}

void RestartController::Pay(bool isAfterInterstitial) {
    // Marks the restart as paid, which keeps GoOn from charging it again.
    GlobalVariables::IsRestarted = true;
    const RestartType type = GlobalVariables::RestartType;
    if (Preferences::GetInt("TutorialShownCount") <= 0) Preferences::Delete("TutorialStage");
    Player::SetRestartInCheckpoint(Player::GetRestartInCheckpoint() + 1);
    Player::SetPlayOnIncreasePriceCountInCP(0);
    // Listeners run before the attempt, the loss and the rewinding below, so they still see those
    // values as they were.
    Raise(EventTypes::RESTART,
          RestartEventParameters{isAfterInterstitial, isAfterInterstitial ? "RESTART" : "",
                                 isAfterInterstitial ? Player::GetInter_Count() + 1 : 0, type, restartFrom});
    Player::IncreaseAttempt(Player::LevelAttemptTypes::level_up);
    LoseLevel(LevelLoss::Restart);
    Player::ReorganizePlayerValues(type);
}

}  // namespace game

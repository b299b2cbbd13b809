/*
 * Refreshes the tournament button about once a second from the session's state and shakes its hat
 * every three seconds. OnFrame adds to two counters, and CheckTimer and ShakeHat each reset their
 * own, so the early check in OnEnabled merely restarts the second. Coming back to the main menu
 * after a checkpoint may send hats to the button. A click goes to the offer controller or is
 * answered with the level that unlocks the tournament.
 */
#include "features/competitions/HomePageZazEzuzUIController.h"

#include "core/CurrentGame.h"
#include "core/EventTypes.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Wording.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Label.h"
#include "features/competitions/ZazEzuzController.h"
#include "features/competitions/ZazEzuzOfferController.h"
#include "features/home/HomeBubble.h"
#include "kit/NotificationIndicator.h"
#include "table/flow/MoneyVirtualController.h"

namespace game {

namespace {

std::string LevelText(const char* text) {
    return TextWith(text, std::to_string(Remote().ZazEzuzSetup.ActivationCheckPoint));
}

}  // namespace

void HomePageZazEzuzUIController::OnEnabled() {
    Subscribe(EventTypes::ReturnedMainMenuAfterCheckPointReached, this,
              &HomePageZazEzuzUIController::OnMainMenuReturnedAfterCheckPointReached);
    CheckTimer();
}

void HomePageZazEzuzUIController::OnDisabled() {
    Unsubscribe(EventTypes::ReturnedMainMenuAfterCheckPointReached, this,
                &HomePageZazEzuzUIController::OnMainMenuReturnedAfterCheckPointReached);
}

void HomePageZazEzuzUIController::OnFrame() {
    constexpr float kShakeTime = 3;
    if ((_elapsedTime += Time::Delta()) >= 1) CheckTimer();
    if ((_shakeTime += Time::Delta()) >= kShakeTime) ShakeHat();
}

void HomePageZazEzuzUIController::CheckTimer() {
    _elapsedTime = 0;
    const ZazEzuzController& tournament = *ZazEzuzController::Instance();
    const bool isRunning = tournament.SessionActive, isFinished = tournament.HasZazEzuzCompleted();
    const bool isUnlocked = ZazEzuzOfferController::IsUnlocked();
    // The button shows during a session and also once the next start time has come, but in both
    // cases only if the setup is active.
    buttonPlace->SetActive(Remote().ZazEzuzSetup.Active &&
                           (isRunning || tournament.NextStartTime.Get() <= Time::Now()));
    // The order of the cases matters: a finished tournament reads "Finished" even while its
    // session is still active.
    zazEzuzTimerUI->SetText(isFinished   ? "Finished"
                            : isRunning  ? tournament.GetDurationTime()
                            : isUnlocked ? "READY"
                                         : LevelText("Level {level}"));
    orderBackground->SetActive(isRunning);
    orderText->SetText(std::to_string(tournament.Rank));
    // The mark appears when the player can act: the tournament is finished, or none is running and
    // he may enter one.
    notificationIndicator->Activation(isFinished || (!isRunning && isUnlocked));
}

void HomePageZazEzuzUIController::ShakeHat() {
    _shakeTime = 0;
    // A hidden button isn't shaken, yet its three seconds have already started anew.
    if (!buttonPlace->ActiveSelf()) return;
    Pose& hat = hatTransform->Transform();
    Tween::Drive(*hatTransform, 1, [&hat](float share) {
        // The swing fades from 10 degrees to 0 as the share goes from 0 to 1, so the hat ends
        // upright. The 30 radians make nearly five swings.
        hat.SetLocalEulerAngles({0, 0, 10 * (1 - share) * std::sin(share * 30)});
    });
}

void HomePageZazEzuzUIController::OnClickZazEzuzButton() {
    // A session that is already active stays reachable even if the unlock condition doesn't hold.
    if (ZazEzuzOfferController::IsUnlocked() || ZazEzuzController::IsZazEzuzSessionActive())
        ZazEzuzOfferController::OnZazEzuzButtonClicked();
    else
        popupUI->Say(LevelText("Unlock at Level {level}"));
}

void HomePageZazEzuzUIController::OnMainMenuReturnedAfterCheckPointReached() {
    // The lambda uses this object half a second later, so the call is tied to the component.
    // Whether hats are due is asked after the delay, not before it.
    Tween::DelayedCall(0.5f, [this] {
        if (ZazEzuzController::CanShowZazEzuzInCheckPointUI()) SpawnHats();
    }).BelongsTo(*this);
}

void HomePageZazEzuzUIController::SpawnHats() {
    const vec2 start = Canvas::ToPixels(indicateStartTransform->Transform().Position());
    MoneyVirtualController::Instance()->SpawnHatAndSetForCanvas(vec3(start, 0), 3, hatTransform.Get(), nullptr, 1);
    Tween::ShakeScale(hatTransform->Transform(), 0.15f, 1, 5).Delay(0.75f);
}

}  // namespace game

/*
 * Offers a new race: the panel shows the time left, and continue queues the rules panel with
 * StartZazEzuz as its show action, so the click itself doesn't start the race.
 */
#include "liveops/competitions/ZazEzuzStartPanelUIController.h"

#include "engine/ui/Label.h"
#include "liveops/competitions/ZazEzuzController.h"
#include "liveops/competitions/ZazEzuzInfoPanelUIController.h"
#include "localization/TimeTexts.h"
#include "ui/UIShowController.h"

namespace game {

namespace {

int DurationSeconds() {
    constexpr int kMinute = 60;
    // Integer division drops the seconds beyond a full minute: 3725 becomes 3720, and 59 becomes
    // 0.
    return static_cast<int>(ZazEzuzField::SecondsUntilEnd(Time::Now())) / kMinute * kMinute;
}

void StartZazEzuz() {
    // A session that is already active goes on, so a second call changes nothing.
    if (!ZazEzuzController::IsZazEzuzSessionActive()) ZazEzuzController::Instance()->StartZazEzuz(DurationSeconds());
}

}  // namespace

void ZazEzuzStartPanelUIController::OnEnabled() {
    ZazEzuzPanelBase::OnEnabled();
    zazEzuzTimerUI->SetText(RaceTimeText(DurationSeconds(), true));
}

void ZazEzuzStartPanelUIController::OnClickContinueButton() {
    auto* rules = ZazEzuzInfoPanelUIController::Instance();
    rules->OnShowAction = &StartZazEzuz;
    UIShowController::Instance()->AddOffer(rules, 1, true);
    Raise(EventTypesZazEzuz::ZazEzuzStartPanelContinue);
    ChangeActivation(false);
}

}  // namespace game

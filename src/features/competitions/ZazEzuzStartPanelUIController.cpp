/*
 * Shows how long a tournament would run and, on continue, queues the rules panel with the start of
 * the tournament attached to it. The duration is worked out anew at that start, so it can be
 * shorter than the one shown here.
 */
#include "features/competitions/ZazEzuzStartPanelUIController.h"

#include "engine/ui/Label.h"
#include "features/competitions/ZazEzuzController.h"
#include "features/competitions/ZazEzuzInfoPanelUIController.h"
#include "kit/UIShowController.h"
#include "kit/language/TimeTexts.h"

namespace game {

namespace {

int DurationSeconds() {
    constexpr int kMinute = 60;
    // The integer division drops the odd seconds: 3725 becomes 3720.
    return static_cast<int>(ZazEzuzField::SecondsUntilEnd(Time::Now())) / kMinute * kMinute;
}

void StartZazEzuz() {
    // The check keeps a running tournament from being started over when the rules are shown again.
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

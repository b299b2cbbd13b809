/*
 * Keeps the spin button of the home page current and lively. `OnFrame` runs two clocks: one
 * refreshes text and notification about once a second, the other turns the wheel picture every ten
 * seconds. A tap queues the wheel if a spin is left; otherwise a bubble says when or at which
 * level to come back, and the picture turns.
 */
#include "features/rewards/HomePageSpinController.h"

#include "core/CurrentGame.h"
#include "core/DailyUsageSystem.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Wording.h"
#include "engine/ui/Label.h"
#include "features/home/HomeBubble.h"
#include "features/rewards/SpinController.h"
#include "features/rewards/SpinUI.h"
#include "kit/NotificationIndicator.h"
#include "kit/UIShowController.h"
#include "kit/language/TimeTexts.h"
#include "reports/ads/RVCapControllers.h"

namespace game {

namespace {

bool HasSpin() { return !RVCapContollerForSpin::Instance()->IsEmpty(); }

std::string LevelText(const char* text) { return TextWith(text, std::to_string(Remote().SpinOfferCheckPoint)); }

}  // namespace

void HomePageSpinController::OnEnabled() {
    buttonPlace->SetActive(Remote().SpinActive);
    Refresh();
}

void HomePageSpinController::OnFrame() {
    constexpr float kSpinInterval = 10;
    if (!buttonPlace->ActiveSelf()) return;
    // The countdown to the end of the day needs this; `Refresh` sets the clock back itself.
    if ((elapsedTime += Time::Delta()) >= 1) Refresh();
    if ((spinElapsedTime += Time::Delta()) >= kSpinInterval) SpinAnimate();
}

void HomePageSpinController::Refresh() {
    elapsedTime = 0;
    const bool isOpen = SpinController::IsOpen();
    // A locked wheel names its level first, whatever spins are left; an open one is either ready
    // or counts down.
    barText->SetText(!isOpen     ? LevelText("Level {level}")
                     : HasSpin() ? "READY!"
                                 : SpinTimeText(DailyUsageSystem::GetTimeUntilEndOfDay()));
    notificationItem->Activation(isOpen && HasSpin());
}

void HomePageSpinController::OnClickSpinButton() {
    if (SpinController::IsOpen() && HasSpin())
        return UIShowController::Instance()->AddOffer(SpinUI::Instance(), 1, true);
    popupUI->Say(SpinController::IsOpen()
                     ? TextWith("Come back in {time}", SpinTimeText(DailyUsageSystem::GetTimeUntilEndOfDay()))
                     : LevelText("Unlock at Level {level}"));
    SpinAnimate();
}

void HomePageSpinController::SpinAnimate() {
    spinElapsedTime = 0;
    // A tap can come during a turn. Finishing that one first keeps the picture upright, since 1080
    // degrees are three whole turns and end at the angle they began at.
    spinTween.Complete();
    spinTween = Tween::RotateBy(spinImage->Transform(), {0, 0, 1080}, 1.5f).Ease(Ease::OutQuad);
}

}  // namespace game

/*
 * Runs the main page's way into the calendar, which is either ready or shows the level that
 * unlocks it. Text and notification are brought up to date only on enabling, while a click checks
 * the lock anew and then either hands over to the footer controller or names the level in a
 * bubble.
 */
#include "ui/home/MainPageCalendarButton.h"

#include "core/GlobalVariables.h"
#include "engine/Wording.h"
#include "engine/ui/Label.h"
#include "levels/LevelUpPointsController.h"
#include "liveops/rewards/CalendarHandler.h"
#include "liveops/rewards/CalendarManager.h"
#include "remoteconfig/RemoteConfigData.h"
#include "ui/NotificationIndicator.h"
#include "ui/home/HomeBubble.h"
#include "ui/home/MainPageFooterUIController.h"

namespace game {

// The config names a coin, not a level, so the coin is turned into a checkpoint number here. The
// footer item calls this too, which keeps both texts in step.
int MainPageCalendarButton::UnlockLevel() {
    return LevelUpPointsController::Instance()->GetRealCheckPointByLastOpenedCoin(
        GlobalVariables::FirebaseRemoteConfigData->CalenderOfferCoinIndex);
}

void MainPageCalendarButton::OnEnabled() {
    bool isUnlocked = CalendarHandler::IsCalendarUnlocked();
    notificationIndicator->Activation(isUnlocked && !CalendarManager::TodayIsPlayed());
    SetDescriptionText(isUnlocked ? "Ready" : TextWith("Level {level}", std::to_string(UnlockLevel())));
}

void MainPageCalendarButton::OnClickCalendarButton() {
    if (CalendarHandler::IsCalendarUnlocked())
        MainPageFooterUIController::Instance()->OnClickCalendarButton();
    else
        popupUI->Say(TextWith("Unlock at Level {level}", std::to_string(UnlockLevel())));
}

void MainPageCalendarButton::SetDescriptionText(const std::string& text) { descriptionText->SetText(text); }

// The button stands in a place of its own, which closes up when the feature is away.
void MainPageCalendarButton::Activation(bool value) { Object().Parent()->SetActive(value); }

}  // namespace game

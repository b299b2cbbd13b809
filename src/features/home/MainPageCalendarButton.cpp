/*
 * Shows on the home page whether the calendar is open, and on a click leads there or names the
 * level that opens it. The lock is checked anew at each click, so a click can open the calendar
 * even if the text still shows the level from the last enabling.
 */
#include "features/home/MainPageCalendarButton.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Wording.h"
#include "engine/ui/Label.h"
#include "features/home/HomeBubble.h"
#include "features/home/MainPageFooterUIController.h"
#include "features/rewards/CalendarHandler.h"
#include "features/rewards/CalendarManager.h"
#include "kit/NotificationIndicator.h"
#include "table/levels/LevelUpPointsController.h"

namespace game {

// The remote config gives the index of a coin, not a level, so the level has to be looked up from
// it.
int MainPageCalendarButton::UnlockLevel() {
    return LevelUpPointsController::Instance()->GetRealCheckPointByLastOpenedCoin(Remote().CalenderOfferCoinIndex);
}

void MainPageCalendarButton::OnEnabled() {
    bool isUnlocked = CalendarHandler::IsCalendarUnlocked();
    // While the calendar is locked, the mark stays off and today's play isn't even asked for.
    notificationIndicator->Activation(isUnlocked && !CalendarManager::TodayIsPlayed());
    SetDescriptionText(isUnlocked ? "READY" : TextWith("Level {level}", std::to_string(UnlockLevel())));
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

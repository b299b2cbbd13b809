/*
 * Switches the footer's calendar item between its default and its locked icon on enabling, and
 * fills in the unlock level.
 */
#include "ui/home/MainPageFooterCalendarUIController.h"

#include "engine/Wording.h"
#include "engine/ui/Label.h"
#include "liveops/rewards/CalendarHandler.h"
#include "ui/home/MainPageCalendarButton.h"

namespace game {

void MainPageFooterCalendarUIController::OnEnabled() {
    bool isUnlocked = CalendarHandler::IsCalendarUnlocked();
    downMenuItemIconDefault->SetActive(isUnlocked);
    downMenuItemIconLocked->SetActive(!isUnlocked);
    // Written in both cases, so the text is right whichever icon is shown.
    downMenuItemLockedText->SetText(TextWith("LEVEL {level}", std::to_string(MainPageCalendarButton::UnlockLevel())));
}

}  // namespace game

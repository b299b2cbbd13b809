/*
 * Picks the open or the locked icon for the calendar tab and fills in the unlock level.
 */
#include "features/home/MainPageFooterCalendarUIController.h"

#include "engine/Wording.h"
#include "engine/ui/Label.h"
#include "features/home/MainPageCalendarButton.h"
#include "features/rewards/CalendarHandler.h"

namespace game {

void MainPageFooterCalendarUIController::OnEnabled() {
    // Asked only on enabling, so an unlock in between shows at the next one.
    bool isUnlocked = CalendarHandler::IsCalendarUnlocked();
    downMenuItemIconDefault->SetActive(isUnlocked);
    downMenuItemIconLocked->SetActive(!isUnlocked);
    downMenuItemLockedText->SetText(TextWith("Level {level}", std::to_string(MainPageCalendarButton::UnlockLevel())));
}

}  // namespace game

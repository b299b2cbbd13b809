/*
 * Hides the notice, brings up the calendar's small button, then opens the calendar through the
 * home page's footer when that page is active, or else directly as a panel.
 */
#include "features/rewards/CalendarWellDoneUI.h"

#include "core/CurrentGame.h"
#include "core/remote/RemoteConfigData.h"
#include "features/home/MainPageFooterUIController.h"
#include "features/rewards/CalendarButtonController.h"
#include "features/rewards/CalendarUI.h"

namespace game {

void CalendarWellDoneUI::OnClickContinueButton() {
    Object().SetActive(false);
    CalendarButtonController::Instance()->ShowSmallButton();
    if (Remote().HomePageActive)
        MainPageFooterUIController::Instance()->OnClickCalendarButton();
    else
        CalendarUI::Instance()->ShowPanel();
}

}  // namespace game

/*
 * Closes the panel on continue, brings up the calendar's small button and leads back to the
 * calendar: through the main page's footer when the home page is switched on remotely, directly
 * otherwise.
 */
#include "liveops/rewards/CalendarWellDoneUI.h"

#include "core/GlobalVariables.h"
#include "liveops/rewards/CalendarButtonController.h"
#include "liveops/rewards/CalendarUI.h"
#include "remoteconfig/RemoteConfigData.h"
#include "ui/home/MainPageFooterUIController.h"

namespace game {

void CalendarWellDoneUI::OnClickContinueButton() {
    Object().SetActive(false);
    CalendarButtonController::Instance()->ShowSmallButton();
    if (GlobalVariables::FirebaseRemoteConfigData->HomePageActive)
        MainPageFooterUIController::Instance()->OnClickCalendarButton();
    else
        CalendarUI::Instance()->ShowPanel();
}

}  // namespace game

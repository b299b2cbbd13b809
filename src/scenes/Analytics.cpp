/*
 * Sets up reporting in two stages. AddAnalytics installs the progress hook, then the event manager
 * and Adjust, and last the listeners that turn game events into reports. AddDayReports is a
 * separate call because it has to wait for the device's quality.
 */
#include "scenes/Analytics.h"

#include "features/analytics/CalendarEventListener.h"
#include "features/analytics/ChallengeEventListener.h"
#include "features/analytics/DailyEventManager.h"
#include "features/analytics/EventListener.h"
#include "features/analytics/FeatureEventListener.h"
#include "features/analytics/MissionEventListener.h"
#include "features/analytics/PiggyBankEventListener.h"
#include "features/analytics/ProgressParameters.h"
#include "features/analytics/SpinEventListener.h"
#include "features/analytics/SystemInfoController.h"
#include "features/analytics/WinstreakEventListener.h"
#include "features/analytics/ZazEzuzEventListener.h"
#include "reports/analytics/AdjustIntegration.h"
#include "reports/analytics/EVentLevelSystem.h"
#include "reports/analytics/EventFunctions.h"
#include "reports/analytics/EventManager.h"
#include "scenes/GameScenes.h"

namespace game {

// Some events are heard by two of the listeners; they report them in this order.
void AddAnalytics() {
    // Set before the objects below are made, so the hook is in place for whatever they report
    // while starting.
    EventFunctions::AddProgress = &AddProgressParameters;
    AddObject<EventManager>("EventManager");
    AdjustIntegration::AddOnce();
    // New listeners need a considered place in this list, because its order is the order of the
    // reports.
    AddObject<EventListener, MissionEventListener, ChallengeEventListener, FeatureEventListener, WinstreakEventListener,
              SpinEventListener, PiggyBankEventListener, ZazEzuzEventListener, CalendarEventListener>("EventListener");
}

void AddDayReports() { AddObject<DailyEventManager, SystemInfoController, EVentLevelSystem>("DayReports"); }

}  // namespace game

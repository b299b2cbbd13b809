#include "scenes/Analytics.h"

#include "analytics/AdjustIntegration.h"
#include "analytics/CalendarEventListener.h"
#include "analytics/ChallengeEventListener.h"
#include "analytics/DailyEventManager.h"
#include "analytics/EVentLevelSystem.h"
#include "analytics/EventListener.h"
#include "analytics/EventManager.h"
#include "analytics/FeatureEventListener.h"
#include "analytics/MissionEventListener.h"
#include "analytics/PiggyBankEventListener.h"
#include "analytics/SpinEventListener.h"
#include "analytics/SystemInfoController.h"
#include "analytics/WinstreakEventListener.h"
#include "analytics/ZazEzuzEventListener.h"
#include "scenes/GameScenes.h"

namespace game {

// Some events are heard by two of the listeners; they report them in this order.
void AddAnalytics() {
    AddObject<EventManager>("EventManager");
    AdjustIntegration::AddOnce();
    AddObject<EventListener, MissionEventListener, ChallengeEventListener, FeatureEventListener, WinstreakEventListener,
              SpinEventListener, PiggyBankEventListener, ZazEzuzEventListener, CalendarEventListener>("EventListener");
}

void AddDayReports() { AddObject<DailyEventManager, SystemInfoController, EVentLevelSystem>("DayReports"); }

}  // namespace game

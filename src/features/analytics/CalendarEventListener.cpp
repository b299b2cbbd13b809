/*
 * Turns calendar events into analytics and moves the saved counters of the calendar along.
 * `OnEventSend` picks a path by the event's type; starting, losing and completing a level each
 * send a "Calendar" event and a mission report. Both read the attempt from `SaveLoadLiveOps`, so
 * the order of reporting and saving decides which numbers they carry. The activation is saved
 * before the reports, the results of a level after them.
 */
#include "features/analytics/CalendarEventListener.h"

#include "core/GlobalVariables.h"
#include "core/TimeConverter.h"
#include "core/events/FeatureEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "features/analytics/MissionsEventManager.h"
#include "features/analytics/SaveLoadLiveOps.h"
#include "reports/analytics/EventFunctions.h"
#include "reports/analytics/EventManager.h"

namespace game {

namespace {

using Event = CustomEventsParameters;
using Types = Event::EventTypes;

constexpr auto kCounters = LiveOpsMissionTypes::calendar;

int LevelNumber(const Event& event) { return event.ChallengeLevelIndex + 1; }
// Attempts are stored under the level's number, so each level counts its own: index 4 uses the key
// "5".
std::string AttemptKey(const Event& event) { return std::to_string(LevelNumber(event)); }

// Indexes start at 0 in the event and are reported from 1, so a `DayLevelIndex` of 0 goes out as
// 1. The ids and the attempt come from the saved counters at the time of the call.
EventData DescribeLevel(const Event& event) {
    return {{"Activation", SaveLoadLiveOps::GetLastActivation(kCounters)},
            {"AttemptNum", SaveLoadLiveOps::GetAttemptId(kCounters, AttemptKey(event))},
            {"MissionId", std::to_string(SaveLoadLiveOps::GetMissionId(kCounters))},
            {"StepId", std::to_string(SaveLoadLiveOps::GetStepId(kCounters))},
            {"Day", TimeConverter::DayText(event.SelectedDay)},
            {"DayLevelIndex", event.DayLevelIndex + 1},
            {"ChallengeLevelIndex", LevelNumber(event)}};
}

void SendLevel(const Event& event, EventData data, bool sendKestrune = false) {
    data.Add(DescribeLevel(event));
    EventManager::Instance()->SendCustomEvent("Calendar", data, sendKestrune);
}

// The gifts are gathered into one reward; an event without gifts reports an empty one.
void ReportMission(const Event& event, MissionReport report) {
    PublisherProducts reward;
    for (const GiftInfos& gift : event.GiftInfos) AddGift(reward, gift.GiftType, gift.GiftAmount);
    MissionsEventManager::Send(report, "challenge", LevelNumber(event),
                               SaveLoadLiveOps::GetAttemptId(kCounters, AttemptKey(event)),
                               EventFunctions::AddFixedEventsForKestrune(), reward);
}

void OnPlay(const Event& event) {
    // Has to come first, because `DescribeLevel` reads the last activation back for the event sent
    // below.
    SaveLoadLiveOps::SetLastActivation(kCounters, std::string(EnumName(event.PlayType)));
    ReportMission(event, MissionReport::MissionStarted);
    SendLevel(event, {{"Type", "Started"}, {"PlayType", event.PlayType}});
}

void OnLost(const Event& event) {
    // Failing and abandoning differ only in the words they report and in the flag for Kestrune,
    // which is set for an abandoned level.
    const bool isAbandoned = event.EventType == Types::LevelAbandoned;
    SendLevel(event, {{"Type", isAbandoned ? "Abandoned" : "Failed"}}, isAbandoned);
    ReportMission(event, isAbandoned ? MissionReport::MissionAbandoned : MissionReport::MissionFailed);
    // Raised after both reports, so they carry the number of the attempt that was just lost and
    // the next start gets the new one.
    SaveLoadLiveOps::IncreaseAttempt(kCounters, AttemptKey(event));
    SaveLoadLiveOps::SetStepId(kCounters, 0);
}

void OnCompleted(const Event& event) {
    SendLevel(event, {{"Type", "Completed"}});
    ReportMission(event, MissionReport::MissionCompleted);
    SaveLoadLiveOps::ResetAttempt(kCounters, AttemptKey(event));
    SaveLoadLiveOps::SetStepId(kCounters, 0);
    // The mission id moves on only with the last gift level, and last of all, so that the reports
    // above still belong to the mission that ends.
    if (event.IsLastGiftLevel) SaveLoadLiveOps::IncreaseMissionId(kCounters);
}

}  // namespace

void CalendarEventListener::Listen() {
    const auto& remote = GlobalVariables::FirebaseRemoteConfigData;
    if (remote && remote->CalendarActive) Hear<&CalendarEventListener::OnEventSend>(EventTypesCalendar::CUSTOM_EVENT);
}

void CalendarEventListener::OnEventSend(const Event& event) {
    switch (event.EventType) {
        case Types::NONE: return;
        case Types::CALENDAR_OPENED:
        // Opening and closing the calendar concern no level, so they skip `SendLevel` and its
        // level parameters.
        case Types::CALENDAR_CLOSED: return Send("Calendar", {{"EventType", event.EventType}});
        case Types::PLAY_BUTTON_CLICKED: return OnPlay(event);
        case Types::LEVEL_FAILED:
        case Types::LevelAbandoned: return OnLost(event);
        case Types::LEVEL_COMPLETED: return OnCompleted(event);
        case Types::UNLOCK_ALL_CHALLENGES: return SendLevel(event, {{"Type", event.EventType}});
        case Types::GIFT: return SendLevel(event, {{"EventType", event.EventType}, {"GiftLevel", event.GiftLevel}});
    }
}

}  // namespace game

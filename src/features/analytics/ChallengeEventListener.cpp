/*
 * Reports the life of challenge levels. Opening, completing and failing go through `SendPhase`,
 * which sends a "CLevel_ES" event, a "ChallengeLevel" event and a progression event. Closing,
 * restarting and adding moves or time send "CLevel_ES" alone. Both paths start from `Describe`, so
 * their events share the same leading parameters.
 */
#include "features/analytics/ChallengeEventListener.h"

#include "core/events/FeatureEvents.h"
#include "features/analytics/ProgressParameters.h"
#include "reports/analytics/EventFunctions.h"
#include "reports/analytics/EventManager.h"

namespace game {

namespace {

/// The common parameters, which challenge level it is, and the event's own.
EventData Describe(const EventData& own) {
    // The level's parameters are added to the common ones before the event's own, which therefore
    // come last.
    EventData data = AddFixedEventsForChallengeLevels(EventFunctions::AddFixedEvents({}));
    data.Add(own);
    return data;
}

void SendLevel(EventData data, const char* type) {
    // Set on a copy, as `data` is passed by value: the type doesn't leak into the "ChallengeLevel"
    // event that `SendPhase` builds from its own data afterwards.
    data.Set("Type", type);
    EventManager::Instance()->SendCustomEvent("CLevel_ES", data);
}

// The three names of one moment: for the progression event, for the status in "ChallengeLevel" and
// for the type in "CLevel_ES".
struct Phase {
    ProgressionTypes progression;
    const char* status;
    const char* type;
};

/// A level began or ended, which is reported in three ways.
template <class Level>
void SendPhase(const Phase& phase, const Level& level, const EventData& own) {
    EventData data = Describe(own);
    SendLevel(data, phase.type);
    // Added only after the first event has gone out, so "CLevel_ES" doesn't carry these fields.
    data.Add({{"ChallengeLevel", level.LevelOrderID}, {"Status", phase.status}, {"LevelType", level.LevelType}});
    EventManager::Instance()->SendCustomEvent("ChallengeLevel", data);
    // The level type becomes part of the progression's name. The number counts from 1 here, while
    // the "ChallengeLevel" field above keeps the raw id: an id of 4 is sent as 4 there and as 5
    // here.
    EventManager::Instance()->SendProgressionEventForChallengeLevels(
        phase.progression, "ChallengeLevels" + std::string(EnumName(level.LevelType)), level.LevelOrderID + 1);
}

}  // namespace

// Runs for subscribing and for unsubscribing alike, so a handler added to this list is also taken
// off when the component is disabled.
void ChallengeEventListener::Listen() {
    using Listener = ChallengeEventListener;
    using Events = EventTypesChallengeMode;
    Hear<&Listener::CustomEventChallengeLevelOpened>(Events::CHALLENGE_LEVEL_OPENED);
    Hear<&Listener::CustomEventChallengeLevelClosed>(Events::CHALLENGE_LEVEL_CLOSED);
    Hear<&Listener::CustomEventChallengeLevelCompleted>(Events::CHALLENGE_LEVEL_COMPLETED);
    Hear<&Listener::CustomEventChallengeLevelFailed>(Events::CHALLENGE_LEVEL_FAILED);
    Hear<&Listener::CustomEventChallengeLevelMoveAdded>(Events::CHALLENGE_LEVEL_MOVE_ADDED);
    Hear<&Listener::CustomEventChallengeLevelTimeAdded>(Events::CHALLENGE_LEVEL_TIME_ADDED);
    Hear<&Listener::CustomEventChallengeLevelRestarted>(Events::CHALLENGE_LEVEL_RESTARTED);
}

void ChallengeEventListener::CustomEventChallengeLevelOpened(const ChallengeLevelOpenedEventParameters& level) {
    SendPhase({ProgressionTypes::START, "Start", "CLevelOpened"}, level, {{"PlayedCount", level.PlayedCount}});
}

void ChallengeEventListener::CustomEventChallengeLevelClosed(const ChallengeLevelCloseEventParameters& level) {
    // Closing is neither a start nor a result, so it sends no status and no progression.
    SendLevel(Describe({{"CloseType", level.ChallengeLevelCloseType}}), "CLevelClosed");
}

void ChallengeEventListener::CustomEventChallengeLevelCompleted(const ChallengeLevelCompleteEventParameters& level) {
    SendPhase({ProgressionTypes::COMPLETE, "Complete", "CLevelCompleted"}, level, {{"PlayedCount", level.PlayedCount}});
}

void ChallengeEventListener::CustomEventChallengeLevelFailed(const ChallengeLevelFailEventParameters& level) {
    // Failing gives its reason where opening and completing give the play count.
    SendPhase({ProgressionTypes::FAIL, "Fail", "CLevelFailed"}, level, {{"FailReason", level.FailReason}});
}

void ChallengeEventListener::CustomEventChallengeLevelMoveAdded(const ChallengeLevelAddMoveEventParameters& level) {
    SendLevel(Describe({{"AddedMoveCount", level.AddedMoveCount}}), "CLevelAddMove");
}

void ChallengeEventListener::CustomEventChallengeLevelTimeAdded(const ChallengeLevelAddTimeEventParameters& level) {
    SendLevel(Describe({{"AddedTimeAmount", level.AddedTimeAmount}}), "CLevelAddTime");
}

// Has no record to read, so it reports even when the event comes with null parameters.
void ChallengeEventListener::CustomEventChallengeLevelRestarted() { SendLevel(Describe({}), "CLevelRestarted"); }

}  // namespace game

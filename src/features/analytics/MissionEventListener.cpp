/*
 * Turns the main game's events into mission reports for the analytics services. A mission is built
 * from a checkpoint number and the saved attempt; ReportMission then announces its start,
 * completion or failure, and ReportStep what happens in between. The handlers share a flag in
 * GameManager: a start sets it, an ending or an abandonment clears it, and a game initialization
 * reports a start only if it finds the flag clear.
 */
#include "features/analytics/MissionEventListener.h"

#include "core/GameManager.h"
#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/TimeConverter.h"
#include "core/events/GameEvents.h"
#include "engine/Preferences.h"
#include "reports/analytics/EventFunctions.h"
#include "reports/analytics/EventManager.h"

namespace game {

namespace {

using Player = GetSetPlayerDataValues;

EventManager& Events() { return *EventManager::Instance(); }

// The attempt is read when the mission is built, so a Mission made before ResetAttempt keeps the
// old count. Number 12 gives the name "main_12".
Mission MainMission(int number) {
    return {"main", "main_" + std::to_string(number), number,
            Player::GetAttemptId(Player::LevelAttemptTypes::level_up)};
}

Mission CurrentMission() { return MainMission(Player::GetCheckPointRealStage()); }

void SendProgression(const char* subType, const std::string& date = {}) {
    EventData data = EventFunctions::AddFixedEvents({}, false, date);
    data.Add({{"Type", "Progression"}, {"SubType", subType}});
    Events().SendCustomEvent("GamePlay_ES", data);
}

/// What all services hear of a mission that starts or ends.
void ReportMission(ProgressionTypes type, const Mission& mission) {
    struct Words {
        const char* subType;
        MissionReport report;
    };
    // The numeric value of the type picks the row, so the rows must follow the order of
    // ProgressionTypes. The first row only keeps Start at index 1.
    constexpr Words kWords[] = {{"", {}},
                                {"Start", MissionReport::MissionStarted},
                                {"Complete", MissionReport::MissionCompleted},
                                {"Fail", MissionReport::MissionFailed}};
    const Words& words = kWords[static_cast<std::size_t>(type)];
    Events().SendProgressionEvent_GA(type, mission);
    Events().SendProgressionEvent_ByteBrew(type, mission, EventFunctions::AddFixedEvents({}));
    SendProgression(words.subType);
    Events().SendMission_Kestrune(
        words.report, mission,
        type == ProgressionTypes::START ? EventData() : EventFunctions::AddFixedEventsForKestrune());
    // Completing and failing both clear the flag, so if no new start follows, the next
    // initialization reports one.
    GameManager::SetHasMissionStartedOnceForThisCheckpoint(type == ProgressionTypes::START);
}

void ReportStep(const char* name, const Mission& mission) {
    Events().SendMission_Kestrune(MissionReport::MissionStep, mission, EventFunctions::AddFixedEventsForKestrune(),
                                  {{"StepName", name}});
}

// Builds the restart parameters that the ByteBrew call needs for endings that came without a
// restart event.
RestartEventParameters Left(RestartLocation location) {
    RestartEventParameters reason;
    reason.RestartLocation = location;
    return reason;
}

/// Both snapshots together.
EventData AllParameters(const std::string& date = {}) {
    return EventFunctions::AddFixedEvents(EventFunctions::AddFixedEventsForKestrune(), false, date);
}

void TellPublisherOfAbandoning() {
    Events().SendAbandonedEvent_Kestrune(CurrentMission(), EventFunctions::AddFixedEventsForKestrune());
}

}  // namespace

// The order counts where two of them hear the same event.
void MissionEventListener::Listen() {
    Hear<&MissionEventListener::CustomLevelComplete>(EventTypes::LEVEL_COMPLETE);
    // The completion must run before the start: it resets the attempt that the start then reads.
    // In the reverse order it would also clear the flag that the start had just set.
    Hear<&MissionEventListener::CustomLevelComplete_Checkpoint>(EventTypes::LEVEL_UP);
    Hear<&MissionEventListener::CustomLevelStart_Checkpoint>(EventTypes::LEVEL_UP);
    Hear<&MissionEventListener::CustomEventRestart_CheckPoint>(EventTypes::RESTART);
    Hear<&MissionEventListener::CustomLevelSoftFailed_Checkpoint>(EventTypes::LEVEL_FAIL_SOFT);
    Hear<&MissionEventListener::OnPlayOn>(EventTypes::PLAYON);
    Hear<&MissionEventListener::OnRevive>(EventTypes::REVIVE);
    // The check for an abandoned mission goes first because it clears the started flag, which lets
    // the second handler report a fresh start in the same initialization.
    Hear<&MissionEventListener::GameInitializationStartForAbandonedEvent>(EventTypes::GAME_INITIALIZATION_START);
    Hear<&MissionEventListener::GameInitializationStart_Checkpoint>(EventTypes::GAME_INITIALIZATION_START);
    Hear<&MissionEventListener::CustomApplicationEvent>(EventTypes::ONQUIT);
    Hear<&MissionEventListener::OnReturnHomePageEvent>(EventTypes::ExitLevelButtonClicked);
}

void MissionEventListener::CustomLevelComplete(const LevelCompleteEventParameters& level) {
    Events().SendCustomEventsForAdjustAndFirebase("level_complete", level.LevelIndex);
}

void MissionEventListener::CustomLevelComplete_Checkpoint(const LevelUpEParams& stage) {
    if (!stage.IsRealCheckPoint) return;
    // The event carries the checkpoint just reached, so the finished mission is the one before it:
    // reaching 8 completes main_7.
    ReportMission(ProgressionTypes::COMPLETE, MainMission(stage.CheckPointRealStage - 1));
    // The resets wait until the report is out, since its mission has to carry the attempt of the
    // finished checkpoint.
    Player::ResetAttempt(Player::LevelAttemptTypes::level_up);
    EventFunctions::ResetCheckpointAdditionalData();
}

void MissionEventListener::CustomLevelStart_Checkpoint(const LevelUpEParams& stage) {
    const Mission mission = MainMission(stage.CheckPointRealStage);
    // A level-up short of a real checkpoint starts no mission and counts only as a step of the
    // current one.
    if (stage.IsRealCheckPoint) ReportMission(ProgressionTypes::START, mission);
    ReportStep("sub_level", mission);
}

void MissionEventListener::CustomEventRestart_CheckPoint(const RestartEventParameters& restart) {
    // NoMoreMoves is a failure, and ReportMission clears the flag by itself. Other locations count
    // as giving up and go on below, where the flag has to be cleared separately.
    if (restart.RestartLocation == RestartLocation::NoMoreMoves)
        return ReportMission(ProgressionTypes::FAIL, CurrentMission());
    Events().SendAbandonedEvent_ByteBrew(restart, EventFunctions::AddFixedEvents({}));
    SendProgression("Abandoned");
    TellPublisherOfAbandoning();
    GameManager::SetHasMissionStartedOnceForThisCheckpoint(false);
}

void MissionEventListener::CustomLevelSoftFailed_Checkpoint(const LevelFailEParams& level) {
    ReportStep("soft_fail", MainMission(level.CheckpointReal));
}

void MissionEventListener::OnPlayOn(const PlayOnEventParameters& playOn) {
    Send("GamePlay_ES", {{"Type", "PlayOn"}, {"SubType", playOn.PlayOnType}});
    // A play-on of the type NotEnoughMoney still goes into the custom event, but it is no step of
    // the mission.
    if (playOn.PlayOnType != PlayOnTypes::NotEnoughMoney) ReportStep("playon", CurrentMission());
}

void MissionEventListener::OnRevive() {
    Send("GamePlay_ES", {{"Type", "Revive"}});
    ReportStep("revive", CurrentMission());
}

void MissionEventListener::GameInitializationStartForAbandonedEvent() {
    constexpr const char* kIsPaused = "Paused";
    constexpr const char* kDate = "PausedDateTime";
    // Only a stored 1 marks an abandonment that is still to be reported.
    if (Preferences::GetInt(kIsPaused) != 1) return;
    // The date is read before its entry is deleted, and today stands in if none was stored.
    // Clearing both entries keeps the next initialization from reporting the same pause again.
    const std::string date = Preferences::GetText(kDate, TimeConverter::DayText(Time::UtcNow()));
    Preferences::Delete(kDate);
    Preferences::SetInt(kIsPaused, 0);
    // The stored date is passed on here and to SendProgression, so that these two can name the day
    // of the pause and not that of this launch.
    Events().SendAbandonedEvent_ByteBrew(Left(RestartLocation::LevelQuit), AllParameters(date));
    SendProgression("Abandoned", date);
    TellPublisherOfAbandoning();
    GameManager::SetHasMissionStartedOnceForThisCheckpoint(false);
}

void MissionEventListener::GameInitializationStart_Checkpoint() {
    // A set flag means that the start was reported and no ending has come since, so another launch
    // adds no second start.
    if (GameManager::GetMissionStartedOnceForThisCheckpoint()) return;
    ReportMission(ProgressionTypes::START, CurrentMission());
    ReportStep("sub_level", CurrentMission());
}

void MissionEventListener::CustomApplicationEvent(const OnQuitEventParameters& quit) {
    const auto* states = GameStateManager::Instance();
    // Without a state manager the player counts as being in the main game, so a quit is still
    // reported.
    const bool isElsewhere =
        states && (states->CheckGameState(GameStates::MAIN_MENU) || states->CheckGameState(GameStates::CHALLENGE_MODE));
    // Other quit types, and quits from the main menu or challenge mode, skip these reports but
    // still reach the queue below.
    if (quit.QuitType == OnQuitType::OnQuit && !isElsewhere) {
        GameManager::SetHasMissionStartedOnceForThisCheckpoint(false);
        Events().SendAbandonedEvent_ByteBrew(Left(RestartLocation::LevelQuit), AllParameters());
        SendProgression("Abandoned");
    }
    // There may be no further frame to deliver what waits.
    if (auto* queue = EventQueue::Instance()) queue->ProcessEvents();
}

void MissionEventListener::OnReturnHomePageEvent() {
    Events().SendAbandonedEvent_ByteBrew(Left(RestartLocation::ReturnHomePage), AllParameters());
    TellPublisherOfAbandoning();
    // With the flag cleared, the next game initialization announces this checkpoint's mission
    // again.
    GameManager::SetHasMissionStartedOnceForThisCheckpoint(false);
}

}  // namespace game

/*
 * Logs the tournament's events and reports its sessions as missions. Events that need nothing but
 * a log line stand in a table, and Listen makes a handler for each row. The start and the
 * completion of a session have handlers of their own, which also send a report and an event with
 * the numbers from SessionState.
 */
#include "features/analytics/ZazEzuzEventListener.h"

#include "core/events/FeatureEvents.h"
#include "features/analytics/FeatureMission.h"
#include "features/competitions/ZazEzuzController.h"
#include "features/competitions/ZazEzuzStreakController.h"
#include "reports/analytics/KestruneCustomEvent.h"

namespace game {

namespace {

constexpr FeatureMission kTournament{LiveOpsMissionTypes::hat_rush, "zazezuz", "ZazEzuz_ES"};

struct LoggedEvent {
    EventTypesZazEzuz event;
    const char* text;
};

// A new row is all it takes to have another event logged. Session start and completion are left
// out, because their own handlers write the log line.
constexpr LoggedEvent kLoggedEvents[] = {
    {EventTypesZazEzuz::ZazEzuzOffered, "Zaz Ezuz Offered"},
    {EventTypesZazEzuz::ZazEzuzStartPanelOpened, "Zaz Ezuz Start Panel Opened"},
    {EventTypesZazEzuz::ZazEzuzStartPanelQuit, "Zaz Ezuz Quit"},
    {EventTypesZazEzuz::ZazEzuzStartPanelContinue, "Zaz Ezuz Continue"},
    {EventTypesZazEzuz::ZazEzuzInfoPanelOpened, "Zaz Ezuz Info Panel Opened"},
    {EventTypesZazEzuz::ZazEzuzInfoPanelClosed, "Zaz Ezuz Info Panel Closed"},
    {EventTypesZazEzuz::ZazEzuzInfoPanelContinue, "Zaz Ezuz Info Panel Continue"},
    {EventTypesZazEzuz::ZazEzuzMultiplierValueChanged, "Zaz Ezuz Multiplier Value Changed"},
    {EventTypesZazEzuz::ZazEzuzOrderChanged, "Zaz Ezuz Order Changed"},
    {EventTypesZazEzuz::ZazEzuzSessionFinished, "Zaz Ezuz Session Finished"},
    {EventTypesZazEzuz::ZazEzuzPlayPanelOpened, "Zaz Ezuz Play Panel Opened"},
    {EventTypesZazEzuz::ZazEzuzPlayPanelClosed, "Zaz Ezuz Play Panel Closed"},
    {EventTypesZazEzuz::ZazEzuzCompletePanelContinue, "Zaz Ezuz Play Panel Continue"},
    {EventTypesZazEzuz::ZazEzuzRewardGained, "Zaz Ezuz Reward Gained"},
    {EventTypesZazEzuz::ZazEzuzRewardNotGained, "Zaz Ezuz Reward Not Gained"},
};

/// All zero while no session runs.
EventData SessionState() {
    const bool isActive = ZazEzuzController::IsZazEzuzSessionActive();
    // A session can run without a streak controller. The four streak fields are then 0, while
    // level, hats and rank keep their real values.
    const auto* streaks = isActive ? ZazEzuzStreakController::Instance() : nullptr;
    return {{"ZazEzuzLevel", isActive ? ZazEzuzController::GetMultiplierValue() : 0},
            {"TotalHats", isActive ? ZazEzuzController::GetScoreValue() : 0},
            {"PlayerRank", isActive ? ZazEzuzController::GetPlayerRankValue() : 0},
            {"WinstreakID", streaks ? streaks->WinstreakId : 0},
            {"WinstreakLevel", streaks ? streaks->WinstreakLevel : 0},
            {"FailstreakID", streaks ? streaks->FailstreakId : 0},
            {"FailstreakLevel", streaks ? streaks->FailstreakLevel : 0}};
}

}  // namespace

void ZazEzuzEventListener::Listen() {
    // Hear takes the handler as a template argument, so an ordinary loop could not choose it by a
    // running index. The index sequence is unpacked at compile time instead: row 0 ties
    // OnLoggedEvent<0> to ZazEzuzOffered, and so on up to row 14.
    [this]<std::size_t... Row>(std::index_sequence<Row...>) {
        (Hear<&ZazEzuzEventListener::OnLoggedEvent<Row>>(kLoggedEvents[Row].event), ...);
    }
    (std::make_index_sequence<std::size(kLoggedEvents)>());
    Hear<&ZazEzuzEventListener::OnZazEzuzSessionStarted>(EventTypesZazEzuz::ZazEzuzSessionStarted);
    Hear<&ZazEzuzEventListener::OnZazEzuzSessionCompleted>(EventTypesZazEzuz::ZazEzuzSessionCompleted);
}

// The row is part of the handler itself, which therefore finds its text without any event
// argument. The template can be defined here since Listen, its one user, is in the same file.
template <std::size_t Row>
void ZazEzuzEventListener::OnLoggedEvent() {
    Log(LogKind::Info, kLoggedEvents[Row].text);
}

void ZazEzuzEventListener::OnZazEzuzSessionStarted() {
    Log(LogKind::Info, "Zaz Ezuz Session Started");
    kTournament.Report(MissionReport::MissionStarted);
    kTournament.SendEvent("Started", SessionState());
}

void ZazEzuzEventListener::OnZazEzuzSessionCompleted(const ZazEzuzCompletedEParams& session) {
    Log(LogKind::Info, "Zaz Ezuz Session Completed");
    PublisherProducts reward;
    // A session without reward data is still reported as completed, with an empty reward.
    if (session.RewardDatas)
        for (const ZazEzuzRewardDataSingle& gift : session.RewardDatas->Rewards)
            AddGift(reward, gift.GiftType, gift.Amount);
    kTournament.Report(MissionReport::MissionCompleted, reward);
    EventData details = SessionState();
    details.Set("SubType", session.CompletedWhileOffline ? "Offline" : "Online");
    kTournament.SendEvent("Completed", details);
    // Comes last, so that the report and the event are made while the finished mission is still
    // the current one.
    kTournament.GoToNextMission();
}

}  // namespace game

/*
 * Gathers the player's current state into event parameters: a large snapshot through the
 * registered AddProgress and a smaller one, built here, for the publisher. Report puts the large
 * one ahead of an event's own parameters and hands both to the EventManager. Both snapshots are
 * left out while the player's data is missing or the queue has no room. The counters of a
 * checkpoint are set back here as well.
 */
#include "reports/analytics/EventFunctions.h"

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/TimeConverter.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"
#include "reports/analytics/EventManager.h"

namespace game {

namespace {

using Player = GetSetPlayerDataValues;

}  // namespace

EventData EventFunctions::MissionData() {
    const int mission = Player::GetCheckPointRealStage();
    return {{"mission_type", "main"},
            {"mission_name", "main_" + std::to_string(mission)},
            {"mission_id", mission},
            {"mission_attempt", Player::GetAttemptId(Player::LevelAttemptTypes::level_up)},
            {"step_count", Player::GetCheckPointStage()}};
}

EventData EventFunctions::AddFixedEvents(EventData additionalData, bool decreaseTarget,
                                         const std::string& pausedDatetime) {
    // The caller's parameters come back unchanged in these cases, so an event may lack the
    // snapshot.
    if (!GlobalVariables::GameData || !GlobalVariables::FirebaseRemoteConfigData || !EventQueue::HasRoom())
        return additionalData;
    // With nothing registered the snapshot is left out; an empty date stands for the current UTC
    // day.
    if (AddProgress)
        AddProgress(additionalData, decreaseTarget,
                    pausedDatetime.empty() ? TimeConverter::DayText(Time::UtcNow()) : pausedDatetime);
    return additionalData;
}

void EventFunctions::Report(const std::string& event, const EventData& data) {
    auto* events = EventManager::Instance();
    if (!events) return;
    EventData parameters = AddFixedEvents({});
    // An own parameter that shares a name with the snapshot wins, but stays at the snapshot's
    // position.
    parameters.Add(data);
    events->SendCustomEvent(event, parameters);
}

EventData EventFunctions::AddFixedEventsForKestrune() {
    // Unlike AddFixedEvents, this doesn't depend on the remote configuration.
    if (!GlobalVariables::GameData || !EventQueue::HasRoom()) return {};
    return {{"economy_data",
             EventData{{"coins_balance", Player::GetMoney()}, {"coins_spent", Player::GetSpentMoneyInCheckpoint()}}},
            {"merge_data", EventData{{"deal_count", Player::GetDealCount()}, {"merge_count", Player::GetMergeCount()}}},
            {"mission_data", MissionData()}};
}

void EventFunctions::ResetCheckpointAdditionalData() {
    // The setters have one signature, so a further counter just joins this list. One that is left
    // out carries its count into the next checkpoint.
    for (auto set : {&Player::SetComboCount, &Player::SetExtraCoinCount, &Player::SetNoMoreMovesCount,
                     &Player::SetCoinMoved, &Player::SetCoinWrongMoved, &Player::SetShuffleUsedCountInCP,
                     &Player::SetHammerUsedCountInCP, &Player::SetFreeMoveUsedCountInCP, &Player::SetRentUsedCountInCP,
                     &Player::SetReviveUsedCountInCP, &Player::SetPlayOnUsedCountInCheckpoint,
                     &Player::SetSpentMoneyInCheckpoint, &Player::SetEarnedMoneyInCheckpoint,
                     &Player::SetPlayOnUsedCountWithMoneyInCheckpoint, &Player::SetPlayOnIncreasePriceCountInCP,
                     &Player::SetLastCheckpointPlayedCount, &Player::SetRestartInCheckpoint})
        set(0);
}

}  // namespace game

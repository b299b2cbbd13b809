/*
 * Adds up frame time while the game is played or in its tutorial, and reports one level as
 * completed and the next as started when a counter passes NextLevelTime. Both counters share one
 * routine and differ in their Counter entry, which names getter, setter and event. The levels are
 * kept in the player's data, the seconds in static fields.
 */
#include "reports/analytics/EVentLevelSystem.h"

#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "reports/analytics/EventManager.h"

namespace game {

namespace {

using Player = GetSetPlayerDataValues;

struct Counter {
    int (*get)();
    void (*set)(int);
    void (EventManager::*send)(ProgressionTypes, int);
};

constexpr Counter kWholeGame{&Player::GetTimerLevel, &Player::SetTimerLevel,
                             &EventManager::SendProgressionEventForTimerLevel};
constexpr Counter kTable{&Player::GetTimerTableLevel, &Player::SetTimerTableLevel,
                         &EventManager::SendProgressionEventForTimerTableLevel};

void Send(const Counter& counter, ProgressionTypes type, int level) {
    if (auto* events = EventManager::Instance()) (events->*counter.send)(type, level);
}

void Advance(const Counter& counter, float& elapsed, float limit) {
    elapsed += Time::Delta();
    if (elapsed <= limit) return;
    // At level 3 this reports 3 as completed and 4 as started, then stores 4. Time beyond the
    // limit is dropped, so one frame advances a counter by one level at most.
    const int level = counter.get();
    Send(counter, ProgressionTypes::COMPLETE, level);
    Send(counter, ProgressionTypes::START, level + 1);
    counter.set(level + 1);
    elapsed = 0;
}

}  // namespace

void EVentLevelSystem::OnFirstFrame() {
    // Advance reports the start of each level from 2 on, so level 1 needs its start from here.
    if (Player::GetTimerLevel() == 1) Send(kWholeGame, ProgressionTypes::START, 1);
    if (Player::GetTimerTableLevel() == 1) ResetTimerTableLevel();
}

void EVentLevelSystem::OnFrame() {
    const auto* states = GameStateManager::Instance();
    if (!states || !(states->CheckGameState(GameStates::PLAYING) || states->CheckGameState(GameStates::TUTORIAL)))
        return;
    Advance(kWholeGame, timeElapsed, NextLevelTime);
    Advance(kTable, timeElapsedForTableLevel, NextLevelTime);
}

void EVentLevelSystem::ResetTimerTableLevel() {
    timeElapsedForTableLevel = 0;
    Player::SetTimerTableLevel(1);
    Send(kTable, ProgressionTypes::START, 1);
}

}  // namespace game

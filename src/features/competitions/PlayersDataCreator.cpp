/*
 * Works out where the racers of a race stand right now. The constructor takes the player's
 * progress and the share of the time that has passed. For the others, OwnPace reads an authored
 * curve, CatchUp may replace that value with a small step, and the result goes through the last
 * targets in RaceManager. Preferences keep step times and marks from one call to the next.
 * GetPlayersData gathers the racers and ranks them.
 */
#include "features/competitions/PlayersDataCreator.h"

#include <algorithm>
#include <numeric>

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/records/LevelValuesVirtual.h"
#include "engine/Preferences.h"
#include "features/competitions/AuthoredCurve.h"
#include "features/competitions/RaceManager.h"
#include "features/competitions/RaceTypes.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/slots/SlotBase.h"
#include "table/board/slots/SlotSystem.h"

namespace game {

namespace {

// Serves two ends: the share of the race's time after which a racer's aim changes, and the curve
// height at which that aim is reached.
constexpr float kLastPart = 0.8f;

/// On the table, or in its record while there is none.
int GetLastOpenedCoinCount() {
    // Coins are compared by index, which is one less than the coin's number.
    const int value = GetSetPlayerDataValues::GetLastOpenedCoinNumber() - 1;
    int count = 0;
    auto* tables = TableManager::Instance();
    if (TableController* table = tables ? tables->GetCurrentActiveTable() : nullptr) {
        for (const Ref<SlotSystem>& slot : table->GetSlotController()->SlotSystems) {
            SlotBase* variant = slot ? slot->GetCurrentActiveSlot() : nullptr;
            if (auto* points = variant ? variant->As<IPointsInSlot>() : nullptr)
                count += points->GetSpesificCoinCountByGivenIndex(value);
        }
        return count;
    }
    for (const SlotVirtual& slot : Level().Slots)
        if (slot.slotType == SlotType::SlotOpened)
            count += static_cast<int>(std::ranges::count(slot.PlacedCoinIndexes, value));
    return count;
}

// Draws in whole tenths, with both ends included: DrawTenths(1, 3) gives 0.1, 0.2 or 0.3.
float DrawTenths(int low, int high) { return static_cast<float>(Random::Range(low, high + 1)) / 10; }

}  // namespace

PlayersDataCreator::PlayersDataCreator(const RaceTypes& race, DateTime startDate, int targetCoin, float targetCoinFirst)
    : _race(race),
      _target(static_cast<float>(targetCoin)),
      _start(targetCoinFirst),
      _player(GetLevelTarget()),
      _raceNumber(Preferences::GetInt("RacePlayCount", 1)) {
    // Whole minutes are counted, so the share grows in steps. It can pass 1 after the race's time,
    // where ValueAt holds the curve level.
    const int minutes = static_cast<int>((Time::Now() - startDate) / 60);
    _timeShare = static_cast<float>(minutes) / static_cast<float>(RaceManager::GetRaceMinutes());
}

// AiDatas has no entry for the player, so the racers after him read one entry lower. Don't call
// this for kPlayer itself.
const auto& PlayersDataCreator::AiOf(int racer) const { return _race.AiDatas[racer > kPlayer ? racer - 1 : racer]; }

// The level index is the whole part and the coins beyond the first are tenths: level index 12 with
// 7 coins gives 12.6. The cap at 9 keeps the value below the next level.
float PlayersDataCreator::GetLevelTarget() {
    const int furtherCoins = Clamp(GetLastOpenedCoinCount() - 1, 0, 9);
    return static_cast<float>(RaceManager::GetCurrentLevelIndex()) + static_cast<float>(furtherCoins) / 10;
}

// Maps the start to 0.2 and the target to 1. From 10 to 20, a progress of 15 gives 0.6. Whatever
// lies before the start is put at 0.19, and start and target must differ.
float PlayersDataCreator::SliderValueOf(float progress) const {
    constexpr float kFoot = 0.2f, kBehindFoot = 0.19f;
    const float value = (progress - _start) * (1 - kFoot) / (_target - _start) + kFoot;
    return value < kFoot ? kBehindFoot : value;
}

// With a start of 10, an aim of 20 and a curve height of 0.4, the pace is 10 + 0.4 * 10 / 0.8 =
// 15.
float PlayersDataCreator::OwnPace(int racer) const {
    const auto& ai = AiOf(racer);
    const float aim = _target + (_timeShare <= kLastPart ? _race.AiTargetX : ai.TargetDiff);
    return _start + ValueAt(ai.Curve, _timeShare) * (aim - _start) / kLastPart;
}

// In each race another racer is helped, besides the last one. Later races help only those who are far behind.
float PlayersDataCreator::CatchUp(int racer, float progress) const {
    constexpr int kLastRacer = 4;
    const int chosen = _raceNumber == 1 ? 3 : _raceNumber == 2 ? 0 : _raceNumber % 2 == 0 ? 3 : 1;
    if (racer != chosen && racer != kLastRacer) return progress;
    const bool isChosen = racer == chosen;
    const bool isLaterRace = _raceNumber > 2;
    const bool isNearFinish = !isLaterRace && _player > _target - 0.5f;

    const char* lastStep = isChosen ? "LastFakeUserUpdate" : "LastFakeUserUpdate2";
    const auto now = static_cast<float>(Time::RealSinceStart());
    const float pause = isLaterRace ? 20.0f : isNearFinish ? 5.0f : 10.0f;
    const bool isDue =
        progress <= (isLaterRace ? _player - 0.5f : _player) && now - Preferences::GetFloat(lastStep) > pause;
    // Later races renew the time at every call for a helped racer, due or not, so a step there
    // needs more than 20 seconds without a call.
    if (isDue || isLaterRace) Preferences::SetFloat(lastStep, now);
    if (!isDue) return progress;

    const float next = RaceManager::Instance()->GetPlayersLastTarget(racer) + 0.1f;
    // Close to the finish the racer climbs to a mark just ahead of the player. With the player at
    // 19.6 and the target at 20, it lies at 19.7 to 19.9 in the first race and at 19.7 in the
    // second.
    if (isNearFinish && (isChosen || _raceNumber == 2)) {
        const float mark = _player + (_raceNumber == 1 ? DrawTenths(1, 3) : 0.1f);
        return progress < mark ? std::min(next, mark) : progress;
    }
    RefreshMarks();
    const float mark = Preferences::GetFloat(isChosen ? "AiFakeTarget" : "AiFakeTarget2");
    // next - 0.1 is the racer's last target, so a step that starts at the mark may end a tenth
    // above it.
    return next - 0.1f <= mark ? next : progress;
}

// Marks are drawn once for each progress of the player and then kept; drawn at every call, they
// would jump about.
void PlayersDataCreator::RefreshMarks() const {
    if (Preferences::Has("PlayerLastTargetForAi") && Preferences::GetFloat("PlayerLastTargetForAi") == _player) return;
    // Ranges from half a level behind the player to a tenth ahead, or from 0.2 behind once he is
    // in the target's own level.
    auto close = [this] { return DrawTenths(static_cast<int>(_player) == static_cast<int>(_target) ? -2 : -5, 1); };
    auto behind = [] { return DrawTenths(-7, -2); };
    Preferences::SetFloat("PlayerLastTargetForAi", _player);
    Preferences::SetFloat("AiFakeTarget", _player + (_raceNumber <= 2 ? close() : behind()));
    Preferences::SetFloat("AiFakeTarget2", _player + (_raceNumber == 2 ? close() : behind()));
}

// Const covers this object alone: the call writes to RaceManager and Preferences, so asking for
// the standings also moves the race on.
RaceCurrentData PlayersDataCreator::SimulatedRacer(int racer) const {
    RaceManager& manager = *RaceManager::Instance();
    float progress = CatchUp(racer, OwnPace(racer));
    if (progress >= _target) manager.EndDate = Time::Now();
    if (_raceNumber > 2) progress = std::min(progress, _target + AiOf(racer).TargetDiff);
    manager.SetPlayersLastTarget(racer, progress, false);
    const float best = manager.GetPlayersLastTarget(racer);
    return {racer, SliderValueOf(best), 1, best};
}

std::vector<RaceCurrentData> PlayersDataCreator::GetPlayersData() const {
    std::vector<RaceCurrentData> racers;
    for (int racer = 0; racer < kRacers; ++racer)
        racers.push_back(racer == kPlayer ? RaceCurrentData{racer, SliderValueOf(_player), 1, _player}
                                          : SimulatedRacer(racer));
    std::vector<int> ranking(kRacers);
    std::iota(ranking.begin(), ranking.end(), 0);
    // The sort is stable, so equal racers keep their index order: slider values of 0.5, 0.7 and
    // 0.5 give the orders 2, 1 and 3.
    std::ranges::stable_sort(ranking, std::greater(), [&](int racer) { return racers[racer].SliderValue; });
    for (int place = 0; place < kRacers; ++place) racers[ranking[place]].Order = place + 1;
    return racers;
}

}  // namespace game

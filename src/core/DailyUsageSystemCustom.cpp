/*
 * Counts uses per day against a limit and keeps the count and a date in Preferences, under keys
 * that begin with UniqueKey. Each query for the count goes through GetUsedCount, which first
 * checks for a new day, so no timer is needed. Initialize has to run before TryUse can succeed.
 */
#include "core/DailyUsageSystemCustom.h"

#include <algorithm>

#include "core/DailyUsageSystem.h"
#include "core/TimeConverter.h"
#include "engine/Preferences.h"

namespace game {

void DailyUsageSystemCustom::Initialize() {
    const std::string date = Preferences::GetText(_config.UniqueKey + "_LastDate");
    // No saved date means a first run, which starts today with nothing used.
    _lastDate = date.empty() ? Time::Now() : TimeConverter::Parse(date, 0);
    _usedCountToday = date.empty() ? 0 : Preferences::GetInt(_config.UniqueKey + "_UsedCount");
    _initialized = true;
    RefillOnNewDay();
    Save();
}

void DailyUsageSystemCustom::Save() {
    Preferences::SetText(_config.UniqueKey + "_LastDate", TimeConverter::DateTimeToString(_lastDate));
    Preferences::SetInt(_config.UniqueKey + "_UsedCount", _usedCountToday);
}

void DailyUsageSystemCustom::RefillOnNewDay() {
    if (_config.AutoResetOnNewDay && !DailyUsageSystem::IsSameDay(_lastDate, Time::Now())) ResetUsage();
}

void DailyUsageSystemCustom::ResetUsage() {
    _usedCountToday = 0;
    // Renewed before the listeners run: one that asks for the count would otherwise find the old
    // day and reset again, without end.
    _lastDate = Time::Now();
    Call(OnUsageRefilled);
    Save();
}

bool DailyUsageSystemCustom::WarnIfNotInitialized() const {
    if (!_initialized) Log(LogKind::Warning, "[DailyUsageSystem] Not initialized yet!");
    return !_initialized;
}

bool DailyUsageSystemCustom::CanUse() { return !WarnIfNotInitialized() && GetRemainingCount() > 0; }

bool DailyUsageSystemCustom::TryUse() {
    if (!CanUse()) return false;
    ++_usedCountToday;
    _lastDate = Time::Now();
    Call(OnUsageConsumed);
    // With a limit of 3, the third use raises both events, consumed first; a fourth stops at
    // CanUse.
    if (_usedCountToday >= _config.MaxDailyUsage) Call(OnMaxUsageReached);
    Save();
    return true;
}

int DailyUsageSystemCustom::GetUsedCount() {
    RefillOnNewDay();
    return _usedCountToday;
}

int DailyUsageSystemCustom::GetRemainingCount() { return std::max(0, _config.MaxDailyUsage - GetUsedCount()); }

void DailyUsageSystemCustom::OnPause(bool isPaused) {
    if (!isPaused && _initialized) RefillOnNewDay();
}

void DailyUsageSystemCustom::Call(const Listeners& listeners) {
    for (const auto& listener : listeners) listener(*this);
}

}  // namespace game

/*
 * Spends charges and gives them back one per period, while frames run as well as for the time
 * away. Initialize loads the saved state, credits the absence and starts the countdown; from then
 * on OnFrame counts down, and AddCharge and TryUseCharge change the count. Both of them end in
 * Save, which stamps the moment that the next ApplyOfflineProgress measures from.
 */
#include "core/GenericTimedUsageSystem.h"

#include <algorithm>
#include <cmath>
#include <cstdio>

#include "core/TimeConverter.h"
#include "engine/Preferences.h"

namespace game {

namespace {

/// "2025-03-31T12:00:02.0000000Z".
std::string RoundTripText(DateTime time) {
    char text[64];
    const double fraction = time.seconds - std::floor(time.seconds);
    std::snprintf(text, sizeof text, "%04d-%02d-%02dT%02d:%02d:%02d.%07dZ", time.Year(), time.Month(), time.Day(),
                  time.Hour(), time.Minute(), time.Second(), static_cast<int>(fraction * 1e7));
    return text;
}

DateTime ParseRoundTrip(const std::string& text) {
    int year, month, day, hour, minute;
    double second;
    // A text without all six numbers counts as now, so nothing is credited for an absence of
    // unknown length. The seconds are read together with their fraction.
    if (std::sscanf(text.c_str(), "%d-%d-%dT%d:%d:%lf", &year, &month, &day, &hour, &minute, &second) != 6)
        return Time::UtcNow();
    return DateTime::Of(year, month, day, hour, minute).AddSeconds(second);
}

}  // namespace

void GenericTimedUsageSystem::Initialize() {
    Load();
    if (_offlineEnabled) ApplyOfflineProgress();
    Save();
    if (_config.AutoStart && !IsFull()) StartTimer();
}

void GenericTimedUsageSystem::Load() {
    _currentCharges = Preferences::GetInt(Key("_Charges"), _config.MaxCharges);
    _remainingTime = Preferences::GetFloat(Key("_RemainingTime"), _config.ReplenishDuration);
    _lastUpdateTime = ParseRoundTrip(Preferences::GetText(Key("_LastUpdate")));
}

// The moment belongs to the remaining time: without it, the same seconds would count twice after a start.
void GenericTimedUsageSystem::Save() {
    _lastUpdateTime = Time::UtcNow();
    Preferences::SetInt(Key("_Charges"), _currentCharges);
    Preferences::SetFloat(Key("_RemainingTime"), _remainingTime);
    Preferences::SetText(Key("_LastUpdate"), RoundTripText(_lastUpdateTime));
}

void GenericTimedUsageSystem::ApplyOfflineProgress() {
    const double elapsed = Time::UtcNow() - _lastUpdateTime;
    if (IsFull() || elapsed <= 0) return;
    const double period = _config.ReplenishDuration;
    // With a period of 60, 20 left and 130 gone, 40 + 130 = 170 earns 2 charges and leaves 60 - 50
    // = 10. The max covers a saved rest that is longer than the period.
    const double total = std::max(0.0, period - _remainingTime) + elapsed;
    const double earned = std::min<double>(std::floor(total / period), _config.MaxCharges);
    // Set before AddCharge, which calls the listeners and saves.
    _remainingTime = static_cast<float>(period - std::fmod(total, period));
    if (earned > 0) AddCharge(static_cast<int>(earned));
}

void GenericTimedUsageSystem::OnFrame() {
    if (_isPaused || IsFull()) return;
    _remainingTime -= Time::Delta();
    if (_remainingTime > 0) return;
    AddCharge(1);
    // When the last charge fills the count, the timer stays at or below zero; TryUseCharge takes
    // that as the sign to begin a whole period.
    if (!IsFull()) ResetTimer();
}

void GenericTimedUsageSystem::ResetTimer() {
    _remainingTime = _config.ReplenishDuration;
    Save();
}

void GenericTimedUsageSystem::AddCharge(int count) {
    _currentCharges = Clamp(_currentCharges + count, 0, _config.MaxCharges);
    Call(OnChargeRestored);
    // Told whenever the count ends at the maximum, even if it stood there before.
    if (IsFull()) Call(OnTimerFull);
    Save();
}

bool GenericTimedUsageSystem::TryUseCharge() {
    if (IsEmpty()) return false;
    --_currentCharges;
    Call(OnChargeConsumed);
    if (!IsFull() && !_isPaused && _remainingTime <= 0) ResetTimer();
    Save();
    return true;
}

void GenericTimedUsageSystem::StartTimer() {
    _isPaused = false;
    if (_remainingTime <= 0) ResetTimer();
}

std::string GenericTimedUsageSystem::FormattedRemainingTime() const {
    return IsFull() ? "MAX" : TimeConverter::ClockText(_remainingTime);
}

void GenericTimedUsageSystem::OnPause(bool isPaused) {
    if (isPaused) {
        Save();
    } else if (_offlineEnabled) {
        Load();
        ApplyOfflineProgress();
        Save();
    }
}

void GenericTimedUsageSystem::Call(const Listeners& listeners) {
    for (const auto& listener : listeners) listener(*this);
}

}  // namespace game

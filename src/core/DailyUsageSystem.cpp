/*
 * Compares the clock with a stored date to raise the events for a new day or a clock set back.
 * Half a second after the first frame it loads the date and checks once; from then on it checks at
 * an interval and on regaining focus.
 */
#include "core/DailyUsageSystem.h"

#include "core/CustomLogger.h"
#include "core/TimeConverter.h"
#include "core/events/GameEvents.h"
#include "engine/Preferences.h"

namespace game {

static constexpr const char* kLastDateKey = "DailyReset_LastDate";

void DailyUsageSystem::OnFirstFrame() {
    // The call may outlive the object, hence the `Ref` that is tested first.
    Tween::DelayedCall(0.5f, [self = Ref<DailyUsageSystem>(this)] {
        if (self) self->Initialize(true);
    });
}

void DailyUsageSystem::Initialize(bool isTriggeredInAppOpen) {
    if (_initialized) return;
    LoadData();
    CheckNewDayAndReset(isTriggeredInAppOpen);
    // Set last: until then frames and focus changes do no checks, as no date is loaded.
    _initialized = true;
}

void DailyUsageSystem::LoadData() {
    std::string text = Preferences::GetText(kLastDateKey);
    bool isFirstRecord = text.empty();
    // A first start takes the present as its date, so the check that follows finds no new day.
    _lastDate = isFirstRecord ? Time::Now() : TimeConverter::Parse(text);
    SaveData();
    if (isFirstRecord) Raise(EventTypes::NewDayFirstOpenedRecord);
}

void DailyUsageSystem::SaveData() { Preferences::SetText(kLastDateKey, TimeConverter::DateTimeToString(_lastDate)); }

void DailyUsageSystem::CheckNewDayAndReset(bool isTriggeredInAppOpen) {
    DateTime now = Time::Now();
    // The stored date stays, so `TimeReversed` is raised at every check until the clock has caught
    // up.
    if (now < _lastDate) {
        CustomLogger::Log("[DailyUsageSystem] Sistem zamanı geriye çekildi", CustomLogger::Red);
        Raise(EventTypes::TimeReversed);
    } else if (!IsSameDay(now, _lastDate)) {
        CustomLogger::Log("[DailyUsageSystem] Yeni yerel gün algılandı! Reset event tetikleniyor.", CustomLogger::Red);
        // Stored before the event, so a listener that triggers another check doesn't raise the
        // same day twice.
        _lastDate = now;
        SaveData();
        Raise(EventTypes::NewDay, NewDayEParams{isTriggeredInAppOpen});
    }
}

double DailyUsageSystem::GetTimeUntilEndOfDay() {
    DateTime now = Time::Now();
    // At 22:30 this is the hour and a half to the next midnight, 5400 seconds.
    return now.Date().AddDays(1) - now;
}

void DailyUsageSystem::OnFrame() {
    if (!_initialized) return;
    _timeSinceLastCheck += Time::Delta();
    if (_timeSinceLastCheck < checkInterval) return;
    _timeSinceLastCheck = 0;
    CheckNewDayAndReset(false);
}

void DailyUsageSystem::OnFocus(bool hasFocus) {
    if (hasFocus && autoCheckOnFocus && _initialized) CheckNewDayAndReset(false);
}

}  // namespace game

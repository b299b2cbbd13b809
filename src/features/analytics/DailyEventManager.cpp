/*
 * Counts sessions, and reports the installation and the first start of a day, with its lasting
 * state in `Preferences`. `OnCreated` raises the session count and, in the first session, stores
 * the facts of the installation. `SendDailyEvent` runs on the first frame and reads both, so it
 * has to come after `OnCreated`; otherwise it would send a session count of 0.
 */
#include "features/analytics/DailyEventManager.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>

#include "core/TimeConverter.h"
#include "engine/Preferences.h"
#include "kit/quality/QualityController.h"
#include "reports/analytics/EventManager.h"
#include "services/Services.h"

namespace game {

namespace {

// These keys name data already stored on devices. Renaming this one would start the count over and
// report an installation again.
constexpr const char* kSessions = "Daily_SessionCount";
constexpr const char* kInstallDay = "Daily_InstallDate";
constexpr const char* kInstallTime = "Daily_InstallDateAsDateTime";
constexpr const char* kInstallVersion = "Daily_InstallVersion";
constexpr const char* kLastCheck = "Daily_LastDailyCheckDate";
constexpr const char* kSeries = "Daily_Series";

const services::Device& Device() { return services::Services::Current().device; }

std::string Today() { return TimeConverter::SortableDayText(Time::Now()); }

/// Whole days between a stored time and today, in either direction.
int DaysSince(const char* key) {
    constexpr double kDay = 86400;
    const DateTime time = Preferences::Has(key) ? TimeConverter::Parse(Preferences::GetText(key)) : Time::Now();
    // Comparing dates instead of moments makes 23:50 to 00:10 a full day. Rounding absorbs a day
    // that isn't 24 hours long: 82800 / 86400 = 0.96 becomes 1. A missing key counts as now and
    // gives 0.
    return std::abs(static_cast<int>(std::lround((Time::Now().Date() - time.Date()) / kDay)));
}

}  // namespace

int DailyEventManager::GetDay() { return DaysSince(kInstallTime); }
int DailyEventManager::GetStoredSeries() { return Preferences::GetInt(kSeries); }
// Integer division drops the rest: 7800 / 1000 * 1000 = 7000, while 1500 gives 1000 and is raised
// to 2000.
int DailyEventManager::ConvertedDeviceRam(int ram) { return std::max(ram / 1000 * 1000, 2000); }

void DailyEventManager::OnCreated() {
    _sessionCount = Preferences::GetInt(kSessions) + 1;
    // Saved before anything is reported, so the next start doesn't count as the first.
    Preferences::SetInt(kSessions, _sessionCount);
    if (_sessionCount == 1) SendNewInstall();
}

void DailyEventManager::SendNewInstall() const {
    Preferences::SetText(kInstallDay, Today());
    Preferences::SetText(kInstallTime, TimeConverter::NowEnUs());
    Preferences::SetText(kInstallVersion, Device().applicationVersion);
    if (auto* events = EventManager::Instance())
        events->SendCustomEvent("NewInstall", {{"Install_date", Today()},
                                               {"Version", Device().applicationVersion},
                                               {"device_ram", ConvertedDeviceRam(Device().memoryMegabytes)}});
}

void DailyEventManager::SendDailyEvent() const {
    // With no earlier check the start counts as a new day, so the first session sends a daily
    // event too.
    const int days = Preferences::Has(kLastCheck) ? DaysSince(kLastCheck) : 1;
    // Must follow the line above; stored first, the time would always be today's and `days` 0.
    Preferences::SetText(kLastCheck, TimeConverter::NowEnUs());
    auto* events = EventManager::Instance();
    if (days == 0 || !events) return;
    // Raised before the event is built, so that it counts itself. A pause doesn't reset it: after
    // five days away it still grows by 1.
    Preferences::SetInt(kSeries, GetStoredSeries() + 1);
    const auto* quality = QualityController::Instance();
    events->SendCustomEvent("Daily",
                            {{"Day", GetDay()},
                             {"Daily_Series", GetStoredSeries()},
                             {"session_count", _sessionCount},
                             {"Event_Date", Today()},
                             {"Version", Device().applicationVersion},
                             {"Install_version", Preferences::GetText(kInstallVersion, Device().applicationVersion)},
                             {"Device_RAM", ConvertedDeviceRam(Device().memoryMegabytes)},
                             {"Device_GPU", Device().graphicsMemoryMegabytes},
                             {"Quality", quality ? quality->ActiveQuality : QualityController::QualityTypes::HIGH}});
}

}  // namespace game

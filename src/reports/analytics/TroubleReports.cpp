/*
 * Reports two kinds of trouble, an unreadable save and a very weak device, as custom events
 * through EventManager. Each function gathers its facts and makes one SendCustomEvent call, or
 * does nothing when there is no EventManager. Deciding that the trouble exists is left to the
 * caller.
 */
#include "reports/analytics/TroubleReports.h"

#include "core/TimeConverter.h"
#include "engine/Preferences.h"
#include "reports/analytics/EventManager.h"
#include "services/Services.h"

namespace game {

// The facts come from Preferences, as the save itself can't be read. Without a stored GameVersion
// nothing is sent; the other stored keys are left out when missing, so that no default passes for
// a real value.
void ReportUnreadableSave(const std::string& fileName) {
    auto* analytics = EventManager::Instance();
    if (!analytics || !Preferences::Has("GameVersion")) return;
    EventData event{{"GameVersion", Preferences::GetText("GameVersion")}};
    if (Preferences::Has("MaxReachedCoinNumber"))
        event.Set("MaxReachedCoinNumber", Preferences::GetInt("MaxReachedCoinNumber"));
    for (const char* key : {"NewInstallDate", "NewInstallVersion"})
        if (Preferences::Has(key)) event.Set(key, Preferences::GetText(key));
    event.Set("EventDate", TimeConverter::DayText(Time::UtcNow()));
    event.Set("FileName", fileName);
    // Tells this apart from other Error_ES events, such as failed Firebase sends, which carry the
    // Type "Firebase".
    event.Set("Type", "GameDataLoadError");
    analytics->SendCustomEvent("Error_ES", event);
}

void ReportVeryLowDevice() {
    const services::Device& device = services::Services::Current().device;
    if (auto* analytics = EventManager::Instance())
        analytics->SendCustomEvent("Game_ES", {{"Type", "VeryLowDevice"},
                                               {"DeviceModel", device.model},
                                               {"OperatingSystem", device.operatingSystem},
                                               {"RAM", device.memoryMegabytes},
                                               {"GPURam", device.graphicsMemoryMegabytes},
                                               {"ProcessorType", device.processor},
                                               {"ProcessorCount", device.processorCount},
                                               {"ProcessorFrequency", device.processorMegahertz}});
}

}  // namespace game

/*
 * Gathers facts about the device, logs them one by one on the first frame and later sends them as
 * a single analytics event.
 */
#include "features/analytics/SystemInfoController.h"

#include <cmath>

#include "reports/analytics/EventFunctions.h"
#include "services/Services.h"

namespace game {

namespace {

// Counts 1000 megabytes to the gigabyte and rounds to the nearest whole number: 7680 becomes 8,
// and 400 becomes 0.
int Gigabytes(int megabytes) { return static_cast<int>(std::nearbyint(static_cast<float>(megabytes) * 0.001f)); }

// The device's own name stays out of this: players call their phones after themselves.
EventData DeviceFacts() {
    const services::Device& device = services::Services::Current().device;
    return {{"DeviceModel", device.model},
            {"DeviceType", "Handheld"},
            {"GraphicsMemorySize", Gigabytes(device.graphicsMemoryMegabytes)},
            {"ProcessorCount", device.processorCount},
            {"ProcessorFrequency", device.processorMegahertz},
            {"ProcessorType", device.processor},
            {"SystemMemorySize", Gigabytes(device.memoryMegabytes)},
            {"OperatingSystem", device.operatingSystem}};
}

}  // namespace

void SystemInfoController::OnFirstFrame() {
    const EventData facts = DeviceFacts();
    for (const auto& [name, value] : facts.Entries()) Log(LogKind::Info, name + " = " + value.Text());
    CallLater(5, [this] { SendSystemInfoEvent(); });
}

void SystemInfoController::SendSystemInfoEvent() const {
    // The facts are read afresh for the event, not kept from the first frame. Type is added to
    // this copy, so the log lines do not have it.
    EventData data = DeviceFacts();
    data.Set("Type", "SystemInformation");
    EventFunctions::Report("Game_ES", data);
}

}  // namespace game

/*
 * Writes analytics events to a local file, one line with tabs between time, service, event and
 * parameters. `Send` flushes each line, then checks the size and starts a new file when the limit
 * is reached.
 */
#include "services/LocalAnalytics.h"

#include <stdexcept>

#include "engine/Files.h"
#include "engine/Time.h"
#include "services/Services.h"

namespace services {

LocalAnalytics::LocalAnalytics(Services& services) : _services(services) { Open(); }

void LocalAnalytics::Open() {
    _log.reset(std::fopen((engine::DataFolder() / "analytics.log").c_str(), "ae"));
    // Goes to the end so that `ftell` counts what earlier runs wrote.
    if (_log) std::fseek(_log.get(), 0, SEEK_END);
}

bool LocalAnalytics::IsInitialized(std::string_view /*service*/) const {
    const std::string& answer = _services.Answer("analytics");
    // "fail" counts as initialized, so that events get as far as the exception in `Send`.
    return answer == "ready" || answer == "fail";
}

void LocalAnalytics::Send(std::string_view service, std::string_view event, const std::string& parameters) {
    if (_services.Answer("analytics") == "fail") throw std::runtime_error("the analytics service refuses events");
    if (!_log) return;
    std::fprintf(_log.get(), "%.3f\t%.*s\t%.*s\t%s\n", engine::Time::RealSinceStart(), static_cast<int>(service.size()),
                 service.data(), static_cast<int>(event.size()), event.data(), parameters.c_str());
    std::fflush(_log.get());
    if (std::ftell(_log.get()) < kLargestLog) return;
    std::error_code ignored;
    std::filesystem::rename(engine::DataFolder() / "analytics.log", engine::DataFolder() / "analytics-old.log",
                            ignored);
    // If renaming failed, this continues the same file.
    Open();
}

}  // namespace services

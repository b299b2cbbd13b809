#include "services/LocalAnalytics.h"

#include "engine/Files.h"
#include "engine/Time.h"
#include "services/Services.h"

namespace services {

LocalAnalytics::LocalAnalytics(Services& services)
    : _services(services), _log(std::fopen((engine::DataFolder() / "analytics.log").c_str(), "ae")) {}

bool LocalAnalytics::IsInitialized(std::string_view /*service*/) const {
    return _services.Answer("analytics") == "ready";
}

void LocalAnalytics::Send(std::string_view service, std::string_view event, const std::string& parameters) {
    if (!_log) return;
    std::fprintf(_log.get(), "%.3f\t%.*s\t%.*s\t%s\n", engine::Time::RealSinceStart(), static_cast<int>(service.size()),
                 service.data(), static_cast<int>(event.size()), event.data(), parameters.c_str());
    std::fflush(_log.get());
}

}  // namespace services

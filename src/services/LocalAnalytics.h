#pragma once

#include <cstdio>
#include <memory>

#include "services/Analytics.h"

namespace services {

struct Services;

/// Appends each event as a line to "analytics.log" in the data folder. A full log is put aside as "analytics-old.log", so the
/// two never take more than `kLargestLog` twice. Answers of "analytics": "ready", "none" (never comes up), "fail" (each event).
class LocalAnalytics final : public Analytics {
public:
    explicit LocalAnalytics(Services& services);

    bool IsInitialized(std::string_view service) const override;
    void Send(std::string_view service, std::string_view event, const std::string& parameters) override;

    static constexpr long kLargestLog = 4 << 20;

private:
    struct Close {
        void operator()(std::FILE* file) const { std::fclose(file); }
    };
    void Open();

    Services& _services;
    std::unique_ptr<std::FILE, Close> _log;
};

}  // namespace services

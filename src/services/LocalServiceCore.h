#pragma once

#include "services/ServiceCore.h"

namespace services {

struct Services;

/// Answers of "core": "ready", "silent", "late"; of "dependencies": "ready", "none" (unavailable), "fail" (the check fails),
/// "cancel" (the check can't be started), "silent", "late".
class LocalServiceCore final : public ServiceCore {
public:
    explicit LocalServiceCore(Services& services) : _services(services) {}

    void WhenInitialized(std::function<void()> callback) override;
    void CheckDependencies(std::function<void(const std::string&, const std::string&)> answered) override;

private:
    Services& _services;
};

}  // namespace services

#pragma once

#include <functional>
#include <string>

namespace services {

/// The common ground of the outside services, which has to come up before they can be used.
class ServiceCore {
public:
    virtual ~ServiceCore() = default;
    /// Calls back on the main thread in a later frame, once the publisher's core is up. It may never come.
    virtual void WhenInitialized(std::function<void()> callback) = 0;

    /// Looks whether the push and analytics service can be used: `status` is "Available" or says what is missing, and
    /// `error` is set when the check itself failed. Throws when it can't be started; may answer on any thread, or never.
    virtual void CheckDependencies(
        std::function<void(const std::string& status, const std::string& error)> answered) = 0;
};

}  // namespace services

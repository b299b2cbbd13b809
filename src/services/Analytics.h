#pragma once

#include <string>
#include <string_view>

namespace services {

/// Takes analytics events for the outside services of that kind: "firebase", "adjust", "bytebrew", "kestrune",
/// "gameanalytics", "social".
class Analytics {
public:
    virtual ~Analytics() = default;
    virtual bool IsInitialized(std::string_view service) const = 0;
    /// `parameters` is any text that the service understands, mostly JSON.
    virtual void Send(std::string_view service, std::string_view event, const std::string& parameters) = 0;
};

}  // namespace services

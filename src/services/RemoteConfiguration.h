#pragma once

#include <cstdint>
#include <functional>
#include <map>
#include <optional>
#include <string>
#include <variant>

namespace services {

using RemoteValue = std::variant<bool, int64_t, double, std::string>;

enum class FetchStatus { Pending, Success, Failure };

/// A store of values that the makers of the game can change after its release. Every `done` is called once, on the main
/// thread, in a later frame, whether the request worked or not.
class RemoteConfiguration {
public:
    using Done = std::function<void()>;

    virtual ~RemoteConfiguration() = default;
    virtual void SetSettings(int fetchTimeOutMilliseconds, int minimumFetchIntervalMilliseconds, Done done) = 0;
    virtual void SetDefaults(std::map<std::string, RemoteValue> defaults, Done done) = 0;
    virtual void Fetch(Done done) = 0;
    virtual FetchStatus LastFetchStatus() const = 0;
    /// Makes the values that were fetched last the current ones.
    virtual void Activate(Done done) = 0;

    /// The current value of a key, else its default, else nothing (false, 0, "").
    virtual RemoteValue Get(const std::string& key) const = 0;
};

// Services keep most values as text, so these read "true" and "25" too. None when the value isn't of that kind.
std::optional<bool> AsBool(const RemoteValue& value);
std::optional<int64_t> AsWhole(const RemoteValue& value);
std::optional<double> AsDecimal(const RemoteValue& value);
std::string AsText(const RemoteValue& value);

}  // namespace services

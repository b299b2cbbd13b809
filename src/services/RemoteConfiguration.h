#pragma once

#include <cstdint>
#include <functional>
#include <map>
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

    bool Bool(const std::string& key) const;
    int64_t Whole(const std::string& key) const;
    double Decimal(const std::string& key) const;
    std::string Text(const std::string& key) const;
};

}  // namespace services

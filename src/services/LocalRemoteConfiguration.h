#pragma once

#include <filesystem>

#include "services/RemoteConfiguration.h"

namespace services {

struct Services;

/// Reads the remote values from JSON files: the shipped one, with the data folder's "remote-config.json" over it. As with a
/// real service, what was activated last stays when a later fetch fails. Answers of "remote": "ready", "fail", "silent",
/// "late".
class LocalRemoteConfiguration final : public RemoteConfiguration {
public:
    explicit LocalRemoteConfiguration(Services& services);

    void SetSettings(int fetchTimeOutMilliseconds, int minimumFetchIntervalMilliseconds, Done done) override;
    void SetDefaults(std::map<std::string, RemoteValue> defaults, Done done) override;
    void Fetch(Done done) override;
    FetchStatus LastFetchStatus() const override { return _status; }
    void Activate(Done done) override;
    RemoteValue Get(const std::string& key) const override;

private:
    using Values = std::map<std::string, RemoteValue>;
    static bool Read(const std::filesystem::path& path, Values& values);

    Services& _services;
    Values _defaults, _fetched, _active;
    FetchStatus _status = FetchStatus::Pending;
    int _timeOutMilliseconds = 60000;
};

}  // namespace services

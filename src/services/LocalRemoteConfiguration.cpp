/*
 * Moves values through three maps: a fetch fills _fetched, activation copies that to _active and
 * to a file, and a lookup tries _active before _defaults. The constructor reads the file back, so
 * values activated in an earlier run count before the first fetch.
 */
#include "services/LocalRemoteConfiguration.h"

#include <nlohmann/json.hpp>

#include "engine/Files.h"
#include "engine/Log.h"
#include "services/Services.h"

namespace services {

namespace {

std::filesystem::path ActiveFile() { return engine::DataFolder() / "remote-config-active.json"; }

}  // namespace

LocalRemoteConfiguration::LocalRemoteConfiguration(Services& services) : _services(services) {
    Read(ActiveFile(), _active);
    // Activating without a fetch therefore changes nothing, instead of emptying the active values.
    _fetched = _active;
}

// Adds to the values already there and overwrites equal keys, which is how one file lies over
// another: {"a": 1, "b": 2} and then {"b": 3} give a = 1 and b = 3. A file that doesn't exist
// counts as read and adds nothing.
bool LocalRemoteConfiguration::Read(const std::filesystem::path& path, Values& values) {
    auto text = engine::ReadFile(path);
    if (!text) return true;
    // The last argument allows comments in the JSON; the one before it turns off exceptions, so
    // broken text ends in the check below.
    auto json = nlohmann::json::parse(*text, nullptr, false, true);
    if (!json.is_object()) {
        engine::LogError("Remote values can't be read: " + path.string());
        return false;
    }
    for (const auto& [key, value] : json.items()) {
        // Whole numbers are tested before numbers in general, since is_number holds for both.
        // Lists, objects and null are kept as their JSON text.
        if (value.is_boolean())
            values[key] = value.get<bool>();
        else if (value.is_number_integer())
            values[key] = value.get<int64_t>();
        else if (value.is_number())
            values[key] = value.get<double>();
        else
            values[key] = value.is_string() ? value.get<std::string>() : value.dump();
    }
    return true;
}

void LocalRemoteConfiguration::SetSettings(int fetchTimeOutMilliseconds, int /*minimumFetchIntervalMilliseconds*/,
                                           Done done) {
    _timeOutMilliseconds = fetchTimeOutMilliseconds;
    _services.Later(0, std::move(done));
}

void LocalRemoteConfiguration::SetDefaults(Values defaults, Done done) {
    _defaults = std::move(defaults);
    _services.Later(0, std::move(done));
}

void LocalRemoteConfiguration::Fetch(Done done) {
    _status = FetchStatus::Pending;
    const std::string& answer = _services.Answer("remote");
    // With the initial 60000 milliseconds, done comes after 60 seconds, and _fetched stays as it
    // was.
    if (answer == "late") {
        // Slower than the game is ready to wait for.
        _services.Later(static_cast<float>(_timeOutMilliseconds) / 1000, [this, done = std::move(done)] {
            _status = FetchStatus::Failure;
            done();
        });
        return;
    }
    _services.AnswerLater("remote", [this, done = std::move(done)] {
        // Collected apart and moved over only when both files were read, so a failure keeps the
        // earlier fetch whole. A success replaces it, and keys that have left the files go too.
        Values values;
        bool isRead = _services.Answer("remote") != "fail" && Read(_services.options.shippedRemoteValues, values) &&
                      Read(engine::DataFolder() / "remote-config.json", values);
        if (isRead) _fetched = std::move(values);
        _status = isRead ? FetchStatus::Success : FetchStatus::Failure;
        done();
    });
}

void LocalRemoteConfiguration::Activate(Done done) {
    // Before the writing, which may fail: the values can be played with all the same.
    _services.Later(0, std::move(done));
    // Equal values spare the writing of the file.
    if (_active != _fetched) {
        _active = _fetched;
        nlohmann::json json = nlohmann::json::object();
        for (const auto& [key, value] : _active)
            json[key] = std::visit([](const auto& held) { return nlohmann::json(held); }, value);
        engine::WriteFile(ActiveFile(), json.dump(1));
    }
}

RemoteValue LocalRemoteConfiguration::Get(const std::string& key) const {
    if (auto found = _active.find(key); found != _active.end()) return found->second;
    if (auto found = _defaults.find(key); found != _defaults.end()) return found->second;
    return std::string();
}

}  // namespace services

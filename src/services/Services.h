#pragma once

#include <map>
#include <memory>
#include <string>

#include "services/Device.h"

namespace services {

class Advertising;
class Analytics;
class LocalScreen;
class Notifications;
class RemoteConfiguration;
class ServiceCore;
class Store;

/// What lies outside the game. This build has local stand-ins for all of it.
struct Services {
    struct Options {
        std::string dataFolder;
        /// JSON file with the remote values that the game is shipped with; the data folder's "remote-config.json" lies over it.
        std::string shippedRemoteValues;
        /// Nobody looks at the screen: questions answer themselves.
        bool isHeadless = false;
    };

    explicit Services(Options options);
    ~Services();
    static Services& Current();

    /// Called once per frame, before the game's own and also while the game is paused; answers are given here.
    void Frame(float seconds);

    /// Tells a stand-in ("ads", "store", "remote", "core", "dependencies", "analytics", "notifications") how to answer:
    /// "ready", "none", "fail", "silent", "late", "cancel". False for an unknown name or answer.
    bool SetAnswer(const std::string& service, const std::string& answer);
    const std::string& Answer(const std::string& service) const;

    Options options;
    Device device;
    std::unique_ptr<LocalScreen> screen;
    std::unique_ptr<Advertising> ads;
    std::unique_ptr<Store> store;
    std::unique_ptr<RemoteConfiguration> remote;
    std::unique_ptr<Analytics> analytics;
    std::unique_ptr<Notifications> notifications;
    std::unique_ptr<ServiceCore> core;

private:
    std::map<std::string, std::string> _answers;
};

}  // namespace services

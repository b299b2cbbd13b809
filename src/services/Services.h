#pragma once

#include <functional>
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "services/Device.h"

namespace services {

class Advertising;
class Analytics;
class Attribution;
class LocalScreen;
class Haptics;
class Notifications;
class PushMessaging;
class RemoteConfiguration;
class Review;
class ServiceCore;
class Store;

/// What lies outside the game. This build has local stand-ins for all of it.
struct Services {
    struct Options {
        /// JSON file with the remote values that the game is shipped with; the data folder's "remote-config.json" lies over it.
        std::string shippedRemoteValues{};
        /// Nobody looks at the screen: questions answer themselves.
        bool isHeadless = false;
    };

    explicit Services(Options options);
    ~Services();
    static Services& Current();

    /// Called once per frame, before the game's own and also while the game is paused; answers are given here.
    void Frame(float seconds);

    /// Tells a stand-in ("ads", "store", "remote", "core", "dependencies", "analytics", "notifications", "review", "push",
    /// "attribution") how
    /// to answer: "ready", "none", "fail", "silent", "late", "cancel". False for an unknown name or answer.
    bool SetAnswer(const std::string& service, const std::string& answer);
    static bool CanAnswer(const std::string& service, const std::string& answer);
    const std::string& Answer(const std::string& service) const;

    /// For the stand-ins: runs in a later frame, in the order of their times.
    void Later(float seconds, std::function<void()> action);
    /// The same for a service's answer, which may be told to be late or never to come.
    void AnswerLater(const std::string& service, std::function<void()> action);

    Options options;
    Device device;
    std::unique_ptr<LocalScreen> screen;
    std::unique_ptr<Advertising> ads;
    std::unique_ptr<Store> store;
    std::unique_ptr<RemoteConfiguration> remote;
    std::unique_ptr<Analytics> analytics;
    std::unique_ptr<Attribution> attribution;
    std::unique_ptr<Notifications> notifications;
    std::unique_ptr<PushMessaging> push;
    std::unique_ptr<ServiceCore> core;
    std::unique_ptr<Review> review;
    std::unique_ptr<Haptics> haptics;

private:
    struct Delayed {
        double time;
        std::function<void()> action;
    };

    std::map<std::string, std::string> _answers;
    std::vector<Delayed> _delayed;
    double _time = 0;
};

}  // namespace services

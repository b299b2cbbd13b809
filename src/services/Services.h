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
class LocalScreen;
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

    /// Tells a stand-in ("ads", "store", "remote", "core", "dependencies", "analytics", "notifications", "review", "push") how
    /// to answer:

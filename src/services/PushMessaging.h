#pragma once

#include <string>
#include <utility>
#include <vector>

namespace services {

struct PushMessage {
    std::string sender, title, body;  ///< without a notification part, title and body are empty
    std::vector<std::pair<std::string, std::string>> data;
};

/// Hears from the push service, on the main thread and in a later frame.
class PushListener {
public:
    virtual ~PushListener() = default;
    /// Messages for this device go to that token. It may change.
    virtual void OnTokenReceived(const std::string& token) = 0;
    virtual void OnMessageReceived(const PushMessage& message) = 0;
};

/// Messages from outside that reach this device.
class PushMessaging {
public:
    virtual ~PushMessaging() = default;
    /// Registers the device for messages; null ends it.
    virtual void SetListener(PushListener* listener) = 0;
};

}  // namespace services

#pragma once

#include <string>

#include "core/Engine.h"

namespace game {

struct FCMNotification {
    std::string title;
    std::string body;
    bool isScheduled = true;
    std::string scheduleTime;  ///< UTC
    FIELDS(title, body, isScheduled, scheduleTime)
};

struct FCMPayload {
    FCMNotification data;
    std::string to;
    std::string priority = "high";
    FIELDS(data, to, priority)
};

/// Sends a push message to one device. Both settings come from "push-sender.json" in the data folder; without them it sends
/// nothing.
class FCMNotificationSender : public Component {
public:
    std::string FcmApiUrl;
    std::string ServerKey;

    void OnCreated() override;
    void SendNotification(const std::string& targetToken, const std::string& title, const std::string& body,
                          float delaySeconds);
    static FCMPayload MakePayload(const std::string& targetToken, const std::string& title, const std::string& body,
                                  float delaySeconds);

private:
    StepSequence Send(std::string payload);
};

}  // namespace game

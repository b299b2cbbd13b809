#pragma once

#include "core/Engine.h"
#include "services/PushMessaging.h"

namespace game {

/// Gets the token by which push messages reach this device, and notes those that come.
class FirebasePushNotificationController : public Singleton<FirebasePushNotificationController>,
                                           public services::PushListener {
public:
    void OnFirstFrame() override;
    void OnDestroyed() override;
    /// Once the player has allowed notifications.
    void RegisterEvents();

    void OnTokenReceived(const std::string& token) override;
    void OnMessageReceived(const services::PushMessage& message) override;
};

}  // namespace game

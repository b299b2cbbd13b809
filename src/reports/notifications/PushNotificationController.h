#pragma once

#include <string>

#include "core/Engine.h"

namespace services {
struct Notification;
}

namespace game {

/// Plans the game's local notifications, hides those that come while the game is played, and tells the game which one
/// opened it. Each feature keeps the ids of its own under a preference key.
class PushNotificationController : public Component {
public:
    static void CreateAndroidNotificationChannel(const std::string& id, const std::string& name,
                                                 const std::string& description);
    static void ScheduleNotification(const std::string& title, const std::string& text, double seconds,
                                     const std::string& notificationChannelId, const std::string& notificationsPPKey);
    /// Cancels what a feature has planned and has not been delivered yet.
    static void RemoveSpesificNotifications(const std::string& ppKey);

    void OnFirstFrame() override;
    void OnFocus(bool hasFocus) override { _hasFocus = hasFocus; }
    void OnDestroyed() override;

private:
    void OnNotificationReceived(const services::Notification& notification) const;
    static void HandleNotificationClick(const services::Notification& notification);

    bool _hasFocus = true;
};

}  // namespace game

#pragma once

#include <string>

namespace game {

/// Plans the game's local notifications. Each feature keeps the ids of its own under a preference key.
struct PushNotificationController {
    static void CreateAndroidNotificationChannel(const std::string& id, const std::string& name, const std::string& description);
    static void ScheduleNotification(const std::string& title, const std::string& text, double seconds,
                                     const std::string& notificationChannelId, const std::string& notificationsPPKey);
    /// Cancels what a feature has planned and has not been delivered yet.
    static void RemoveSpesificNotifications(const std::string& ppKey);
};

}  // namespace game

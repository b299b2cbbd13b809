#pragma once

namespace game {

/// The player's permission to send notifications.
struct PushNotificationManager {
    static bool IsPushNotificationPermissionGranted();
    /// The phone asks the player; the answer comes in a later frame.
    static void RequestPushNotificationPermissionForHeart();
};

}  // namespace game

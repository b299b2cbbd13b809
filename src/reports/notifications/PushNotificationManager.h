#pragma once

#include "core/Engine.h"

namespace game {

class EventData;
struct LevelCompleteEventParameters;

/// Asks the player for the permission to send notifications: after a level of the remote values' choice, or where a screen
/// offers it.
class PushNotificationManager : public Singleton<PushNotificationManager> {
public:
    /// The player has just granted it.
    Action OnPermissionGranted;

    void OnEnabled() override;
    void OnDisabled() override;

    static bool IsPushNotificationPermissionGranted();
    /// Does nothing when it was granted already. What the player answered is looked up a minute later.
    void RequestPushNotificationPermission();
    static void RequestPushNotificationPermissionForHeart();
    static int GetAndroidAPILevel();
    /// Of all features.
    static void CancelAllNotifications();

private:
    void OnLevelInitializationComplete();
    void OnLevelComplete(const LevelCompleteEventParameters& level);
    void GetPushNotificationPermissionStatus();
};

}  // namespace game

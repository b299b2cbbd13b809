#pragma once

#include "kit/CanvasPanelBase.h"

namespace engine {
class Label;
}

namespace game {

/// Fills all hearts once for the permission to send notifications.
class HeartNotificationUIController : public Singleton<HeartNotificationUIController, CanvasPanelBase> {
public:
    HeartNotificationUIController() : Singleton("HeartNotificationUIController") {}

    Ref<Label> rewardAmountText;

    /// Opens the popup while the permission is missing, at most once in a run of the application.
    static void OfferOnce();
    /// Opens the popup while the permission is missing.
    static void OnClickOpenNotifications();

    void OnEnabled() override;
    void OnDisabled() override;
    void OnFrame() override;

    void OnClickConfirmButton();

private:
    void RefreshAmount();
    void GiveNotificationReward();

    bool _hasPermissionGranted = false;
    bool _hasRewardGiven = false;
};

}  // namespace game

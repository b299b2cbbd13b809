/*
 * Trades the notification permission for a refill of hearts. The confirm button only asks for the
 * permission; OnFrame watches for the answer, then pays the missing hearts and closes the popup.
 * Two flags guard the payment: one holds whether the permission was there at opening, the other
 * that the reward was given.
 */
#include "table/flow/HeartNotificationUIController.h"

#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "engine/ui/Label.h"
#include "reports/notifications/PushNotificationManager.h"
#include "table/flow/HeartController.h"
#include "table/flow/HeartRewards.h"

namespace game {

namespace {

bool IsAllowed() { return PushNotificationManager::IsPushNotificationPermissionGranted(); }

}  // namespace

void HeartNotificationUIController::OfferOnce() {
    // The permission is tested first, so a player who has it doesn't use up the session's offer.
    // The exchange returns the old value and leaves true behind: the first call gets false and
    // opens, the second gets true and doesn't.
    if (!IsAllowed() && !std::exchange(GlobalVariables::HeartPushNotificationAskedInSession, true))
        OnClickOpenNotifications();
}

void HeartNotificationUIController::OnClickOpenNotifications() {
    if (!IsAllowed()) Instance()->ChangeActivation(true);
}

void HeartNotificationUIController::OnEnabled() {
    CanvasPanelBase::OnEnabled();
    RefreshAmount();
    // Taken at each opening, so that only a permission granted after it earns the hearts.
    _hasPermissionGranted = IsAllowed();
    Subscribe(EventTypes::HEART_COUNT_CHANGED, this, &HeartNotificationUIController::RefreshAmount);
}

void HeartNotificationUIController::OnDisabled() {
    CanvasPanelBase::OnDisabled();
    Unsubscribe(EventTypes::HEART_COUNT_CHANGED, this, &HeartNotificationUIController::RefreshAmount);
}

void HeartNotificationUIController::RefreshAmount() {
    const int missing = HeartController::Instance()->GetMissingHeartAmount();
    rewardAmountText->SetText(missing > 0 ? "+" + std::to_string(missing) : "");
}

void HeartNotificationUIController::OnClickConfirmButton() {
    PushNotificationManager::RequestPushNotificationPermissionForHeart();
}

void HeartNotificationUIController::OnFrame() {
    if (_hasRewardGiven || _hasPermissionGranted || !IsAllowed()) return;
    GiveNotificationReward();
    OnClickCloseButton();
}

void HeartNotificationUIController::GiveNotificationReward() {
    _hasRewardGiven = true;
    constexpr int kIcons = 5;
    // Counted at payment and not at opening, so a heart regained while the popup was open isn't
    // given again.
    const int missing = HeartController::Instance()->GetMissingHeartAmount();
    ReportHearts(ProcessType::Earned, missing);
    GiveHearts(popUpBackground->Transform(), missing, kIcons, HeartCountChangeType::Filled, GainedType::Notification);
}

}  // namespace game

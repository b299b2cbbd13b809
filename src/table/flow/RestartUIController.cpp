/*
 * Leads the player through the restart popup, one page for each stake, and passes the last
 * confirmation to RestartController. Open notes the location before it shows the popup; closing
 * clears it.
 */
#include "table/flow/RestartUIController.h"

#include "table/flow/HeartNotificationUIController.h"
#include "table/flow/RestartController.h"

namespace game {

void RestartUIController::OnEnabled() {
    popUpOpenTween.Kill();
    CanvasPanelBase::OnEnabled();
    Pages.Show(FirstRestartSection(Stakes::Now()));
}

void RestartUIController::OnDisabled() {
    popUpOpenTween.Kill();
    RestartController::SetLocation(RestartLocation::None);
    Pages.HideAll();
}

void RestartUIController::Open(RestartLocation location) {
    RestartController::SetLocation(location);
    ChangeActivation(true);
}

void RestartUIController::OnClickConfirmButton() {
    // Read before Show changes the page, since the heart offer depends on the page being left. The
    // stakes are taken afresh at each click, and None means there is nothing more to warn of.
    const RestartSections current = Pages.Current();
    const RestartSections next = NextSection(current, Stakes::Now());
    if (next == RestartSections::None) return RestartController::Instance()->RestartButtonClicked();
    Pages.Show(next);
    if (current == RestartSections::BuyHeart) HeartNotificationUIController::OfferOnce();
}

}  // namespace game

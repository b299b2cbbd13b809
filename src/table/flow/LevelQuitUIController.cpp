/*
 * Leads through the pages of the quit popup. The stakes are read afresh at opening and at each
 * confirmation, and the give-up rules choose the page from them. While the popup is enabled,
 * RestartController has LevelQuit as its location, and closing sets it back to None.
 */
#include "table/flow/LevelQuitUIController.h"

#include "table/flow/GamePlayManager.h"
#include "table/flow/HeartNotificationUIController.h"
#include "table/flow/RestartController.h"

namespace game {

void LevelQuitUIController::OpenPopUpSequence(float startScale, float duration) {
    QueuedPanel::OpenPopUpSequence(startScale, 2 * duration);
}

void LevelQuitUIController::OnEnabled() {
    QueuedPanel::OnEnabled();
    Pages.Show(FirstLevelQuitSection(Stakes::Now()));
    RestartController::SetLocation(RestartLocation::LevelQuit);
}

void LevelQuitUIController::OnDisabled() {
    Pages.HideAll();
    RestartController::SetLocation(RestartLocation::None);
    QueuedPanel::OnDisabled();
}

void LevelQuitUIController::OnClickConfirmButton() {
    const LevelQuitSections current = Pages.Current();
    const LevelQuitSections next = NextSection(current, Stakes::Now());
    // None means that no further page follows, so this confirmation is the final one and restarts.
    if (next == LevelQuitSections::None) return RestartController::Instance()->RestartButtonClicked();
    Pages.Show(next);
    // Tests the page that was left, which is why it was read before Show. The offer thus comes on
    // top of the next page.
    if (current == LevelQuitSections::BuyHeart) HeartNotificationUIController::OfferOnce();
}

void LevelQuitUIController::OnClickCancelButton() {
    const bool isLastPage =
        Pages.Current() == LevelQuitSections::Failed || Pages.Current() == LevelQuitSections::RestartWarning;
    if (isLastPage) {
        LoseLevel(LevelLoss::Quit);
        GamePlayManager::Instance()->ReturnToMainMenuByQuit();
    }
    ChangeActivation(false);
}

}  // namespace game

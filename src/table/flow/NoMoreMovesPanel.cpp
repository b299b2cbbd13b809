/*
 * Leads the player through the pages of the stuck panel. Opening shows the first page and counts
 * the event; each refusal asks NextSection for the page after the current one, until the way ends
 * in a restart.
 */
#include "table/flow/NoMoreMovesPanel.h"

#include "core/CurrentGame.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "table/flow/HeartNotificationUIController.h"
#include "table/flow/RestartController.h"
#include "table/flow/RestartUIController.h"

namespace game {

void NoMoreMovesPanel::OnEnabled() {
    QueuedPanel::OnEnabled();
    GetSetPlayerDataValues::SetNoMoreMovesCount(GetSetPlayerDataValues::GetNoMoreMovesCount() + 1);
    Raise(EventTypes::NOMOREMOVESPANELOPENED);
    Pages.Show(NMMSections::NMM);
}

void NoMoreMovesPanel::OnDisabled() {
    popUpOpenTween.Kill();
    QueuedPanel::OnDisabled();
    // On quitting, neither listeners nor pages are touched any more.
    if (IsQuitting()) return;
    Raise(EventTypes::NOMOREMOVESPANELCLOSED);
    Pages.HideAll();
}

void NoMoreMovesPanel::OnClickCloseButton() {
    Raise(EventTypes::NOMOREMOVESPANELCLOSEDWITHCLOSEBUTTON);
    ClosePanel();
}

void NoMoreMovesPanel::OnClickNextButton() {
    // Without the restart feature there are no further pages, so refusing is the same as closing.
    if (!Remote().NMMRestartActive) return OnClickCloseButton();
    const NMMSections current = Pages.Current();
    const NMMSections next = NextSection(current, Stakes::Now());
    // With no page left the restart happens at once. Going straight from the first page to Failed
    // opens the restart panel instead, and the page here stays as it is.
    if (next == NMMSections::None || (current == NMMSections::NMM && next == NMMSections::Failed)) {
        RestartController::SetLocation(RestartLocation::NoMoreMoves);
        if (next == NMMSections::None)
            RestartController::Instance()->RestartButtonClicked();
        else
            RestartUIController::Instance()->ChangeActivation(true);
        return;
    }
    Pages.Show(next);
    // Asks about the page just left, not the one now shown.
    if (current == NMMSections::BuyHeart) HeartNotificationUIController::OfferOnce();
}

}  // namespace game

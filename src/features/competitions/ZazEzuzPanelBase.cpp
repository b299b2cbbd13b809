/*
 * Hides the listed items on enabling and reveals them in list order, each 0.25 seconds after the
 * one before. An opening and a closing event frame this, but quitting raises no closing event.
 */
#include "features/competitions/ZazEzuzPanelBase.h"

namespace game {

void ZazEzuzPanelBase::OnEnabled() {
    QueuedPanel::OnEnabled();
    for (const auto& item : items) item->SetActive(false);
    StartSteps(ShowItems());
    Raise(_opened);
}

void ZazEzuzPanelBase::OnDisabled() {
    QueuedPanel::OnDisabled();
    if (!IsQuitting()) Raise(_closed);
}

StepSequence ZazEzuzPanelBase::ShowItems() {
    for (const auto& item : items) {
        co_await Seconds(0.25f);
        item->SetActive(true);
        item->Transform().SetLocalScale(0);
        Tween::ScaleTo(item->Transform(), 1, 0.35f).Ease(Ease::OutBack);
    }
}

}  // namespace game

/*
 * Decides what a press on a booster button does: use a booster from the stock, or obtain more when
 * there is none. While enabled, the button also redraws itself on unlock and update events, and
 * derived classes supply the drawing through UpdateButtonUI.
 */
#include "features/boosters/BoosterButtonBase.h"

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "features/boosters/BuyBoosterMenu.h"

namespace game {

template <class Visit>
void BoosterButtonBase::ForEachSubscription(Visit visit) {
    visit(EventTypesBooster::BOOSTER_UNLOCKED, &BoosterButtonBase::OnBoosterUnlocked);
    visit(EventTypesBooster::BOOSTER_UPDATE_BUTTONS, &BoosterButtonBase::UpdateButtonUI);
    visit(EventTypes::OPENED_SLOTS_FULLNESS, &BoosterButtonBase::OnOpenedSlotsFullness);
}

void BoosterButtonBase::OnEnabled() {
    ForEachSubscription([this](auto event, auto method) { Subscribe(event, this, method); });
    UpdateButtonUI();
}

void BoosterButtonBase::OnDisabled() {
    CancelIndicateTween();
    ForEachSubscription([this](auto event, auto method) { Unsubscribe(event, this, method); });
}

void BoosterButtonBase::OnBoosterUnlocked(const BoosterUnlockedEParams& parameters) {
    // Buttons of other kinds hear the same event and leave it alone.
    if (parameters.BoosterType == Kind().type) UpdateButtonUI();
}

void BoosterButtonBase::OnOpenedSlotsFullness(const OpenedSlotsFullnessEventParameters& parameters) {
    // At 94 percent the pulsing stops; at 95 it may go on.
    if (parameters.fullnessPercentage < 95) CancelIndicateTween();
}

// Presses

void BoosterButtonBase::OnClick() {
    if (!GameStateManager::Instance()->CheckGameState(GameStates::PLAYING) || !Controller().IsUnlocked()) return;
    if (Controller().Count() > 0)
        Execute();
    else if (BuyBoosterMenu::ObtainMore(Controller(), Remote().*Kind().buyCount, IsSoldOnPanel()))
        IndicateBooster(1);
    // Runs on both paths, as using and obtaining can each change the number shown.
    UpdateButtonUI();
}

void BoosterButtonBase::Execute() {
    // OnClick comes here with at least one in stock, so this serves callers that do not look at
    // the count: at 0, one is added for Use to work with.
    if (Controller().Count() <= 0) Controller().ChangeAmount(1, false);
    Controller().Use();
}

bool BoosterButtonBase::IsSoldOnPanel() const { return Remote().BuyBoostersFromPanel; }

}  // namespace game

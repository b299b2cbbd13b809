/*
 * Shows the money and heart counters and moves them to suit the screen in front. While the panel
 * is enabled, events for game states, shop, piggy bank, daily bonus and spin lead to one of five
 * layout methods. These fill a Layout and hand it to Apply, which overwrites visibility, tap
 * handling, place and drawing order. No earlier layout is remembered: a closing screen picks the
 * next one from the game state or goes straight to the main page layout. The last call wins.
 */
#include "table/flow/ResourcePanelUI.h"

#include <cmath>

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"

namespace game {

namespace {

constexpr int kInitialSortingOrder = 3, kShadedSortingOrder = 0;

}  // namespace

// Holds the list of events and handlers once, for both OnEnabled and OnDisabled. A pair added here
// is therefore also unsubscribed, and no handler stays registered on a disabled panel.
template <class Visit>
void ResourcePanelUI::ForEachSubscription(Visit visit) {
    using Me = ResourcePanelUI;
    visit(EventTypes::GAME_STATE_CHANGED, &Me::OnGameStateChanged);
    visit(EventTypes::SHOP_FULLSCREEN_OPENED, &Me::SetAdaptiveResourcesToShop);
    visit(EventTypes::SHOP_FULLSCREEN_CLOSED, &Me::OnShopClosed);
    visit(EventTypesPiggyBank::PiggyBankOpened, &Me::SetAdaptiveResourcesToPiggyBank);
    visit(EventTypesPiggyBank::PiggyBankClosed, &Me::SetAdaptiveResourcesToMainPageUI);
    visit(EventTypesDailyBonus::DailyBonusOpened, &Me::SetAdaptiveResourcesToPiggyBank);
    visit(EventTypesDailyBonus::DailyBonusClosed, &Me::OnDailyBonusClosed);
    visit(EventTypesSpin::SpinOpened, &Me::SetAdaptiveResourcesToPiggyBank);
    visit(EventTypesSpin::SpinClosed, &Me::SetAdaptiveResourcesToMainPageUI);
}

// Sets the hearts for the time before the first layout; from then on Apply decides, from
// showsHearts.
void ResourcePanelUI::OnCreated() { heartUI->SetActive(Remote().HeartSystemActive); }

void ResourcePanelUI::OnEnabled() {
    ForEachSubscription([this](auto event, auto method) { Subscribe(event, this, method); });
}

void ResourcePanelUI::OnDisabled() {
    ForEachSubscription([this](auto event, auto method) { Unsubscribe(event, this, method); });
}

// Rounds to the nearest whole number, halves away from zero: 2.5 is shown as 3.
void ResourcePanelUI::SetMoneyText(float value) { MoneyText->SetText(std::to_string(std::lround(value))); }

void ResourcePanelUI::SetHeartText(const std::string& text) { HeartText->SetText(text); }

void ResourcePanelUI::SetHeartTimerText(const std::string& text) { HeartTimerText->SetText(text); }

void ResourcePanelUI::SetInteractable(bool value) { popUpCanvasGroup->SetInteractable(value); }

// Lasts until the next layout, because Apply sets the sorting order again.
void ResourcePanelUI::SetShaded(bool value) { SetSortingOrder(value ? kShadedSortingOrder : kInitialSortingOrder); }

void ResourcePanelUI::OverrideSortingOrder(bool value) { subCanvas->SetOverrideSorting(value); }

void ResourcePanelUI::SetSortingOrder(int order) { subCanvas->SetSortingOrder(order); }

// Sets all the properties that differ between layouts, so nothing of the previous one is left
// behind. With raisedTo at its default of 0 the canvas stops overriding the sorting and gets order
// 3 back; the shop passes 6 and the piggy bank 8.
void ResourcePanelUI::Apply(const Layout& layout) {
    moneyUI->SetActive(true);
    heartUI->SetActive(layout.showsHearts);
    for (const auto& item : {moneyUI, heartUI}) item->Get<Image>()->SetRaycastTarget(layout.takesTaps);
    vLayoutGroup->Rect().SetAnchor(layout.corner);
    vLayoutGroup->Rect().SetAnchoredPosition(layout.point->Rect().AnchoredPosition());
    OverrideSortingOrder(layout.raisedTo > 0);
    SetSortingOrder(layout.raisedTo > 0 ? layout.raisedTo : kInitialSortingOrder);
}

void ResourcePanelUI::SetAdaptiveResourcesToShop() {
    // Here and for the piggy bank the hearts depend on the header setting, not on the heart
    // system, and the items take no taps.
    Apply({Remote().HeaderActive, false, {0, 1}, VLayoutShopPoint, 6});
}

void ResourcePanelUI::SetAdaptiveResourcesToMainPageUI() {
    Apply({Remote().HeartSystemActive, true, {1, 1}, VLayoutMainMenuPoint});
}

void ResourcePanelUI::SetAdaptiveResourcesToIngameUI() {
    Apply({Remote().HeartSystemActive, true, {1, 1}, VLayoutIngamePoint});
}

void ResourcePanelUI::SetAdaptiveResourcesToCalendarUI() { Apply({false, true, {1, 1}, VLayoutIngamePoint}); }

void ResourcePanelUI::SetAdaptiveResourcesToPiggyBank() {
    Apply({Remote().HeaderActive, false, {1, 1}, VLayoutIngamePoint, 8});
}

// A state other than these three leaves the layout as it is.
void ResourcePanelUI::OnGameStateChanged(const GameStateChangedEParams& change) {
    if (change.GameState == GameStates::MAIN_MENU) SetAdaptiveResourcesToMainPageUI();
    if (change.GameState == GameStates::PLAYING) SetAdaptiveResourcesToIngameUI();
    if (change.GameState == GameStates::CHALLENGE_MODE) SetAdaptiveResourcesToCalendarUI();
}

void ResourcePanelUI::OnShopClosed() {
    GameStates state = GameStateManager::Instance()->GetCurrentGameState();
    if (state == GameStates::MAIN_MENU) SetAdaptiveResourcesToMainPageUI();
    if (state == GameStates::PLAYING || state == GameStates::TUTORIAL) SetAdaptiveResourcesToIngameUI();
    if (state == GameStates::CHALLENGE_MODE) SetAdaptiveResourcesToCalendarUI();
}

// Any state but the main menu gets the ingame layout.
void ResourcePanelUI::OnDailyBonusClosed() {
    if (GameStateManager::Instance()->CheckGameState(GameStates::MAIN_MENU))
        SetAdaptiveResourcesToMainPageUI();
    else
        SetAdaptiveResourcesToIngameUI();
}

}  // namespace game

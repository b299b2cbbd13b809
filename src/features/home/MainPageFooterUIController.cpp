/*
 * Turns taps and shop or calendar events into one of two actions on the tabs. Opening a tab
 * records it, changes the home page's state, marks it and raises the click event that
 * MainPageUIController listens to. Marking only changes how the tabs look, for a page that
 * something else has opened already.
 */
#include "features/home/MainPageFooterUIController.h"

#include "core/GameStateManager.h"
#include "core/events/FeatureEvents.h"
#include "features/home/MainPageController.h"
#include "features/home/MainPageFooterItem.h"
#include "features/rewards/CalendarHandler.h"

namespace game {

// Holds one list for both subscribing and unsubscribing, so the two can't drift apart. The visitor
// is generic because the handlers' types differ.
template <class Visit>
void MainPageFooterUIController::ForEachSubscription(Visit visit) {
    visit(EventTypesCalendar::CUSTOM_EVENT, &MainPageFooterUIController::OnCalendarEvent);
    visit(EventTypes::SHOP_CLOSE_BUTTON_CLICKED, &MainPageFooterUIController::OnClickHomeButton);
    // Marks only: opening the tab would raise a click event that asks for the shop again.
    visit(EventTypes::SHOP_FULLSCREEN_OPENED, &MainPageFooterUIController::IndicateShopButton);
}

void MainPageFooterUIController::OnEnabled() {
    ForEachSubscription([this](auto event, auto method) { Subscribe(event, this, method); });
    const auto& states = *GameStateManager::Instance();
    bool comesFromChallenge = states.GetPreviousGameState() == GameStates::CHALLENGE_MODE &&
                              states.GetCurrentGameState() == GameStates::MAIN_MENU;
    if (comesFromChallenge)
        IndicateCalendarButton();
    else
        IndicateHomeButton();
}

void MainPageFooterUIController::OnDisabled() {
    ForEachSubscription([this](auto event, auto method) { Unsubscribe(event, this, method); });
}

void MainPageFooterUIController::OnClickCalendarButton() {
    if (CalendarHandler::IsCalendarUnlocked()) Open(calenderLevelsMenuItem);
}

void MainPageFooterUIController::Open(Ref<MainPageFooterItem> item) {
    MainPageFooterClickedEParams change;
    // Has to be read before the new tab is stored. With nothing opened yet, the home page counts
    // as the previous state.
    change.mainPagePreviousState = selectedDownMenuItem ? selectedDownMenuItem->State : MainPageStates::MainMenu;
    change.mainPageState = item->State;
    selectedDownMenuItem = item;
    MainPageController::Instance()->ChangeState(item->State);
    Indicate(item);
    Raise(MainPageEventTypes::MainPage_FooterItem_Clicked, change);
}

void MainPageFooterUIController::Indicate(const Ref<MainPageFooterItem>& item) {
    for (const auto& other : {calenderLevelsMenuItem, homeMenuItem, shopMenuItem})
        if (other != item) other->DeSelectDownMenuItem();
    item->SelectDownMenuItem();
}

void MainPageFooterUIController::OnCalendarEvent(const CustomEventsParameters& event) {
    using Kinds = CustomEventsParameters::EventTypes;
    // Closing goes the full way through Open, while opening only marks the tab.
    if (event.EventType == Kinds::CALENDAR_CLOSED) OnClickHomeButton();
    if (event.EventType == Kinds::CALENDAR_OPENED) IndicateCalendarButton();
}

}  // namespace game

/*
 * Builds the buttons along the edges of the home page and makes the content follow the footer. A
 * footer tap arrives as an event from MainPageFooterUIController; the home tab then shows or
 * hides, and the shop is asked to open or close. The event is heard only while this component is
 * enabled.
 */
#include "features/home/MainPageUIController.h"

#include "core/EventTypes.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "features/home/UIManager.h"
#include "features/shop/ShopController.h"
#include "kit/NotificationIndicator.h"
#include "kit/pieces/Pieces.h"

namespace game {

HomeButton MainPageUIController::AddButton(Side side, const char* name, const char* icon, const std::string& caption) {
    using namespace kit;
    constexpr vec2 kSize{132};
    GameObject& place = AddObject(side == Side::Left ? *leftButtons : *rightButtons, name, {.size = {156, 176}});
    // Hides the whole place, and with it the button, caption and badge inside.
    place.SetActive(false);
    HomeButton added;
    // The button takes 132 of the place's 176 in height. The other 44 are left for the caption,
    // which hangs from the button's lower edge.
    added.button = &AddSquareButton(place, name, icon, {.anchor = {0.5f, 1}, .position = {0, -66}, .size = kSize});
    GameObject& button = added.button->Object();
    added.caption =
        &AddLabel(button, "Caption", caption, 30, {.anchor = {0.5f, 0}, .position = {0, -26}, .size = {196, 40}});
    Image& sign =
        AddBox(button, "Badge", RoundShape(0xEC4257, 4), {.anchor = {1, 1}, .position = {-8, -8}, .size = vec2(48)});
    AddLabel(sign.Object(), "Text", "!", 36, {.size = vec2(44)});
    added.badge = &sign.Object().Add<NotificationIndicator>();
    added.badge->Activation(false);
    return added;
}

void MainPageUIController::OnEnabled() {
    Subscribe(MainPageEventTypes::MainPage_FooterItem_Clicked, this, &MainPageUIController::OnFooterItemClicked);
}

void MainPageUIController::OnDisabled() {
    Unsubscribe(MainPageEventTypes::MainPage_FooterItem_Clicked, this, &MainPageUIController::OnFooterItemClicked);
}

// UIManager ignores the tap while the table is changing.
void MainPageUIController::OnClickSettingsButton() { UIManager::Instance()->SettingsButtonClicked(); }

void MainPageUIController::OnFooterItemClicked(const MainPageFooterClickedEParams& change) {
    ActivationMainMenuTab(change.mainPageState == MainPageStates::MainMenu);
    // Home and calendar both end in the else branch, so leaving the shop by either tab closes it.
    if (change.mainPageState == MainPageStates::Shop)
        Raise(EventTypes::SHOP_BUTTON_CLICKED, OpenShopEParams{ShopOpenType::Normal, ShopOpenFrom::HomePageFooterShop});
    else
        ShopController::CloseShop();
}

}  // namespace game

#include "features/shop/ShopController.h"

#include "features/shop/HotDealUI.h"
#include "features/shop/RemoveAdsLimitedOfferUI.h"
#include "features/shop/RemoveAdsUI.h"
#include "features/shop/StarterBundleUIController.h"

namespace game {

void ShopController::CloseShop() {
    if (auto* shops = Instance(); shops && shops->SelectedShop) shops->SelectedShop->ChangeActivation(false);
}

bool ShopController::IsAnyOfferOpen() {
    const auto isOpen = [](const CanvasPanelBase* panel) { return panel && panel->Object().ActiveInHierarchy(); };
    return isOpen(Instance() ? Instance()->SelectedShop.Get() : nullptr) || isOpen(RemoveAdsUI::Instance()) ||
           isOpen(RemoveAdsLimitedOfferUI::Instance()) || isOpen(StarterBundleUIController::Instance()) ||
           isOpen(HotDeal1Pack1UI::Instance()) || isOpen(HotDeal1Pack2UI::Instance()) ||
           isOpen(HotDeal1Pack3UI::Instance());
}

}  // namespace game

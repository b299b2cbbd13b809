/*
 * Shows one of two variants of the last pack and of the full bundle, chosen anew at each enabling
 * by whether the player already owns the removal of ads.
 */
#include "features/shop/StarterBundleUIController.h"

#include "features/shop/IAPManager.h"

namespace game {

void StarterBundleUIController::CreateUI(bool isNoAdsBought) {
    for (const auto& item : {starterBundle1Pack3, starterBundle1all}) item->Activation(!isNoAdsBought);
    for (const auto& item : {starterBundle1Pack3V2, starterBundle1allV2}) item->Activation(isNoAdsBought);
}

void StarterBundleUIController::OnEnabled() {
    QueuedPanel::OnEnabled();
    CreateUI(IAPManager::Instance()->IsNoAdsBought());
}

}  // namespace game

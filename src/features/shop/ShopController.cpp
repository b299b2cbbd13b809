/*
 * Closes the selected shop and tolerates a missing controller or selection.
 */
#include "features/shop/ShopController.h"

namespace game {

void ShopController::CloseShop() {
    if (auto* shops = Instance(); shops && shops->SelectedShop) shops->SelectedShop->ChangeActivation(false);
}

}  // namespace game

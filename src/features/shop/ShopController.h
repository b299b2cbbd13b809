#pragma once

#include "core/Engine.h"
#include "features/shop/ShopUIControllerBase.h"

namespace game {

/// Knows which of the two shop screens this run uses: with a home page, the full page.
class ShopController : public Singleton<ShopController> {
public:
    Ref<ShopUIControllerBase> SelectedShop;

    /// Closes it; nothing happens where there is none.
    static void CloseShop();
};

}  // namespace game

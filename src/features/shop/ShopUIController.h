#pragma once

#include "features/shop/ShopUIControllerBase.h"

namespace game {

/// The shop of a game without a home page. It grows over the table.
class ShopUIController : public Singleton<ShopUIController, ShopUIControllerBase> {
public:
    ShopUIController() : Singleton("ShopUIController") {}

    /// On the gameplay screen.
    Ref<GameObject> ShopPanelOpenButton;

    void ShopOpenButtonBlink(const InterstitialEventParameters& interstitial) override;

protected:
    bool IsFullPage() const override { return false; }

private:
    void LandAfterInterstitial(int interstitialCount);
};

}  // namespace game

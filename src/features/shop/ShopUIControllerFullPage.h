#pragma once

#include "features/shop/ShopUIControllerBase.h"

namespace game {

/// The shop of a game with a home page: the page of the footer's shop tab. It slides in from the side.
class ShopUIControllerFullPage : public Singleton<ShopUIControllerFullPage, ShopUIControllerBase> {
public:
    ShopUIControllerFullPage() : Singleton("ShopUIControllerFullPage") {}

    /// The page slides within the frame, which leaves room for the footer where there is one.
    Ref<GameObject> frame, page;
    float footerHeight = 0;

    void OnEnabled() override;
    void OverrideCanvas(bool value) override;

protected:
    bool IsFullPage() const override { return true; }

private:
    Tween _slide;
};

}  // namespace game

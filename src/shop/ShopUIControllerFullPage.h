#pragma once

#include "shop/ShopUIControllerBase.h"

namespace game {

/// The shop of a game with a home page: the page of the footer's shop tab. It slides in from the side.
class ShopUIControllerFullPage : public Singleton<ShopUIControllerFullPage, ShopUIControllerBase> {
public:
    ShopUIControllerFullPage() : Singleton("ShopUIControllerFullPage") {}

    /// What slides. Over the home page it leaves room for the footer.
    Ref<GameObject> page;
    float footerHeight = 0;

    void OnEnabled() override;

protected:
    bool IsFullPage() const override { return true; }

private:
    Tween _slide;
};

}  // namespace game

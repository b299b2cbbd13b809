#pragma once

#include <string>

#include "engine/ui/Label.h"
#include "kit/CanvasPanelBase.h"

namespace game {

/// Says that a purchase has come to nothing.
class IapFailUI : public Singleton<IapFailUI, CanvasPanelBase> {
public:
    IapFailUI() : Singleton("IapFailUI") {}

    Ref<Label> productNameText;

    void Show(const std::string& productName) {
        productNameText->SetText(productName);
        ChangeActivation(true);
    }
};

/// Says that there is no way to the store.
class IAPNoInternetConnectionUI : public Singleton<IAPNoInternetConnectionUI, CanvasPanelBase> {
public:
    IAPNoInternetConnectionUI() : Singleton("IAPNoInternetConnectionUI") {}
};

}  // namespace game

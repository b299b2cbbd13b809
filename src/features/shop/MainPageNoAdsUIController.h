#pragma once

#include "core/Engine.h"
#include "engine/ui/Label.h"

namespace game {

struct GameStateChangedEParams;

/// The home page's way to a game without forced advertising. It shows how long a discount lasts, and goes when it has been
/// bought.
class MainPageNoAdsUIController : public Singleton<MainPageNoAdsUIController> {
public:
    Ref<GameObject> button;
    Ref<Label> caption;

    void OnClickNoAdsButton();
    void ActivationNoAdsButton(bool value) { button->SetActive(value); }

    void OnEnabled() override;
    void OnFrame() override;
    void OnDisabled() override;

private:
    void UpdateVisibility();

    float _timeSinceLastCheck = 1;
};

}  // namespace game

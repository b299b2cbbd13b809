#pragma once

#include "core/Engine.h"
#include "engine/ui/Canvas.h"

namespace game {

/// Keeps what is below it clear of notches and system bars.
class SafeArea : public Singleton<SafeArea>, public ScreenFitted {
public:
    /// The bar at the bottom edge, and its two places: with room for a banner below it, and without.
    Ref<GameObject> BottomMenu;
    Ref<GameObject> bottomMenuWithoutEnergy;
    Ref<GameObject> noAdsBottomMenuWithoutEnergy;

    void OnCreated() override { SetSafeArea(); }
    void SetSafeArea();
    /// Whether banners may lie at the bottom edge now.
    static bool MayHoldBanner();
    void FitScreen() override { SetSafeArea(); }
};

}  // namespace game

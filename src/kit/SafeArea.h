#pragma once

#include "core/Engine.h"
#include "engine/ui/Canvas.h"

namespace game {

/// Keeps what is below it clear of notches and system bars, and the lower controls clear of a banner.
class SafeArea : public Singleton<SafeArea>, public ScreenFitted {
public:
    /// The lower controls, and their two places: with room for a banner below them, and without. May be missing.
    Ref<GameObject> BottomMenu;
    Ref<GameObject> bottomMenuWithoutEnergy;
    Ref<GameObject> noAdsBottomMenuWithoutEnergy;

    /// To be told whether a banner lies at the lower edge.
    static void HoldBanner(bool value) { _holdsBanner = value; }

    void OnCreated() override { SetSafeArea(); }
    void OnEnabled() override;
    void OnDisabled() override;
    void OnFrame() override;
    void SetSafeArea();
    void FitScreen() override { SetSafeArea(); }

private:
    void MoveMenu();

    inline static bool _holdsBanner = false;
    Tween _menuMove;
    bool _hasRoom = false;
};

}  // namespace game

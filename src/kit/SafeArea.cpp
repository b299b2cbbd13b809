#include "kit/SafeArea.h"

#include "core/GlobalVariables.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/render/Screen.h"

namespace game {

bool SafeArea::MayHoldBanner() {
    const auto& remote = GlobalVariables::FirebaseRemoteConfigData;
    return (!remote || remote->IsBannerActive) && !GlobalVariables::IsGDPRPopupOpen;
}

void SafeArea::SetSafeArea() {
    if (BottomMenu) {
        const auto& place = MayHoldBanner() ? bottomMenuWithoutEnergy : noAdsBottomMenuWithoutEnergy;
        BottomMenu->Transform().SetLocalPosition(place->Transform().LocalPosition());
    }
    Rect().SetAnchors(Screen::SafeMin() / Screen::Size(), Screen::SafeMax() / Screen::Size());
    Rect().SetSizeDelta({0, 0});
    Rect().SetAnchoredPosition({0, 0});
}

}  // namespace game

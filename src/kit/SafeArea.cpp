#include "kit/SafeArea.h"

#include "engine/render/Screen.h"
#include "reports/ads/AdsManager.h"

namespace game {

void SafeArea::SetSafeArea() {
    if (BottomMenu) {
        auto* ads = AdsManager::Instance();
        bool leavesRoom = ads && ads->CanShowBanner();
        const auto& place = leavesRoom ? bottomMenuWithoutEnergy : noAdsBottomMenuWithoutEnergy;
        BottomMenu->Transform().SetLocalPosition(place->Transform().LocalPosition());
    }
    Rect().SetAnchors(Screen::SafeMin() / Screen::Size(), Screen::SafeMax() / Screen::Size());
    Rect().SetSizeDelta({0, 0});
    Rect().SetAnchoredPosition({0, 0});
}

}  // namespace game

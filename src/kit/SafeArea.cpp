#include "kit/SafeArea.h"

#include "engine/render/Screen.h"

namespace game {

void SafeArea::OnFrame() {
    if (_hasRoom != _holdsBanner) SetSafeArea();
}

void SafeArea::SetSafeArea() {
    _hasRoom = _holdsBanner;
    if (BottomMenu) {
        GameObject& place = *(_hasRoom ? bottomMenuWithoutEnergy : noAdsBottomMenuWithoutEnergy);
        BottomMenu->Rect().SetAnchoredPosition(place.Rect().AnchoredPosition());
        BottomMenu->Transform().SetLocalScale(place.Transform().LocalScale());
    }
    Rect().SetAnchors(Screen::SafeMin() / Screen::Size(), Screen::SafeMax() / Screen::Size());
    Rect().SetSizeDelta({0, 0});
    Rect().SetAnchoredPosition({0, 0});
}

}  // namespace game

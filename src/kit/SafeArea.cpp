/*
 * Fits its rectangle to the screen's safe part, and slides the lower menu whenever the banner flag
 * differs from the state last applied.
 */
#include "kit/SafeArea.h"

#include "engine/render/Screen.h"

namespace game {

void SafeArea::OnEnabled() {
    SetSafeArea();
    MoveMenu();
    // On enabling, the menu jumps to its place; later changes slide.
    _menuMove.Complete();
}

void SafeArea::OnDisabled() { _menuMove.Kill(); }

void SafeArea::OnFrame() {
    if (_hasRoom != _holdsBanner) MoveMenu();
}

// It slides, as the player's finger may lie on it.
void SafeArea::MoveMenu() {
    _hasRoom = _holdsBanner;
    if (!BottomMenu) return;
    GameObject& place = *(_hasRoom ? bottomMenuWithoutEnergy : noAdsBottomMenuWithoutEnergy);
    _menuMove.Kill();
    _menuMove = Tween::Sequence();
    _menuMove.Append(Tween::AnchoredMoveTo(BottomMenu->Rect(), place.Rect().AnchoredPosition(), 0.4f));
    _menuMove.Join(Tween::ScaleTo(BottomMenu->Transform(), place.Transform().LocalScale(), 0.4f));
}

void SafeArea::SetSafeArea() {
    // Anchors are shares of the screen: a safe minimum of 100 in 2000 pixels gives 0.05.
    Rect().SetAnchors(Screen::SafeMin() / Screen::Size(), Screen::SafeMax() / Screen::Size());
    Rect().SetSizeDelta({0, 0});
    Rect().SetAnchoredPosition({0, 0});
}

}  // namespace game

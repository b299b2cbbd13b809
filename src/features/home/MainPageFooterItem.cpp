/*
 * Moves a tab's icon between its two points and switches the background to match.
 */
#include "features/home/MainPageFooterItem.h"

#include "engine/ui/Label.h"

namespace game {

void MainPageFooterItem::Show(bool isSelected) {
    const auto& place = isSelected ? selectPositionPoint : defaultPositionPoint;
    // Ends a move still under way, so two tweens don't pull at one icon.
    _movement.Kill();
    _movement = Tween::LocalMoveTo(downMenuItemIcon->Transform(), place->Transform().LocalPosition(), 0.25f);
    downMenuItemBackground->SetActive(isSelected);
    downMenuItemBackground->Transform().SetLocalScale(isSelected ? 1.1f : 1.0f);
}

}  // namespace game

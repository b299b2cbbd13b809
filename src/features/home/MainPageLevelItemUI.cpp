/*
 * Draws one level of the path as either selected or not. ChangeMainPageLevelItem sets the whole
 * look through the small setters below it. The number comes separately, through SetLevelText.
 */
#include "features/home/MainPageLevelItemUI.h"

#include <stdexcept>

#include "engine/render/ParticleSystem.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"

namespace game {

void MainPageLevelItemUI::SetLevelText(int level) { leveText->SetText(std::to_string(level)); }

void MainPageLevelItemUI::ChangeMainPageLevelItem(MainPageLevelItem kind) {
    // Checked first, so an unknown kind throws before anything on the item has changed.
    if (kind != MainPageLevelItem::SelectedLevel && kind != MainPageLevelItem::NonSelectedLevel)
        throw std::invalid_argument("Not Implemented");
    bool isSelected = kind == MainPageLevelItem::SelectedLevel;
    ActivationLevelText(true);
    ActivationSelectedParticle(isSelected);
    ChangeSprite(isSelected ? selectedSprite : nonSelectedSprite);
    // Written in both cases, so an item that loses the selection shrinks back from 1.2 to 1.
    Transform().SetLocalScale(isSelected ? 1.2f : 1.0f);
}

void MainPageLevelItemUI::ActivationLevelText(bool value) { leveText->Object().SetActive(value); }

void MainPageLevelItemUI::ActivationSelectedParticle(bool value) { selectedLevelParticle->Object().SetActive(value); }

void MainPageLevelItemUI::ChangeSprite(const BoxStyle& sprite) { image->SetShape(sprite); }

}  // namespace game

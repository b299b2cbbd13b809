/*
 * Gives a level item two looks, selected and plain, and the parts they are drawn with.
 */
#pragma once

#include "core/Engine.h"
#include "engine/render/Painter.h"

namespace engine {
class Image;
class Label;
class ParticleSystem;
}  // namespace engine

namespace game {

enum class MainPageLevelItem : uint8_t { SelectedLevel, NonSelectedLevel };

/// One level on the home page's path.
class MainPageLevelItemUI : public Component {
public:
    Ref<Label> leveText;
    Ref<ParticleSystem> selectedLevelParticle;
    // ChangeMainPageLevelItem hands one of the two to the image, so fill both before calling it.
    BoxStyle selectedSprite, nonSelectedSprite;
    Ref<Image> image;

    void SetLevelText(int level);
    void ChangeMainPageLevelItem(MainPageLevelItem kind);
    void ActivationLevelText(bool value);
    void ActivationSelectedParticle(bool value);
    void ChangeSprite(const BoxStyle& sprite);
};

}  // namespace game

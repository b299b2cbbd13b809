#pragma once

#include <string>

#include "core/Engine.h"

namespace engine {
class Image;
class Label;
}  // namespace engine

namespace game {

/// The bar that fills from one real checkpoint to the next, with the player's stage on its badge.
class CheckPointBarUIController : public Singleton<CheckPointBarUIController> {
public:
    Ref<Image> badge;
    Ref<Label> badgeText;
    Ref<Label> percentText;
    Ref<Image> filledImage;
    std::string badgeSprite = "star";
    std::string armorSprite = "shield";

    void OnEnabled() override;
    void OnFirstFrame() override;
    void OnDisabled() override;

    void Activation(bool value) { Object().SetActive(value); }
    void UpdateBadgeText();
    void SetBadgeText(int value);
    void SetBadgeImage(const std::string& picture);
    void SetPercentTextValue(float value);
    /// Fills the bar to that share, over its end when a real checkpoint was passed since.
    void SetFillBarValue(float value);
    void FillBarTween(float value, Action onComplete);
    float GetFillBarAmount() const;

private:
    void Empty();
    void KillTweens();

    Tween _fillImageTween, _punchTween;
    int _beforeRealStage = 0;
};

}  // namespace game

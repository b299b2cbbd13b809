#pragma once

#include <map>
#include <string>

#include "kit/QueuedPanel.h"

namespace engine {
class Image;
class Label;
}  // namespace engine

namespace game {

/// Shows the next kind of special coin and how near its first appearance is.
class InGameBar : public Component {
public:
    enum class IngameElementsEnum { None, Hidden, Rainbow, Iced, Sticked };

    Ref<Image> inGameItem;
    Ref<Image> filledImage;
    Ref<Label> percentText;
    std::map<IngameElementsEnum, Ref<QueuedPanel>> Explanations;

    void OnCreated() override;
    void OnEnabled() override;
    void OnDisabled() override;

    void InGameItemMapping(IngameElementsEnum kind);
    void SetFillBarValue(int currentStage, int previousItemStage, int currentStageRequired);
    void SetPercentTextValue(float value);
    /// A full bar has the new kind explained.
    void OnFillBarFilled(float fillAmount) const;

    IngameElementsEnum nextIngameElement = IngameElementsEnum::None;
    std::map<int, IngameElementsEnum> IngameElementsDictionary;

private:
    Tween _fillBarTween;
};

}  // namespace game

#pragma once

#include <string>

#include "core/Engine.h"

namespace engine {
class Image;
class Label;
}  // namespace engine

namespace game {

/// One look of a target on the screen: frame, coin face and number.
class TargetItemUIBase : public Component {
public:
    Ref<Image> ItemImage;
    Ref<Image> CoinImage;
    Ref<Label> CoinNumberText;
    /// Where flying coins arrive.
    Ref<GameObject> CoinTargetPoint;

    void SetCoinColor(vec4 color);
    void SetCoinNumberText(const std::string& text);

    virtual void TargetBlinkSequence() {}
    virtual void KillTargetBlinkSequence(bool /*complete*/) {}
    virtual void TargetReachSequence() {}
    virtual void TargetToNormalSequence(float /*delayTime*/) {}
};

/// The current target: it breathes, and grows when it is reached.
class CurrentTargetItemUI : public TargetItemUIBase {
public:
    void OnCreated() override;
    void OnEnabled() override;
    void OnDisabled() override;

    void TargetBlinkSequence() override;
    void KillTargetBlinkSequence(bool complete) override;
    void TargetReachSequence() override;
    void TargetToNormalSequence(float delayTime) override;

private:
    vec3 _localScale{1};
    Tween _blink;
};

}  // namespace game

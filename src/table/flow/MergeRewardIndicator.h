#pragma once

#include <string>

#include "table/flow/AfterMergeIndicatorsController.h"

namespace game {

/// A label of an amount. It plays its animation once and destroys itself.
class MergeRewardIndicator : public Component {
public:
    struct Look;

    /// Null for a type without a label. Those of the world face the camera.
    static GameObject* Create(MergeRewardIndicatorTypes type, float amount, vec3 target, GameObject* parent);
    /// Whole, with a plus sign above zero.
    static std::string TextFor(float amount);

    MergeRewardIndicator(const Look& look, vec3 target) : _look(look), _target(target) {}
    void OnFirstFrame() override;

private:
    Tween Rise();
    Tween FlyToTarget();
    Tween TearAndFly();
    Tween Fade(float seconds);
    void SetAlpha(float alpha);

    const Look& _look;
    vec3 _target;
};

}  // namespace game

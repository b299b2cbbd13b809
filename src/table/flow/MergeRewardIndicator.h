#pragma once

#include <string>

#include "core/Engine.h"

namespace game {

/// A label of an earned amount. It plays its animation once and destroys itself.
class MergeRewardIndicator : public Component {
public:
    static GameObject& CreateInCanvas(float amount, GameObject* parent);
    /// Faces the camera.
    static GameObject& CreateInWorld(float amount, GameObject* parent);
    /// Whole, with a plus sign above zero.
    static std::string TextFor(float amount);

    explicit MergeRewardIndicator(bool isInWorld) : _isInWorld(isInWorld) {}
    void OnFirstFrame() override;

private:
    void SetAlpha(float alpha);

    bool _isInWorld;
};

}  // namespace game

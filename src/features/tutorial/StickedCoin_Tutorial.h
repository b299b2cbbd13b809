#pragma once

#include "features/tutorial/InGameElementsTutorialBase.h"

namespace engine {
class Image;
}

namespace game {

/// Tied coins are refused where they don't fit, and land where they do.
class StickedCoin_Tutorial : public Singleton<StickedCoin_Tutorial, InGameElementsTutorialBase> {
public:
    StickedCoin_Tutorial() : Singleton("StickedCoin_Tutorial") {}

    Ref<GameObject> CoinGroup1;
    std::vector<vec2> CoinGroup1MovePositions;
    /// A red cover over the group.
    Ref<Image> _coinGroupImage;
    Ref<GameObject> _tick;
    Ref<GameObject> _cross;

protected:
    StepSequence StartAnimation() override;

private:
    Tween Blush();
};

}  // namespace game

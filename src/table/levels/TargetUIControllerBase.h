#pragma once

#include <vector>

#include "core/Engine.h"

namespace game {

class TargetItemUIBase;
class TargetItemUIContainerBase;

/// A row of targets on the screen. The normal game and the challenge mode each have one.
class TargetUIControllerBase : public Component {
public:
    /// The places of the row from left to right.
    std::vector<Ref<TargetItemUIContainerBase>> targetItemUIList;
    /// The point of the 3D scene to which newly opened coins fly first.
    Ref<GameObject> CenterOfTheScreen;

    /// The item that a reached target animates; null when none shows.
    virtual TargetItemUIBase* GetCorrectTargetUI() { return nullptr; }
    virtual void TargetReachedSequence() = 0;
    virtual void TargetToNormalSequence(float delayTime) = 0;
    /// Redraws the row after a delay.
    virtual void SetTargetValues(float delayTime) = 0;
};

}  // namespace game

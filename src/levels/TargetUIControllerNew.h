#pragma once

#include "levels/TargetUIControllerBase.h"

namespace game {

class TargetSystem;
enum class TargetItemUITypes : uint8_t;

/// The targets of the normal game: reached ones, the current one, those to come and the last one.
class TargetUIControllerNew : public TargetUIControllerBase {
public:
    Ref<GameObject> UnfilledBackgroundLine;
    Ref<GameObject> TargetUIContainer;

    void OnEnabled() override;

    TargetItemUIBase* GetCorrectTargetUI() override;
    void TargetReachedSequence() override;
    void TargetToNormalSequence(float delayTime) override;
    void SetTargetValues(bool calledFromLoad, float delayTime, int targetNumber) override;
    void SetLevelText(int) override {}

private:
    void Redraw();
    void SetTargetUIItemValues(const TargetSystem& system, int index, TargetItemUITypes type, bool isLastTarget);
    void CalculateUnFilledBackgroundScale(int targetCount);
};

}  // namespace game

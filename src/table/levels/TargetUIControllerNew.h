#pragma once

#include "table/levels/TargetUIControllerBase.h"

namespace game {

struct Target;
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
    void SetTargetValues(float delayTime) override;

private:
    void Redraw();
    void SetTargetUIItemValues(int index, const Target& target, TargetItemUITypes type, bool isLastTarget);
    void CalculateUnFilledBackgroundScale(int targetCount);
};

}  // namespace game

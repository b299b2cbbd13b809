#pragma once

#include "table/levels/TargetUIControllerBase.h"

namespace game {

/// Shows the one target of a challenge level, in the first place of the row.
class TargetUIControllerChallangeMode : public TargetUIControllerBase {
public:
    TargetItemUIBase* GetCorrectTargetUI() override;
    void TargetReachedSequence() override;
    void TargetToNormalSequence(float delayTime) override;
    void SetTargetValues(float delayTime) override;
};

}  // namespace game

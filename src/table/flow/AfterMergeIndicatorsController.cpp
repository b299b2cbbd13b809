#include "table/flow/AfterMergeIndicatorsController.h"

#include "table/flow/MergeRewardIndicator.h"

namespace game {

void AfterMergeIndicatorsController::SpawnAfterMergeIndicator(MergeRewardIndicatorTypes type, float amount,
                                                              vec3 position, vec3 target, GameObject* parent) {
    if (GameObject* label = MergeRewardIndicator::Create(type, amount, target, parent))
        label->Transform().SetPosition(position);
}

}  // namespace game

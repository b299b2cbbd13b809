/*
 * Creates the label for an earned or used amount and places it. Types without a label give null,
 * and then nothing is shown.
 */
#include "table/flow/AfterMergeIndicatorsController.h"

#include "table/flow/MergeRewardIndicator.h"

namespace game {

void AfterMergeIndicatorsController::SpawnAfterMergeIndicator(MergeRewardIndicatorTypes type, float amount,
                                                              vec3 position, GameObject* parent, vec3 target) {
    if (GameObject* label = MergeRewardIndicator::Create(type, amount, target, parent))
        label->Transform().SetPosition(position);
}

}  // namespace game

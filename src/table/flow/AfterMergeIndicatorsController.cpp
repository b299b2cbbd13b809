#include "table/flow/AfterMergeIndicatorsController.h"

#include "table/flow/MergeRewardIndicator.h"

namespace game {

void AfterMergeIndicatorsController::SpawnAfterMergeIndicator(MergeRewardIndicatorTypes type, float amount,
                                                              vec3 position, vec3 /*target*/, GameObject* parent) {
    GameObject& label = type == MergeRewardIndicatorTypes::MoneyIndicatorInWorld
                            ? MergeRewardIndicator::CreateInWorld(amount, parent)
                            : MergeRewardIndicator::CreateInCanvas(amount, parent);
    label.Transform().SetPosition(position);
}

}  // namespace game

/*
 * Fits the base class's target display to a level with a single target. Each method works on the
 * front item of targetItemUIList, so that list must not be empty, and the values come from target
 * 0 of the challenge level's own system.
 */
#include "features/challenge/TargetUIControllerChallangeMode.h"

#include "table/levels/TargetController.h"
#include "table/levels/TargetItemUIBase.h"
#include "table/levels/TargetItemUIContainerBase.h"

namespace game {

TargetItemUIBase* TargetUIControllerChallangeMode::GetCorrectTargetUI() {
    return targetItemUIList.front()->GetcurrentActiveTargetItemUI();
}

void TargetUIControllerChallangeMode::TargetReachedSequence() {
    if (auto* item = GetCorrectTargetUI()) item->TargetReachSequence();
}

void TargetUIControllerChallangeMode::TargetToNormalSequence(float delayTime) {
    if (auto* item = GetCorrectTargetUI()) item->TargetToNormalSequence(delayTime);
}

// The delay is ignored and the values appear at once. Without a current target the item stays as
// it is.
void TargetUIControllerChallangeMode::SetTargetValues(float) {
    const Target* target = TargetController::Instance()->attachedChallengeLevelTargetSystem.GetCurrentTarget(0);
    if (!target) return;
    const auto type = target->isTargetReached ? TargetItemUITypes::CompletedTarget : TargetItemUITypes::CurrentTarget;
    targetItemUIList.front()->Object().SetActive(true);
    targetItemUIList.front()->SetTargetItemValues(*target, type, true);
}

}  // namespace game

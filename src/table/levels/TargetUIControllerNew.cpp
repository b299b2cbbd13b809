/*
 * Draws the normal game's row from the target system and the level's current index. Redraw gives
 * each target a state and passes it to a place, and the background line is adjusted once the
 * number of targets is known. The reach animations then ask GetCorrectTargetUI for the item to
 * move, so they depend on what the latest redraw has shown.
 */
#include "table/levels/TargetUIControllerNew.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/Image.h"
#include "table/levels/TargetController.h"
#include "table/levels/TargetItemUIBase.h"
#include "table/levels/TargetItemUIContainerBase.h"

namespace game {

void TargetUIControllerNew::OnEnabled() {
    if (TargetUIContainer) TargetUIContainer->SetActive(Remote().IsTargetActive);
    if (UnfilledBackgroundLine) UnfilledBackgroundLine->SetActive(Remote().IsTargetActive);
}

// Looks first for a place with the current look. When the last target is the current one, no
// target gets that look, and the rightmost active place stands for it.
TargetItemUIBase* TargetUIControllerNew::GetCorrectTargetUI() {
    for (const auto& place : targetItemUIList)
        if (place->Shows(place->CurrentTargetItemUI)) return place->GetcurrentActiveTargetItemUI();
    for (auto place = targetItemUIList.rbegin(); place != targetItemUIList.rend(); ++place)
        if ((*place)->Object().ActiveSelf()) return (*place)->GetcurrentActiveTargetItemUI();
    for (const auto& place : targetItemUIList)
        if (place->Shows(place->CompleteTargetItemUI)) return place->GetcurrentActiveTargetItemUI();
    return nullptr;
}

void TargetUIControllerNew::TargetReachedSequence() {
    if (auto* item = GetCorrectTargetUI()) item->TargetReachSequence();
}

void TargetUIControllerNew::TargetToNormalSequence(float delayTime) {
    if (auto* item = GetCorrectTargetUI()) item->TargetToNormalSequence(delayTime);
}

// A delayed redraw reads the targets when it runs, so it shows progress made during the wait.
void TargetUIControllerNew::SetTargetValues(float delayTime) {
    if (delayTime <= 0)
        Redraw();
    else
        CallLater(delayTime, [this] { Redraw(); });
}

void TargetUIControllerNew::Redraw() {
    TargetSystem& system = TargetController::Instance()->attachedTargetSystem;
    const Target* last = system.GetLastTarget();
    const Target* current = system.GetCurrentTarget(Level().CurrentTargetIndex);
    if (!last || !current) return;
    bool isLastTarget = current->targetNumberValue == last->targetNumberValue;
    int index = 0;
    for (const Target& target : system.GetTargets()) {
        TargetItemUITypes type = TargetItemUITypes::NextTarget;
        // The order of the tests matters: a reached target stays completed, and the last one keeps
        // its own look even while it is current. With targets 5, 8 and 12 and only 5 reached, the
        // row reads completed, current, last.
        if (target.isTargetReached)
            type = TargetItemUITypes::CompletedTarget;
        else if (target.targetNumberValue == last->targetNumberValue)
            type = TargetItemUITypes::LastTarget;
        else if (target.targetNumberValue == current->targetNumberValue)
            type = TargetItemUITypes::CurrentTarget;
        SetTargetUIItemValues(index++, target, type, isLastTarget);
    }
    CalculateUnFilledBackgroundScale(index);
}

void TargetUIControllerNew::SetTargetUIItemValues(int index, const Target& target, TargetItemUITypes type,
                                                  bool isLastTarget) {
    int count = static_cast<int>(targetItemUIList.size());
    if (count == 0) return;
    // Targets beyond the number of places all go to the last place, each replacing the one before,
    // so it ends up with the table's last target.
    TargetItemUIContainerBase& place = *targetItemUIList[std::min(index, count - 1)];
    place.Object().SetActive(true);
    place.SetTargetItemValues(target, type, isLastTarget);

    // With every place before it completed, the last but one shows what comes now.
    if (count != index + 2 || index == 0 || isLastTarget) return;
    const auto& before = targetItemUIList[index - 1];
    TargetSystem& system = TargetController::Instance()->attachedTargetSystem;
    if (before->Shows(before->CompleteTargetItemUI) && system.GetFirstTarget()->isTargetReached)
        place.SetTargetItemValues(*system.GetCurrentTarget(Level().CurrentTargetIndex),
                                  TargetItemUITypes::CurrentTarget, false);
}

void TargetUIControllerNew::CalculateUnFilledBackgroundScale(int targetCount) {
    if (!UnfilledBackgroundLine) return;
    // Four targets have three gaps between them and still count as a short row.
    int gaps = targetCount > 1 ? targetCount - 1 : targetCount;
    bool isShort = gaps <= 3;
    float length = isShort ? 1 : Clamp(static_cast<float>(gaps) * 0.25f, 0.0f, 1.0f);
    UnfilledBackgroundLine->Transform().SetLocalScale({length, 1, 1});
    // All four channels are zero, so a short row's line is fully transparent.
    if (auto* line = UnfilledBackgroundLine->Get<Image>(); line && isShort) line->SetColor(vec4(0));
}

}  // namespace game

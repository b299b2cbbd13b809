/*
 * Swings the hammer at a slot and runs a waiting action at the impact. One tween sequence holds
 * the approach, the blow and the return. The impact or an earlier disabling takes the action out
 * of its field and runs it, so the later of the two finds nothing left.
 */
#include "features/boosters/HammerController.h"

#include "core/CurrentGame.h"
#include "core/EventTypes.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/render/ParticleSystem.h"
#include "table/board/slots/SlotSystem.h"

namespace game {

void HammerController::OnEnabled() {
    Transform().SetLocalPosition(initialLocalPosition);
    Transform().SetLocalEulerAngles(initialLocalRotation);
}

void HammerController::OnDisabled() {
    hitTween.Kill();
    // When quitting or unloading, the action is left alone, as the objects it would touch may be
    // going too.
    if (IsQuitting() || Object().IsUnloading()) return;
    // The coins that wait for the blow are nobody's any more.
    if (Action struck = std::exchange(_onHammerEnd, nullptr)) struck();
}

void HammerController::HitHammer(const SlotSystem& slot, Action onHammerEnd) {
    constexpr float kImpact = 0.1f;  // share of the swing
    _onHammerEnd = std::move(onHammerEnd);
    hitTween.Kill();
    hitTween = Tween::Sequence();
    hitTween.Append(Tween::MoveTo(Transform(), slot.HammerPlacementPosition->Transform().Position(), 0.5f));
    hitTween.Append(Tween::RotateTo(Transform(), targetLocalRotation, hitSpeed).Ease(hitEaseType));
    // With a hitSpeed of 0.35 this falls at 0.5 + 0.1 * 0.35 = 0.535 seconds, while the turn
    // itself lasts until 0.85.
    hitTween.InsertCall(0.5f + kImpact * hitSpeed, [this] { OnHit(); });
    hitTween.Append(
        Tween::RotateTo(Transform(), initialLocalRotation, returnSpeed).Ease(returnEaseType).Delay(returnDelay));
    hitTween.OnComplete([this] {
        Activation(false);
        Raise(EventTypesBooster::BOOSTER_HAMMER_RETURN_ENDED);
    });
}

void HammerController::OnHit() {
    // The field is emptied before the call, so hiding the hammer from within the action can't run
    // it twice.
    if (Action struck = std::exchange(_onHammerEnd, nullptr)) struck();
    for (const auto& particles : hitParticles) particles->Play();
    Raise(EventTypesBooster::BOOSTER_HAMMER_HIT_ENDED);
    if (Remote().IngameElementDeal) Raise(EventTypes::CHECK_INGAME_ELEMENTCOUNT);
}

}  // namespace game

/*
 * Animates a bomb and its move counter, and flies it to a target group. On landing it raises
 * BOMB_EXPLODE and destroys itself; removing the coins is left to the handler of that event.
 */
#include "table/board/coins/BombController.h"

#include <algorithm>

#include "core/events/GameEvents.h"
#include "engine/render/ParticleSystem.h"
#include "engine/render/WorldSign.h"
#include "table/board/look/Opening.h"
#include "table/board/look/ParabolicFlight.h"
#include "table/board/slots/SlotBase.h"

namespace game {

// Picks a coin just below the middle: 7 coins give 7 / 2 - 1 = 2, while 0 or 1 give 0.
int BombLandingIndex(int groupSize) { return groupSize < 2 ? 0 : std::min(groupSize / 2 - 1, 999); }

void BombController::OnEnabled() { _openSequence = PlayOpening(Transform(), {0.85f, 1.05f, 0.95f, 1}); }

void BombController::OnDisabled() {
    _openSequence.Kill();
    _blink.Complete();
}

void BombController::SetRemainingMoveCount(int value) {
    _remainingMoveCount = value;
    if (remainingMoveText) remainingMoveText->Text = std::to_string(value);
    // The running blink is finished first, so that two never scale the same object together.
    _blink.Complete();
    if (bomb) _blink = PlayOpening(bomb->Transform(), {1.05f, 0.95f, 1}, 0.125f);
}

void BombController::ActivationRemainingMoveText(bool value) {
    if (remainingMoveText) remainingMoveText->Object().SetActive(value);
}

void BombController::SetParent(GameObject* parent) {
    Object().SetParent(parent);
    if (parent)
        Transform().SetRotation(glm::quat(glm::radians(placementEulerAngle)));
    else
        Transform().SetLocalEulerAngles({90, 90, 180});
}

void BombController::ReleaseChaings() {
    for (const auto& chain : chainParts) {
        if (!chain) continue;
        // Detached, so that the chains no longer move with the bomb while they wait for their
        // destruction.
        chain->SetParent(nullptr);
        chain->Destroy(0.5f);
    }
    chainParts.clear();
}

// Needs at least one target coin. The bomb may be destroyed in flight, so self is tested before
// any member is used again.
StepSequence BombController::MoveToTarget(Ref<SlotBase> from, Ref<SlotBase> to, CoinList targetCoins, float time) {
    Ref<BombController> self = this;
    CoinBase& landing = *targetCoins[BombLandingIndex(static_cast<int>(targetCoins.size()))];
    co_await FlyInArc(Object(), landing.Object(), time);
    if (!self) co_return;
    if (disappearingParticle) {
        // Detached first, or the effect would be destroyed together with the bomb below.
        disappearingParticle->Detach();
        disappearingParticle->Play();
    }
    BombExplodeEventParameters explosion;
    explosion.explodedSlot = to;
    explosion.bombOriginSlot = from;
    explosion.DestroyableCoinList = targetCoins;
    Raise(EventTypes::BOMB_EXPLODE, explosion);
    Object().Destroy();
}

}  // namespace game

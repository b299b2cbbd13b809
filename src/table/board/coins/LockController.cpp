/*
 * Plays an opening animation whenever the lock is enabled, stops it on disabling, and sets the
 * lock's parent, angle and material.
 */
#include "table/board/coins/LockController.h"

#include "table/board/coins/CoinHold2.h"
#include "table/board/look/Opening.h"

namespace game {

void LockController::OnEnabled() { _openSequence = PlayOpening(Transform(), {0.85f, 1.05f, 0.95f, 1}); }

void LockController::OnDisabled() { _openSequence.Kill(); }

// Without a parent the lock stays where it hangs and only turns to the fixed angle.
void LockController::SetParent(GameObject* parent) {
    if (parent) Object().SetParent(parent);
    Transform().SetLocalEulerAngles(parent ? placementEulerAngle : vec3(90, 90, 180));
}

void LockController::SetLockMaterial(const CoinMaterial* material) {
    if (material && lockMeshRenderer) lockMeshRenderer->Material = *material;
}

}  // namespace game

/*
 * Moves the camera relative to the position it had when created, and plays confetti effects in
 * turn. Events decide where it rests: a built table or a change of game state sets the position at
 * once, while other callers start moves that run over time. Those moves share one tween, and each
 * completes the last before it begins.
 */
#include "table/board/look/CameraController.h"

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/ParticlePlayer.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "table/board/slots/SlotActivateController.h"

namespace game {

// Taken before this class moves anything, since the resting places are reckoned from it.
void CameraController::OnCreated() { _initialPosition = Transform().Position(); }

void CameraController::OnEnabled() {
    Subscribe(EventTypes::GAME_STATE_CHANGED, this, &CameraController::OnGameStateChanged);
    Subscribe(EventTypes::SLOTS_INITIALIZED, this, &CameraController::OnTableBuilt);
}

void CameraController::OnDisabled() {
    _cameraMovementTween.Kill();
    Unsubscribe(EventTypes::GAME_STATE_CHANGED, this, &CameraController::OnGameStateChanged);
    Unsubscribe(EventTypes::SLOTS_INITIALIZED, this, &CameraController::OnTableBuilt);
}

void CameraController::OnFirstFrame() { StandBeforeTable(); }

// The camera stands 2 units further down the z axis until all slots are active: from z = -10 it
// would go to -12. A missing slot controller counts as not all active.
void CameraController::StandBeforeTable() {
    auto* slots = SlotActivateController::Instance();
    bool seesAllSlots = slots && slots->IsAllSlotActive();
    Transform().SetPosition(_initialPosition + vec3(0, 0, seesAllSlots ? 0 : -2));
}

StepSequence CameraController::MoveCameraSequence(vec3 targetPosition, float duration) {
    _cameraMovementTween.Complete();
    _cameraMovementTween = Tween::MoveTo(Transform(), targetPosition, duration).Ease(Ease::InOutCubic);
    co_await _cameraMovementTween;
}

// The offset is added to the present z, so the running move has to be completed first. Two quick
// calls with 1 thus add up to 2 instead of starting from somewhere halfway.
void CameraController::ChangeCameraPositionZ(float offset) {
    _cameraMovementTween.Complete();
    _cameraMovementTween = Tween::MoveAxisTo(Transform(), 2, Transform().Position().z + offset, 1);
}

void CameraController::ResetCameraPosition() { Transform().SetPosition(_initialPosition); }

void CameraController::JumpSideways(float x) {
    if (Remote().HomePageActive) return;
    vec3 position = Transform().Position();
    StartSteps(MoveCameraSequence({x, position.y, position.z}, 0));
}

void CameraController::PlayConfettiParticles() { StartSteps(PlayInTurn(confettiParticles)); }

// Works on a copy, so that cutting it short leaves the configured list whole. Ranks from 4 on get
// no effect.
void CameraController::PlayRaceParticle(int rank) {
    auto effects = confettiParticlesForRace;
    std::size_t count = rank <= 1 ? effects.size() : rank == 2 ? 2 : rank == 3 ? 1 : 0;
    if (effects.size() > count) effects.resize(count);
    StartSteps(PlayInTurn(std::move(effects)));
}

StepSequence CameraController::PlayInTurn(std::vector<Ref<ParticlePlayer>> effects) {
    for (const auto& effect : effects) {
        effect->PlayParticle();
        // The wait also follows the last effect, which matches GetConfettiTotalPlayTime: three
        // effects at 0.35 s take 1.05 s.
        co_await Seconds(waitForPlayParticle);
    }
}

// In the first frame there was no table yet, so nobody knew how much of it shows.
void CameraController::OnTableBuilt() {
    if (!GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE)) StandBeforeTable();
}

void CameraController::OnGameStateChanged(const GameStateChangedEParams& change) {
    bool isAway = change.GameState == GameStates::MAIN_MENU || change.GameState == GameStates::CHALLENGE_MODE;
    if (isAway && Remote().HomePageActive) ResetCameraPosition();
}

}  // namespace game

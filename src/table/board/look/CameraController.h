#pragma once

#include <vector>

#include "core/Engine.h"

namespace game {

struct GameStateChangedEParams;
class ParticlePlayer;

/// The one that moves the camera, and throws the confetti in front of it. The camera is on or below its object.
class CameraController : public Singleton<CameraController> {
public:
    /// One after the other when a table is completed.
    std::vector<Ref<ParticlePlayer>> confettiParticles;
    std::vector<Ref<ParticlePlayer>> confettiParticlesForRace;
    float waitForPlayParticle = 0.35f;

    void OnCreated() override;
    void OnEnabled() override;
    void OnFirstFrame() override;
    void OnDisabled() override;

    /// Carries the camera there; a move that is under way jumps to its end first.
    StepSequence MoveCameraSequence(vec3 targetPosition, float duration);
    void ChangeCameraPositionZ(float offset);
    void ResetCameraPosition();
    void MoveCameraToChallengeLevelArea() { JumpSideways(70); }
    void MoveCameraToInGameLevelArea() { JumpSideways(0); }
    vec3 GetCameraCurrentPosition() const { return Transform().Position(); }

    void PlayConfettiParticles();
    float GetConfettiTotalPlayTime() const {
        return waitForPlayParticle * static_cast<float>(confettiParticles.size());
    }
    /// The better the rank (1 is first), the more effects, down to one for the third.
    void PlayRaceParticle(int rank);

private:
    void StandBeforeTable();
    void OnTableBuilt();
    void OnGameStateChanged(const GameStateChangedEParams& change);
    void JumpSideways(float x);
    StepSequence PlayInTurn(std::vector<Ref<ParticlePlayer>> effects);

    Tween _cameraMovementTween;
    vec3 _initialPosition{0};
};

}  // namespace game

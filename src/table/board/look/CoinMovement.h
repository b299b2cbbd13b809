#pragma once

#include "core/Engine.h"
#include "core/Enumerations.h"

namespace game {

/// Flies a coin: from slot to slot, into its place, to the middle of the screen and onto the target's picture.
class CoinMovement : public Component {
public:
    void OnDestroyed() override;

    /// Where the camera sees a coin over a piece of the user interface, up in the air; without one, over the screen's middle.
    static vec3 PlaceInAir(const Ref<GameObject>& target);

    /// The arc to another place. The coin should already be a child of it.
    Tween ParabolicMovement(const GameObject& targetPoint, engine::Ease CoinTransitionEaseType, float duration);
    /// The hop of a new coin into the middle of its place.
    Tween ParabolicMovement(engine::Ease CoinTransitionEaseType);
    /// Half a turn that shows the coin's other face; an iced coin doesn't turn visibly.
    void FlipRotate(FlipType flipType, float duration, CoinUsageType coinUsageType);

    struct Flight {
        float duration = 1;
        float delayTime = 0.25f;
        float coinDestroyDelay = 0;
        float coinScaleMultiplier = 1;
        bool spawnVirtualMoney = false;
        bool targetChange = false;
        bool collectAllCoins = false;
        bool rotateAround = false;
    };
    /// Ends with the coin destroyed.
    void MoveToTargetPoint(GameObject& target, Flight flight);
    /// Leaves the coin there; wait for it.
    StepSequence MoveToCenterOfTheScreen(Ref<GameObject> target, Flight flight);
    /// Ends with the coin destroyed and the challenge level completed.
    void MoveToChallengeTargetPoint(GameObject& target, Flight flight);

private:
    void PlayParticle();
    void Shine();
    void BecomePicture(Ref<GameObject> target, float flightDuration);
    StepSequence FlyToCenter(Ref<GameObject> target, Flight flight);
    StepSequence FlyToTarget(Ref<GameObject> target, Flight flight);
    StepSequence FlyToChallengeTarget(Ref<GameObject> target, Flight flight);

    Steps _flight;
    Tween _movement;
    Tween _flip;
    Tween _arc;
    Tween _hop;
};

}  // namespace game

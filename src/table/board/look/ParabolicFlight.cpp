/*
 * Drives an object along an arc to a point 0.75 above its target.
 */
#include "table/board/look/ParabolicFlight.h"

#include "core/GlobalVariables.h"
#include "core/ParabolicTransition.h"

namespace game {

Tween FlyInArc(GameObject& flyer, GameObject& target, float seconds) {
    const auto end = [](const GameObject& object) { return object.Transform().Position() + vec3(0, 0.75f, 0); };
    return Tween::Drive(flyer, seconds,
                        [&flyer, aim = Ref<GameObject>(&target), landing = end(target), end](float t) mutable {
                            // Once the target is gone, the flight goes on to the last landing
                            // point that was read.
                            if (aim) landing = end(*aim);
                            Pose& pose = flyer.Transform();
                            // The arc is reckoned from where the flyer is now, not from where it
                            // set out, so each step builds on the one before.
                            pose.SetPosition(ParabolicTransition::Parabol(pose.Position(), landing,
                                                                          GlobalVariables::CoinTransitionHeight, t));
                        })
        .Ease(Ease::InOutFlash);
}

}  // namespace game

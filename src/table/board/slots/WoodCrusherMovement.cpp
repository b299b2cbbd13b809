/*
 * Moves a crusher to a slot's covers, reports the hit on arrival and destroys the crusher.
 */
#include "table/board/slots/WoodCrusherMovement.h"

#include <algorithm>

#include "core/ParabolicTransition.h"
#include "table/board/slots/SlotWood.h"

namespace game {

namespace {
constexpr float kSpeed = 7.5f;
constexpr float kShortestFlight = 0.3f;
}  // namespace

void WoodCrusherMovement::FlyTo(SlotWood& slotWood) {
    _flight.Kill();
    // A distance of 6 takes 0.8 seconds. One of 1.5 would take 0.2 and is raised to 0.3.
    float seconds =
        std::max(glm::distance(Transform().Position(), slotWood.Transform().Position()) / kSpeed, kShortestFlight);
    _flight = Tween::Drive(*this, seconds,
                           [this, target = Ref<SlotWood>(&slotWood)](float t) {
                               // The slot may vanish during the flight. The crusher then stops
                               // moving, but is still destroyed at the end.
                               if (!target) return;
                               vec3 end = target->Transform().Position() + SlotWood::kCrusherOffset;
                               Transform().SetPosition(ParabolicTransition::Parabol(Transform().Position(), end, 1, t));
                           })
                  .Ease(Ease::InExpo)
                  .OnComplete([this, target = Ref<SlotWood>(&slotWood)] {
                      if (target) target->TakeDamage();
                      Object().Destroy();
                  });
}

}  // namespace game

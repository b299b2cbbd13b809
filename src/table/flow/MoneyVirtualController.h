#pragma once

#include "core/Engine.h"
#include "core/Enumerations.h"
#include "table/flow/ConsumableVirtual.h"

namespace game {

class PulsingButton;

/// Small icons that fly from where a reward came from to the counter that holds it. They are decoration: whoever shows
/// them grants the reward. Its object is the canvas on which they fly, and their parent where none is given. Durations are
/// 1 in almost every case.
class MoneyVirtualController : public Singleton<MoneyVirtualController> {
public:
    Ref<GameObject> moneyTransformPoint;
    Ref<GameObject> heartTransformPoint;
    Ref<GameObject> badgeTransformPoint;
    Ref<GameObject> timerTransformPoint;
    /// For boosters whose buttons don't show.
    Ref<GameObject> boosterTransformPoint;
    /// Half the width of the burst around the start.
    float spreadDistance = 110;
    /// Runs until the first of the coins that fly to the money's counter are there.
    Tween GetMoneyFlight() const { return _moneyFlight; }

    /// From a place in the world.
    void SpawnMoneyVirtualAndSet(const Pose& spawnPoint, int count, float duration);
    /// From a piece of the user interface; to `target`, where it is given.
    void SpawnMoneyVirtualAndSetForCanvas(const Pose& spawnPoint, int count, GameObject* parent, float duration);
    void SpawnMoneyVirtualAndSetForCanvas(const Pose& spawnPoint, int count, GameObject* parent, GameObject* target,
                                          float duration);
    void SpawnHeartVirtualAndSetForCanvas(const Pose& spawnPoint, int count, GameObject* parent, float duration);
    void SpawnHeartVirtualAndSetForCanvas(const Pose& spawnPoint, int count, GameObject* parent, GameObject* target,
                                          float duration);
    /// To the money, which they are worth.
    void SpawnSkipItCouponVirtualAndSetForCanvas(const Pose& spawnPoint, int count, GameObject* parent, float duration);
    void SpawnTimerVirtualAndSetForCanvas(const Pose& spawnPoint, int count, GameObject* parent, float duration);
    /// To where the boosters are.
    void SpawnBoosterVirtualAndSetForCanvas(BoosterTypes type, const Pose& spawnPoint, int count, GameObject* parent,
                                            float duration);
    /// From a point of the screen, in pixels.
    void SpawnShieldAndSetForCanvas(vec3 screenPoint, int count, GameObject* parent, float duration);
    void SpawnBadgeVirtualAndSetForCanvas(vec3 screenPoint, int count, GameObject* parent, float duration);
    /// From a piece of the user interface to the booster's button, which then draws the eye.
    void MoveBoosterVisualToTarget(BoosterTypes boosterType, const Pose& startPoint, PulsingButton& booster);
    void MoveBoosterVisualToTarget(BoosterTypes boosterType, const Pose& startPoint, vec3 target, Action arrived);
    void SpawnHatAndSetForCanvas(vec3 screenPoint, int count, GameObject* target, GameObject* parent, float duration);
    /// Only while there is no shop to send the player to. `isUi`: the point is one of the canvas, not of the world.
    void SpawnNotEnoughMoneyVirtualAndSet(vec3 spawnPoint, int count, float duration, bool isUi);

private:
    struct Flight {
        ConsumableVirtual::Kind kind;
        vec2 from;
        Ref<GameObject> to;
        float delay = 0;
        Ref<PulsingButton> button = nullptr;  ///< draws the eye when they arrive
    };
    void Spawn(const Flight& flight, int count, GameObject* parent, float duration);
    GameObject& Obtain(ConsumableVirtual::Kind kind, GameObject& parent);

    Tween _moneyFlight;
};

}  // namespace game

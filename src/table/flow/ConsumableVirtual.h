#pragma once

#include <optional>
#include <string>

#include "core/Engine.h"
#include "core/PoolingManager.h"

namespace game {

/// One small icon of a reward on its way to the counter that holds it.
class ConsumableVirtual : public Component, public IPoolingItem {
public:
    enum class Kind {
        Money,
        Heart,
        Badge,
        Shield,
        Hat,
        SkipItCoupon,
        Timer,
        NotEnoughMoney,
        Undo,
        FreeMove,
        Shuffle,
        Reverse,
        Hammer
    };

    explicit ConsumableVirtual(Kind kind) : _kind(kind) {}
    /// Builds an icon, complete with its picture.
    static GameObject& Create(Kind kind, GameObject* parent = nullptr);
    static const char* PictureOf(Kind kind);
    /// The pool that keeps icons of that kind; none for those that are made anew each time.
    static std::optional<PoolingItemTypes> PoolOf(Kind kind);

    /// Bursts to one place, then flies to where the target stands now, and tells when it's there. Points are those of the
    /// canvas.
    void MoveTo(vec2 spreadPosition, vec2 target, float delay, float duration, Action arrived = {});
    /// Stays, rises and fades.
    void Rise(float duration);

    void Reset() override {}
    void PushToPool() override { Object().SetActive(false); }
    void PullFromPool() override { Object().SetActive(true); }
    void OnInstantiate() override {}
    void OnDestroyItem() override {}
    void OnDestroyed() override { _moveTween.Kill(); }

private:
    /// The seconds that the way sideways and the way upwards take: a swarm spreads, boosters fly straight.
    vec2 DrawDurations(float duration) const;
    void Finish();

    Kind _kind;
    Tween _moveTween;
};

}  // namespace game

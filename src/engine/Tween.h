#pragma once

#include "engine/GameObject.h"
#include "engine/SmallFunction.h"

namespace engine {

enum class Ease {
    // clang-format off
    Linear, InSine, OutSine, InOutSine, InQuad, OutQuad, InOutQuad, InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart, InExpo, OutExpo, InOutExpo, InBack, OutBack, InOutBack,
    InElastic, OutElastic, InBounce, OutBounce, InOutBounce, InOutFlash
    // clang-format on
};
float Eased(Ease ease, float t);

/// A change that plays over time, or a sequence of such. Copies are handles on the same tween; all calls on a dead one
/// are harmless. It starts in the next frame, uses scaled time unless told otherwise, and ends silently with its
/// target.
class Tween {
public:
    Tween() = default;

    static Tween MoveTo(Pose& pose, vec3 worldPosition, float seconds);
    static Tween LocalMoveTo(Pose& pose, vec3 position, float seconds);
    /// One axis of the local position (0 x, 1 y, 2 z).
    static Tween LocalMoveAxisTo(Pose& pose, int axis, float value, float seconds);
    static Tween MoveAxisTo(Pose& pose, int axis, float worldValue, float seconds);
    static Tween AnchoredMoveTo(UIRect& rect, vec2 position, float seconds);
    static Tween ScaleTo(Pose& pose, vec3 scale, float seconds);
    static Tween ScaleTo(Pose& pose, float scale, float seconds) { return ScaleTo(pose, vec3(scale), seconds); }
    /// Takes the shortest way to the given local angles.
    static Tween RotateTo(Pose& pose, vec3 degrees, float seconds);
    /// Adds to the local angles, whole turns included.
    static Tween RotateBy(Pose& pose, vec3 degrees, float seconds);
    static Tween PunchScale(Pose& pose, vec3 strength, float seconds, int vibrato = 10, float elasticity = 1);
    static Tween ShakeScale(Pose& pose, float strength, float seconds, int vibrato = 10);
    static Tween ShakePosition(Pose& pose, float strength, float seconds, int vibrato = 10);

    /// Calls `apply` with the value on its way from `from` to `to`; the last call passes exactly `to`.
    static Tween Value(float from, float to, float seconds, SmallFunction<void(float)> apply);
    /// The general one: `apply` gets the eased share 0..1, the last call exactly 1. `prepare` runs when the tween
    /// starts.
    static Tween Drive(Living& target, float seconds, SmallFunction<void(float)> apply, Action prepare = {});
    /// A call after some seconds. It belongs to nobody: it survives a scene load, and dies with `KillAll`.
    static Tween DelayedCall(float seconds, Action action);

    /// An empty sequence; add steps in the same frame. A step's own delay is added to its insertion point.
    static Tween Sequence();
    Tween& Append(Tween step);
    /// Starts together with the step that was added last, its delay included.
    Tween& Join(Tween step);
    Tween& Insert(float at, Tween step);
    Tween& AppendInterval(float seconds);
    Tween& AppendCall(Action action);
    Tween& InsertCall(float at, Action action);

    Tween& Ease(engine::Ease ease);
    Tween& Delay(float seconds);
    /// Plays that many times, -1 for ever; `yoyo` runs every second one backwards.
    Tween& Loops(int count, bool yoyo = false);
    Tween& Unscaled();
    /// Ends silently when that object or component is gone.
    Tween& BelongsTo(const Living& owner);
    Tween& OnStart(Action action);
    Tween& OnUpdate(Action action);
    /// Not called when the tween is killed or its target gone.
    Tween& OnComplete(Action action);

    bool IsActive() const;
    /// Stops where it stands.
    void Kill();
    /// Jumps to the end, with its last update and `OnComplete`.
    void Complete();
    static void KillAll();
    /// Kills every tween whose target is that object, its transform or one of its components.
    static void KillOf(const GameObject& object);

    unsigned Slot() const { return _slot; }
    unsigned Generation() const { return _generation; }

private:
    friend class TweenRunner;
    Tween(unsigned slot, unsigned generation) : _slot(slot), _generation(generation) {}

    unsigned _slot = 0;
    unsigned _generation = 0;
};

}  // namespace engine

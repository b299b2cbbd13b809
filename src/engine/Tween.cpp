/*
 * Builds tweens and passes the calls on their handles to the current world's TweenRunner. A
 * factory takes a fresh item with New and stores its length and an `apply` function; the runner's
 * Seek later calls that function with the eased share. The chained setters look the item up by
 * slot and generation on each call, so a dead handle changes nothing. Functions that capture a
 * Pose or UIRect by reference rely on the item's target, its owner: the runner checks that the
 * target still exists before it plays the tween.
 */
#include "engine/Tween.h"

#include <cmath>

#include "engine/WorldState.h"

namespace engine {

namespace {

constexpr float kPi = 3.14159265f;

TweenRunner& Tweens() { return World::Current().State().tweens; }

// Four parabolas that each meet the next at height 1. The second has its low point of 0.75 at t =
// 1.5 / 2.75. Each later branch first shifts t to the middle of its own arc, then squares it.
float OutBounce(float t) {
    if (t < 1 / 2.75f) return 7.5625f * t * t;
    if (t < 2 / 2.75f) return t -= 1.5f / 2.75f, 7.5625f * t * t + 0.75f;
    if (t < 2.5f / 2.75f) return t -= 2.25f / 2.75f, 7.5625f * t * t + 0.9375f;
    return t -= 2.625f / 2.75f, 7.5625f * t * t + 0.984375f;
}

float In(Ease ease, float t) {
    switch (ease) {
        case Ease::InSine: return 1 - std::cos(t * kPi / 2);
        case Ease::InQuad: return t * t;
        case Ease::InCubic: return t * t * t;
        case Ease::InQuart: return t * t * t * t;
        // 2^-10 is about 0.001, so without the test the curve would not begin at exactly 0.
        case Ease::InExpo: return t == 0 ? 0 : std::pow(2.0f, 10 * (t - 1));
        // Dips below 0 first: t = 0.5 gives about -0.09. Whatever receives the share has to cope
        // with values outside 0..1.
        case Ease::InBack: return t * t * (2.70158f * t - 1.70158f);
        case Ease::InElastic:
            return t == 0 || t == 1 ? t : -std::pow(2.0f, 10 * (t - 1)) * std::sin((t - 1.075f) * 2 * kPi / 0.3f);
        case Ease::InBounce: return 1 - OutBounce(1 - t);
        default: return t;
    }
}

// Plays a change of something from where it stands when the tween starts: `apply(start, t)`.
template <class Read, class Apply>
Tween FromHere(GameObject& target, float seconds, Read read, Apply apply) {
    // The first read() only gives `start` its type and a value. Seek sends kCapture when the tween
    // really starts, and the read is repeated then, so a step in a sequence sets out from where
    // the earlier steps left the object. No ease may return exactly kCapture (-1), or the start
    // would be read again midway.
    Tween tween = Tween::Drive(target, seconds, [read, apply, start = read()](float t) mutable {
        if (t == kCapture)
            start = read();
        else
            apply(start, t);
    });
    Tweens().Find(tween)->capturesStart = true;
    return tween;
}

// Writes `end` itself at share 1, free of rounding errors. A share above 1 goes past the end: from
// 10 to 20, a share of 1.1 writes 21.
template <class T, class Read, class Write>
Tween ToValue(GameObject& target, float seconds, T end, Read read, Write write) {
    return FromHere(target, seconds, read,
                    [end, write](T start, float t) { write(t == 1 ? end : start + (end - start) * t); });
}

// Swings that die away; each swing the other way is weaker by the elasticity.
float Punch(float t, int vibrato, float elasticity) {
    // `vibrato` counts half swings. With 10 of them, t = 0.05 gives 0.95, and t = 0.15 gives
    // -0.85, which an elasticity of 0.5 reduces to -0.425.
    float swing = std::sin(t * kPi * static_cast<float>(vibrato)) * (1 - t);
    return swing < 0 ? swing * elasticity : swing;
}

// The look's own little chance: shaking must not change what the game draws next.
vec3 Jitter(float t, int vibrato) {
    // The offset direction holds still within a step and jumps at the next. A vibrato of 10 makes
    // 20 steps, so t = 0.12 is in step 2. As t arrives eased, the steps pass faster at first under
    // the default OutQuad.
    float step = std::floor(t * static_cast<float>(vibrato) * 2);
    auto noise = [step](float salt) {
        float n = std::sin(step * 12.9898f + salt) * 43758.547f;
        // Keeps the fraction of n and spreads it over -1 to 1. The same step and salt give the
        // same value again.
        return (n - std::floor(n)) * 2 - 1;
    };
    return vec3(noise(1), noise(2), noise(3)) * (1 - t);
}

}  // namespace

float Eased(Ease ease, float t) {
    switch (ease) {
        // Must leave before the index arithmetic below, where Linear would become -1.
        case Ease::Linear: return t;
        case Ease::InOutFlash: return t;
        default: break;
    }
    // The enumeration lists each kind as in, out, in-out.
    int index = static_cast<int>(ease) - 1;
    // Finds the matching "in" curve. OutQuad is 5, so index is 4 and 4 / 3 * 3 + 1 = 4, InQuad;
    // the remainder 1 picks the "out" form, and t = 0.5 gives 1 - 0.25 = 0.75.
    Ease in = static_cast<Ease>(index / 3 * 3 + 1);
    switch (index % 3) {
        case 0: return In(in, t);
        case 1: return 1 - In(in, 1 - t);
        // Plays the "in" curve at half size and then its mirror image: InOutQuad at t = 0.75 gives
        // 1 - 0.25 / 2 = 0.875.
        default: return t < 0.5f ? In(in, t * 2) / 2 : 1 - In(in, 2 - t * 2) / 2;
    }
}

Tween Tween::Drive(Living& target, float seconds, SmallFunction<void(float)> apply, Action prepare) {
    Tween tween = Tweens().New();
    auto* item = Tweens().Find(tween);
    item->target = &target;
    // Tells a tween that never had a target from one whose target is gone; only the latter ends
    // early.
    item->hasTarget = true;
    item->seconds = seconds;
    item->apply = std::move(apply);
    item->prepare = std::move(prepare);
    return tween;
}

Tween Tween::MoveTo(Pose& pose, vec3 worldPosition, float seconds) {
    return ToValue(
        pose.Owner(), seconds, worldPosition, [&pose] { return pose.Position(); },
        [&pose](vec3 p) { pose.SetPosition(p); });
}

Tween Tween::LocalMoveTo(Pose& pose, vec3 position, float seconds) {
    return ToValue(
        pose.Owner(), seconds, position, [&pose] { return pose.LocalPosition(); },
        [&pose](vec3 p) { pose.SetLocalPosition(p); });
}

Tween Tween::LocalMoveAxisTo(Pose& pose, int axis, float value, float seconds) {
    return ToValue(
        pose.Owner(), seconds, value, [&pose, axis] { return pose.LocalPosition()[axis]; },
        [&pose, axis](float v) {
            // Reads the whole position afresh on each call, so that tweens on the other axes can
            // run side by side with this one.
            vec3 position = pose.LocalPosition();
            position[axis] = v;
            pose.SetLocalPosition(position);
        });
}

Tween Tween::MoveAxisTo(Pose& pose, int axis, float worldValue, float seconds) {
    return ToValue(
        pose.Owner(), seconds, worldValue, [&pose, axis] { return pose.Position()[axis]; },
        [&pose, axis](float v) {
            vec3 position = pose.Position();
            position[axis] = v;
            pose.SetPosition(position);
        });
}

Tween Tween::AnchoredMoveTo(UIRect& rect, vec2 position, float seconds) {
    return ToValue(
        rect.Owner(), seconds, position, [&rect] { return rect.AnchoredPosition(); },
        [&rect](vec2 p) { rect.SetAnchoredPosition(p); });
}

Tween Tween::ScaleTo(Pose& pose, vec3 scale, float seconds) {
    return ToValue(
        pose.Owner(), seconds, scale, [&pose] { return pose.LocalScale(); },
        [&pose](vec3 s) { pose.SetLocalScale(s); });
}

Tween Tween::RotateTo(Pose& pose, vec3 degrees, float seconds) {
    return FromHere(
        pose.Owner(), seconds, [&pose] { return pose.LocalRotation(); },
        [&pose, end = glm::quat(glm::radians(degrees))](const glm::quat& start, float t) {
            // The slerp goes the short way round: from no rotation, 270 degrees about one axis
            // turns 90 degrees backwards.
            pose.SetLocalRotation(t == 1 ? end : glm::slerp(start, end, t));
        });
}

Tween Tween::RotateBy(Pose& pose, vec3 degrees, float seconds) {
    return FromHere(
        pose.Owner(), seconds, [&pose] { return pose.LocalRotation(); },
        [&pose, degrees](const glm::quat& start, float t) {
            // Scales the angles before building the rotation, since a finished 360 degree rotation
            // cannot be told from none. At t = 0.5 it stands at 180 degrees.
            pose.SetLocalRotation(start * glm::quat(glm::radians(degrees * t)));
        });
}

Tween Tween::PunchScale(Pose& pose, vec3 strength, float seconds, int vibrato, float elasticity) {
    return FromHere(
        pose.Owner(), seconds, [&pose] { return pose.LocalScale(); },
        [=, &pose](vec3 start, float t) {
            // The numbers are captured by value because this runs in later frames, when the
            // parameters are gone. Strength 0.2 on a scale of 1 gives 1.19 at a punch of 0.95.
            pose.SetLocalScale(t == 1 ? start : start + strength * Punch(t, vibrato, elasticity));
        });
}

Tween Tween::ShakeScale(Pose& pose, float strength, float seconds, int vibrato) {
    return FromHere(
        pose.Owner(), seconds, [&pose] { return pose.LocalScale(); },
        [=, &pose](vec3 start, float t) {
            pose.SetLocalScale(t == 1 ? start : start + Jitter(t, vibrato) * strength);
        });
}

Tween Tween::ShakePosition(Pose& pose, float strength, float seconds, int vibrato) {
    return FromHere(
        pose.Owner(), seconds, [&pose] { return pose.LocalPosition(); },
        [=, &pose](vec3 start, float t) {
            pose.SetLocalPosition(t == 1 ? start : start + Jitter(t, vibrato) * strength);
        });
}

// Has no target, so KillOf does not reach it, not even after BelongsTo. Under the default OutQuad,
// 0 to 10 passes 7.5 at half time.
Tween Tween::Value(float from, float to, float seconds, SmallFunction<void(float)> apply) {
    Tween tween = Tweens().New();
    auto* item = Tweens().Find(tween);
    item->seconds = seconds;
    item->from = from;
    item->to = to;
    item->apply = std::move(apply);
    return tween;
}

Tween Tween::DelayedCall(float seconds, Action action) {
    Tween tween = Tweens().New();
    auto* item = Tweens().Find(tween);
    item->seconds = seconds;
    // The wait is the tween's own length. A later OnComplete on this handle replaces the action.
    item->onComplete = std::move(action);
    return tween;
}

Tween Tween::Sequence() {
    Tween tween = Tweens().New();
    // Needs the full name, as plain Ease means the member function here. The ease does not bend
    // the timing of the steps: Seek hands them the plain time, and each step eases itself.
    Tweens().Find(tween)->ease = engine::Ease::Linear;
    return tween;
}

// Adds the step at the current end. After a step with delay 0.2 and length 1, the next Append
// starts at 1.2, while a Join starts at 0.2.
Tween& Tween::Append(Tween step) {
    if (auto* item = Tweens().Find(*this)) Tweens().Insert(*this, item->seconds, step);
    return *this;
}

Tween& Tween::Join(Tween step) {
    if (auto* item = Tweens().Find(*this)) Tweens().Insert(*this, item->lastAt, step);
    return *this;
}

Tween& Tween::Insert(float at, Tween step) {
    Tweens().Insert(*this, at, step);
    return *this;
}

Tween& Tween::AppendInterval(float seconds) {
    // Moves only the end; a Join after this still lines up with the step added last.
    if (auto* item = Tweens().Find(*this)) item->seconds += seconds;
    return *this;
}

Tween& Tween::AppendCall(Action action) { return Append(DelayedCall(0, std::move(action))); }

Tween& Tween::InsertCall(float at, Action action) { return Insert(at, DelayedCall(0, std::move(action))); }

Tween& Tween::Ease(engine::Ease ease) {
    if (auto* item = Tweens().Find(*this)) item->ease = ease;
    return *this;
}

Tween& Tween::Delay(float seconds) {
    if (auto* item = Tweens().Find(*this)) item->delay = seconds;
    return *this;
}

Tween& Tween::Loops(int count, bool yoyo) {
    if (auto* item = Tweens().Find(*this)) {
        // A count of 0 plays once, like 1. With yoyo, an even count ends back at the start.
        item->loops = count;
        item->isYoyo = yoyo;
    }
    return *this;
}

Tween& Tween::Unscaled() {
    // Has no effect on a step, which follows the clock of its sequence.
    if (auto* item = Tweens().Find(*this)) item->isUnscaled = true;
    return *this;
}

Tween& Tween::BelongsTo(const Living& owner) {
    if (auto* item = Tweens().Find(*this)) {
        item->owner = &owner;
        item->hasOwner = true;
    }
    return *this;
}

Tween& Tween::OnStart(Action action) {
    if (auto* item = Tweens().Find(*this)) item->onStart = std::move(action);
    return *this;
}

Tween& Tween::OnUpdate(Action action) {
    if (auto* item = Tweens().Find(*this)) item->onUpdate = std::move(action);
    return *this;
}

Tween& Tween::OnComplete(Action action) {
    if (auto* item = Tweens().Find(*this)) item->onComplete = std::move(action);
    return *this;
}

// Items begin at generation 1, so a default handle, with generation 0, matches none.
bool Tween::IsActive() const { return Tweens().IsActive(_slot, _generation); }

void Tween::Kill() {
    // The runner's Kill goes by slot alone. Without this check an old handle could end a newer
    // tween in the same slot.
    if (IsActive()) Tweens().Kill(_slot);
}

void Tween::Complete() {
    if (IsActive()) Tweens().Complete(_slot);
}

void Tween::KillAll() { Tweens().KillAll(); }

void Tween::KillOf(const GameObject& object) { Tweens().KillOf(object); }

}  // namespace engine

/*
 * Plays tweens that live in reusable slots. RunFrame advances the clock of each tween that is not
 * a step and calls Seek, which turns the time into a round and a share, runs the callbacks and,
 * for a sequence, reaches its steps through SeekSteps. Kill only marks an item and raises its
 * generation; the end of RunFrame empties the slot and frees it. As a callback may kill the very
 * tween that is playing, the generation is compared again after calls into user code.
 */
#include "engine/TweenRunner.h"

#include <algorithm>
#include <cmath>

#include "engine/Log.h"
#include "engine/Random.h"
#include "engine/TweenSettings.h"
#include "engine/WorldState.h"

namespace engine {

Tween TweenRunner::New() {
    if (_free.empty()) {
        _free.push_back(static_cast<unsigned>(_items.size()));
        _items.emplace_back();
    }
    unsigned slot = _free.back();
    _free.pop_back();
    Item& item = _items[slot];
    item.isActive = true;
    // RunFrame passes over a tween in the frame of its creation, which leaves time to chain
    // settings and add steps.
    item.since = World::Current().State().frame;
    _running.push_back(slot);
    return Tween(slot, item.generation);
}

TweenRunner::Item* TweenRunner::Find(unsigned slot, unsigned generation) {
    if (slot >= _items.size()) return nullptr;
    Item& item = _items[slot];
    return item.isActive && item.generation == generation ? &item : nullptr;
}

// Reads the step's delay and length once, so set these, and its loops, beforehand. A step at 1
// with delay 0.5 and 2 seconds gives lastAt 1.5 and an end of at least 3.5.
void TweenRunner::Insert(const Tween& sequence, float at, const Tween& step) {
    Item* whole = Find(sequence);
    Item* part = Find(step);
    if (!whole || !part) return;
    part->isInSequence = true;
    whole->steps.push_back({at, step.Slot()});
    whole->lastAt = at + part->delay;
    whole->seconds = std::max(whole->seconds, at + part->Length());
}

// The callbacks stay until the end of the frame: one of them may be running.
void TweenRunner::Kill(unsigned slot) {
    Item& item = _items[slot];
    if (!item.isActive) return;
    item.isActive = false;
    // Makes all handles on this tween dead at once, well before the slot is freed.
    ++item.generation;
    for (const auto& step : item.steps) Kill(step.slot);
}

void TweenRunner::KillAll() {
    for (std::size_t i = 0; i < _running.size(); ++i) Kill(_running[i]);
}

void TweenRunner::KillOf(const GameObject& object) {
    for (std::size_t i = 0; i < _running.size(); ++i) {
        Item& item = _items[_running[i]];
        const Living* target = item.target.Get();
        if (!target) continue;
        // A step is in _running too, so it can be killed alone; its sequence goes on without it.
        const auto* component = dynamic_cast<const Component*>(target);
        if (target == &object || (component && &component->Object() == &object)) Kill(_running[i]);
    }
}

bool TweenRunner::HasLostTarget(const Item& item) const {
    return (item.hasTarget && !item.target) || (item.hasOwner && !item.owner);
}

void TweenRunner::Complete(unsigned slot) {
    Item& item = _items[slot];
    if (!item.isActive || HasLostTarget(item)) return Kill(slot);
    unsigned generation = item.generation;
    // The extra second puts the time safely past the last round: 2 seconds with 3 loops seeks to
    // 7, beyond 6.
    if (!item.isDone)
        Contained("a tween", [&] { Seek(item, item.seconds * static_cast<float>(std::max(1, item.loops)) + 1); });
    if (item.generation == generation) Kill(slot);
}

// Moves a tween to a time since its start (its delay left out).
void TweenRunner::Seek(Item& item, float time) {
    if (time < -kTimeTolerance && !item.isPrepared) return;
    unsigned generation = item.generation;
    // Happens once, not per round, so every loop starts from the same captured place. The capture
    // comes first, before prepare and onStart can move the target.
    if (!item.isPrepared) {
        item.isPrepared = true;
        if (item.capturesStart) item.apply(kCapture);
        if (item.prepare) item.prepare();
        if (item.onStart) item.onStart();
        if (item.generation != generation) return;
    }
    float whole = item.seconds * static_cast<float>(std::max(1, item.loops));
    bool isLast = item.loops >= 0 && time >= whole - kTimeTolerance;
    int round = item.seconds > 0 ? static_cast<int>(time / item.seconds) : 0;
    // At time 6 of 3 rounds of 2 seconds, the division gives round 3. That is odd and would make a
    // yoyo end backwards, so the last round, 2, is set here.
    if (isLast) round = std::max(0, item.loops - 1);
    float share = isLast             ? 1
                  : item.seconds > 0 ? Clamp(time / item.seconds - static_cast<float>(round), 0.0f, 1.0f)
                                     : 1;
    bool isBackwards = item.isYoyo && round % 2 == 1;
    if (isBackwards) share = 1 - share;

    if (!item.steps.empty()) SeekSteps(item, share * item.seconds);
    if (item.generation != generation) return;
    // Shares 0 and 1 skip the ease, so the ends are exactly `from` and `to`.
    if (item.apply)
        item.apply(share == 1 ? item.to
                              : item.from + (item.to - item.from) * (share == 0 ? 0 : Eased(item.ease, share)));
    if (item.generation == generation && item.onUpdate) item.onUpdate();
    if (item.generation != generation || !isLast || item.isDone) return;
    // Set before the callback, so that a Complete from inside it does not seek again.
    item.isDone = true;
    if (item.onComplete) item.onComplete();
}

void TweenRunner::SeekSteps(Item& item, float time) {
    unsigned generation = item.generation;
    // Time running backwards means that a new round began, or that a yoyo is on its way back.
    bool isNewRound = time < item.elapsed;
    item.elapsed = time;
    for (std::size_t i = 0; i < item.steps.size() && item.generation == generation; ++i) {
        Item& step = _items[item.steps[i].slot];
        if (!step.isActive || HasLostTarget(step)) continue;
        float local = time - item.steps[i].at - step.delay;
        if (isNewRound && !item.isYoyo) step.isDone = false;
        // A finished step is left alone, or it would overwrite what later steps do to the same
        // target. A yoyo still visits it, to play it backwards.
        if (step.isDone && !item.isYoyo) continue;
        if (local < -kTimeTolerance && !item.isYoyo) continue;
        Seek(step, local < 0 ? 0 : local);
    }
}

void TweenRunner::RunFrame() {
    uint64_t frame = World::Current().State().frame;
    // Goes by index because callbacks may add to _running, which would invalidate iterators.
    for (std::size_t i = 0; i < _running.size(); ++i) {
        unsigned slot = _running[i];
        Item& item = _items[slot];
        if (!item.isActive || item.isInSequence || item.since == frame) continue;
        if (HasLostTarget(item)) {
            if (TweenSettings::DebugMode) Log(LogKind::Info, "a tween ended early: its target is gone");
            Kill(slot);
            continue;
        }
        unsigned generation = item.generation;
        item.clock += item.isUnscaled ? Time::UnscaledDelta() : Time::Delta();
        if (item.clock < item.delay - kTimeTolerance) continue;
        // Cleared only when Seek returns; an exception leaves it true, and the tween is then
        // killed below.
        bool hasFailed = true;
        auto move = [&] {
            Seek(item, item.clock - item.delay);
            hasFailed = false;
        };
        if (TweenSettings::SafeMode)
            Contained("a tween", move);
        else
            move();
        if (item.generation == generation && (item.isDone || hasFailed)) Kill(slot);
    }
    std::erase_if(_running, [this](unsigned slot) {
        Item& item = _items[slot];
        if (item.isActive) return false;
        // What the callbacks held may lead back here when it dies.
        unsigned generation = item.generation;
        Item ended = std::exchange(item, Item());
        // A new Item has generation 1. Without restoring the count, an old handle could match the
        // slot's next tween.
        item.generation = generation;
        _free.push_back(slot);
        return true;
    });
}

}  // namespace engine

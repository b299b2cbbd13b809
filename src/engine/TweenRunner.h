#pragma once

#include <deque>
#include <vector>

#include "engine/Tween.h"

namespace engine {

inline constexpr float kCapture = -1;

/// Keeps the running tweens and moves them on.
class TweenRunner {
public:
    struct Item {
        unsigned generation = 1;
        bool isActive = false, isInSequence = false, isPrepared = false, isDone = false, isUnscaled = false,
             isYoyo = false;
        bool hasTarget = false, hasOwner = false;
        bool capturesStart = false;  // `apply` is first called with kCapture, to read where the target stands
        Ease ease = Ease::OutQuad;
        int loops = 1;
        float from = 0, to = 1;
        float seconds = 0, delay = 0;
        float clock = 0;    // since the start, delay included
        float elapsed = 0;  // how far a sequence's steps have been played
        uint64_t since = 0;
        Ref<const Living> target, owner;
        SmallFunction<void(float)> apply;
        Action prepare, onStart, onUpdate, onComplete;
        struct Step {
            float at;
            unsigned slot;
        };
        std::vector<Step> steps;
        float lastAt = 0;  // where the step that was added last begins, its delay included

        float Length() const { return delay + seconds * static_cast<float>(loops < 1 ? 1 : loops); }
    };

    Tween New();
    Item* Find(const Tween& tween) { return Find(tween.Slot(), tween.Generation()); }
    Item* Find(unsigned slot, unsigned generation);
    bool IsActive(unsigned slot, unsigned generation) { return Find(slot, generation) != nullptr; }
    void Insert(const Tween& sequence, float at, const Tween& step);

    void Kill(unsigned slot);
    void Complete(unsigned slot);
    void KillAll();
    void KillOf(const GameObject& object);
    void RunFrame();

private:
    bool HasLostTarget(const Item& item) const;
    void Seek(Item& item, float time);
    void SeekSteps(Item& item, float time);

    std::deque<Item> _items;  // never moves its items: callbacks may start tweens
    std::vector<unsigned> _free;
    std::vector<unsigned> _running;  // in order of their start
};

}  // namespace engine

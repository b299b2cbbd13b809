/*
 * Runs coroutines step by step, each as a Run bound to a component. An await stores what it waits
 * for in the promise, and RunPhase, called for the main part and for the end of a frame, resumes
 * those whose wait is over. Ended runs stay in the list, marked, until the phase is through, so
 * indices hold while sequences start and stop each other. Runs are allocated singly, so a
 * reference to one survives growth of the list.
 */
#include "engine/StepRunner.h"

#include <algorithm>
#include <array>

#include "engine/Log.h"
#include "engine/Tween.h"
#include "engine/WorldState.h"

namespace engine {

namespace {

StepRunner& RunningSteps() { return World::Current().State().steps; }

// Frames of finished coroutines, by size class: starting one costs no allocation in the long run.
constexpr std::size_t kClassSize = 128;
constexpr std::size_t kClasses = 32;

// Never destroyed, so frames that die during shutdown can still be returned. No lock guards the
// lists.
std::vector<void*>& SpareFrames(std::size_t sizeClass) {
    static auto& frames = *new std::array<std::vector<void*>, kClasses>;
    return frames[sizeClass];
}

}  // namespace

void* StepSequence::promise_type::operator new(std::size_t size) {
    // A frame of 300 bytes falls into class 2, whose blocks have 384 bytes, so a spare block fits
    // every size of its class. From 4096 bytes on the heap is used directly.
    std::size_t sizeClass = size / kClassSize;
    if (sizeClass >= kClasses) return ::operator new(size);
    auto& spare = SpareFrames(sizeClass);
    if (spare.empty()) return ::operator new((sizeClass + 1) * kClassSize);
    void* memory = spare.back();
    spare.pop_back();
    return memory;
}

void StepSequence::promise_type::operator delete(void* memory, std::size_t size) {
    // Must reach the same class as operator new did for this size, or a block would be handed out
    // for frames too large for it.
    std::size_t sizeClass = size / kClassSize;
    if (sizeClass >= kClasses)
        ::operator delete(memory);
    else
        SpareFrames(sizeClass).push_back(memory);
}

StepSequence::promise_type::Pause StepSequence::promise_type::await_transform(Steps running) {
    wait = {Wait::Kind::Steps, 0, running.Id()};
    return {};
}

StepSequence::promise_type::Pause StepSequence::promise_type::await_transform(StepSequence inner) {
    // Start runs the inner sequence up to its first wait while this one is still resuming. If the
    // inner one ends at once, or is not started because its owner is hidden, this one goes on in
    // the next frame.
    wait = {Wait::Kind::Steps, 0, RunningSteps().Start(*owner, std::move(inner), id)};
    return {};
}

StepSequence::promise_type::Pause StepSequence::promise_type::await_transform(const Tween& tween) {
    wait = {Wait::Kind::Tween, 0, tween.Slot(), tween.Generation()};
    return {};
}

bool Steps::IsRunning() const { return RunningSteps().IsRunning(_id); }

void Steps::Stop() { RunningSteps().Stop(_id); }

StepRunner::~StepRunner() {
    for (Run* run : _runs) delete run;
    for (Run* run : _spare) delete run;
}

unsigned StepRunner::Start(Component& owner, StepSequence sequence, unsigned parent) {
    if (!owner.Object().ActiveInHierarchy()) {
        Log(LogKind::Warning, "a sequence was started on the hidden object " + owner.Object().Name());
        return 0;
    }
    Run* run = nullptr;
    if (_spare.empty()) {
        run = new Run(std::move(sequence));
    } else {
        // A reused run still has its old values, so the lines below and Resume set them anew.
        run = _spare.back();
        _spare.pop_back();
        run->sequence = std::move(sequence);
    }
    // Ids grow and runs are appended, which keeps the list sorted for the binary search in Find.
    run->id = ++_lastId;
    run->parent = parent;
    run->owner = &owner;
    run->isOver = false;
    auto& promise = run->sequence._frame.promise();
    promise.owner = &owner;
    promise.id = run->id;
    _runs.push_back(run);
    unsigned id = run->id;
    // The first step runs now, before the caller gets the id.
    Resume(*run);
    return id;
}

StepRunner::Run* StepRunner::Find(unsigned id) const {
    auto found = std::lower_bound(_runs.begin(), _runs.end(), id,
                                  [](const Run* run, unsigned wanted) { return run->id < wanted; });
    // Ended runs remain listed until the end of a phase and must not be found.
    return found != _runs.end() && (*found)->id == id && !(*found)->isOver ? *found : nullptr;
}

bool StepRunner::IsRunning(unsigned id) const { return Find(id) != nullptr; }

void StepRunner::Stop(unsigned id) {
    if (Run* run = Find(id)) End(*run);
}

void StepRunner::StopOf(const Component& owner) {
    for (std::size_t i = 0; i < _runs.size(); ++i)
        if (!_runs[i]->isOver && _runs[i]->owner == &owner) End(*_runs[i]);
}

// Ends a run with the inner sequences that it waits for. One that is just running destroys its frame when it comes back.
void StepRunner::End(Run& run) {
    // Set first, so that neither the recursion nor code run by the frame's destruction ends this
    // run twice.
    run.isOver = true;
    for (std::size_t i = 0; i < _runs.size(); ++i)
        if (!_runs[i]->isOver && _runs[i]->parent == run.id) End(*_runs[i]);
    // The frame is moved out of the run before it is destroyed, so the run no longer refers to it
    // while its locals are torn down.
    if (!run.isResuming) StepSequence ended = std::exchange(run.sequence, StepSequence({}));
}

void StepRunner::Resume(Run& run) {
    auto frame = run.sequence._frame;
    run.isResuming = true;
    frame.resume();
    run.isResuming = false;
    // The sequence was stopped during its own step. End had to leave the frame alone then; now it
    // is suspended and can go.
    if (run.isOver) {
        StepSequence ended = std::exchange(run.sequence, StepSequence({}));
        return;
    }
    auto& promise = frame.promise();
    if (!frame.done()) {
        run.remaining = promise.wait.seconds;
        run.since = Stamp();
        return;
    }
    // A failure is rethrown inside Contained, and the run then ends like any other, waking those
    // who wait for it.
    if (promise.failure) Contained("a step sequence", [&] { std::rethrow_exception(promise.failure); });
    // Destroys the frame, so the promise must not be touched after this.
    End(run);
    // Whoever waited for this one goes on at once.
    unsigned id = run.id;
    for (std::size_t i = 0; i < _runs.size(); ++i) {
        Run& waiting = *_runs[i];
        // A run in the middle of its own step cannot be resumed again; IsReady lets it go on
        // later.
        if (waiting.isOver || waiting.isResuming) continue;
        const Wait& wait = waiting.sequence._frame.promise().wait;
        if (wait.kind == Wait::Kind::Steps && wait.id == id) Resume(waiting);
    }
}

// Counts half frames, so that a wait never ends in the phase in which it began.
uint64_t StepRunner::Stamp() const { return World::Current().State().frame * 2 + (_isInEndOfFrame ? 1 : 0); }

bool StepRunner::IsReady(Run& run, bool isEndOfFrame) {
    const Wait& wait = run.sequence._frame.promise().wait;
    // Each phase handles its own kind of wait.
    if ((wait.kind == Wait::Kind::EndOfFrame) != isEndOfFrame) return false;
    // The main part of frame 10 has stamp 20 and its end 21. A wait begun at 20 is over at 21, one
    // begun at 21 not before 23.
    if (isEndOfFrame) return run.since < Stamp();
    // Halving gives the frame: waits begun at 20 or 21 are first looked at in frame 11.
    if (run.since / 2 == Stamp() / 2) return false;
    switch (wait.kind) {
        // Takes time off with each call, so it must be asked once per frame. A wait of 0.1 with
        // steps of 0.04 leaves 0.06, 0.02 and then less than 0, ending in the third frame.
        case Wait::Kind::Seconds: return (run.remaining -= Time::Delta()) <= kTimeTolerance;
        case Wait::Kind::UnscaledSeconds: return (run.remaining -= Time::UnscaledDelta()) <= kTimeTolerance;
        // Stop wakes nobody, so whoever waits for a stopped sequence learns of it here.
        case Wait::Kind::Steps: return !IsRunning(wait.id);
        case Wait::Kind::Tween: return !World::Current().State().tweens.IsActive(wait.id, wait.generation);
        default: return true;
    }
}

void StepRunner::RunPhase(bool isEndOfFrame) {
    _isInEndOfFrame = isEndOfFrame;
    // Fixed beforehand: runs started during this phase have had their first step already.
    std::size_t count = _runs.size();
    for (std::size_t i = 0; i < count; ++i)
        if (!_runs[i]->isOver && IsReady(*_runs[i], isEndOfFrame)) Resume(*_runs[i]);
    _isInEndOfFrame = false;
    // Keeps the order of the remaining runs, on which Find relies.
    std::erase_if(_runs, [this](Run* run) {
        if (run->isOver) _spare.push_back(run);
        return run->isOver;
    });
}

}  // namespace engine

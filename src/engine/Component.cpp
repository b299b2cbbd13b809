/*
 * Moves a component through its life by comparing what is wanted with what is. SetEnabled and the
 * object's activity decide the wanted state, and Refresh calls OnEnabled or OnDisabled only when
 * it differs from the current one. Frame steps, sequences and delayed calls are kept in the
 * world's state, not in the component.
 */
#include "engine/Component.h"

#include "engine/WorldState.h"

namespace engine {

void Component::SetEnabled(bool enabled) {
    if (_isWanted == enabled) return;
    _isWanted = enabled;
    // Comes before Refresh, which enables only what has been created.
    CreateIfActive();
    Refresh();
}

void Component::CreateIfActive() {
    if (_isCreated || !_object->ActiveInHierarchy()) return;
    // Set before the hook runs, so that a SetEnabled inside OnCreated can't create it a second
    // time.
    _isCreated = true;
    RecordInstance();
    Contained(_object->Name() + " being created", [this] { OnCreated(); });
}

void Component::Refresh() {
    bool shouldBeEnabled = _isCreated && _isWanted && _object->ActiveInHierarchy();
    if (shouldBeEnabled != _isEnabled) {
        _isEnabled = shouldBeEnabled;
        WorldState& state = World::Current().State();
        if (_isEnabled) {
            if (!_hadFirstFrame) state.firstFrames.emplace_back(this);
            // Disabling doesn't take the component off the list here, so the flag prevents a
            // second entry when it is enabled again.
            if (_hasFrameStep && !_isInFrameList) {
                _isInFrameList = true;
                state.frameSteps.push_back(this);
            }
            Contained(_object->Name() + " being enabled", [this] { OnEnabled(); });
        } else {
            Contained(_object->Name() + " being disabled", [this] { OnDisabled(); });
        }
    }
    // Hiding the object ends its sequences, while clearing only the component's own flag lets them
    // go on.
    if (!_object->ActiveInHierarchy()) StopAllSteps();
}

Steps Component::StartSteps(StepSequence sequence) {
    return Steps(World::Current().State().steps.Start(*this, std::move(sequence)));
}

void Component::StopAllSteps() { World::Current().State().steps.StopOf(*this); }

void Component::CallLater(float seconds, Action action) {
    WorldState& state = World::Current().State();
    state.calls.push_back({this, seconds, state.frame, std::move(action)});
}

void Component::CancelCalls() {
    // Entries lose their owner but stay in place, so positions in the list remain valid.
    for (auto& call : World::Current().State().calls)
        if (call.owner == this) call.owner = nullptr;
}

}  // namespace engine

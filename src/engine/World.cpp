/*
 * Drives the game frame by frame: World::Frame advances the clocks, runs hooks, sequences, calls
 * and posted work from the lists in WorldState, then destroys what is due and changes the scene
 * last. Requests such as a scene to load or work from another thread are only noted in WorldState
 * and carried out at their place in the frame. WorldAccess reaches the private parts of objects
 * and components for these steps. Sleep and cover are separate reasons for one pause, which halts
 * the sound, tells the components and saves, but doesn't stop Frame by itself.
 */
#include "engine/World.h"

#include <algorithm>
#include <stdexcept>

#include "engine/CoverGame.h"
#include "engine/Saving.h"
#include "engine/WorldState.h"
#include "engine/audio/AudioSource.h"

namespace engine {

/// The doors through which a frame reaches into objects and components.
struct WorldAccess {
    static void FirstFrame(Component& component) {
        if (!component._isEnabled || component._hadFirstFrame) return;
        // Set before the hook runs, so the hook counts as done however it ends. From here on
        // IsRunning lets OnFrame through while the component is enabled.
        component._hadFirstFrame = true;
        Contained(component.Object().Name() + " in its first frame", [&] { component.OnFirstFrame(); });
    }
    static bool IsRunning(const Component& component) { return component._isEnabled && component._hadFirstFrame; }
    static bool Survives(const GameObject& object) { return object._survivesScenes; }
    static void MarkUnloading(GameObject& object) { object.MarkUnloading(); }
    static void Build(const std::function<void()>& build) {
        GameObject::BuildScope scope;
        build();
    }
    /// Disables everything first, then lets each component say goodbye, then frees it all.
    static void Destroy(WorldState& state, const std::vector<Ref<GameObject>>& roots) {
        // Null entries are skipped here and below: an object whose delay runs out may have gone
        // earlier together with its parent.
        for (const auto& root : roots)
            if (root) root->SetActive(false);
        // An object collected twice would be deleted twice. For the roots A, A and A's grandchild
        // C, the second A and C are left out, and Collect reaches C through A.
        std::vector<GameObject*> ending;
        for (const auto& root : roots)
            if (root && !EndsWithAnother(*root, roots) &&
                std::find(ending.begin(), ending.end(), root.Get()) == ending.end())
                Collect(*root, ending);
        // Nothing is freed until these hooks are through, so OnDestroyed can still reach the other
        // objects that end with it.
        for (GameObject* object : ending)
            for (const auto& component : object->_components) {
                component->_isInFrameList = false;
                if (component->_isCreated)
                    Contained(object->_name + " being destroyed", [&] { component->OnDestroyed(); });
            }
        // Must come before the deletes: it reads a flag inside the components, and RunFrameSteps
        // would otherwise meet freed ones.
        std::erase_if(state.frameSteps, [](const Component* component) { return !component->_isInFrameList; });
        // Collect puts parents before their children. A parent clears its children's _parent, so
        // only the top of an ending branch takes itself out of a list, that of a parent that lives
        // on.
        for (GameObject* object : ending) {
            if (object->_parent) std::erase(object->_parent->_children, object);
            for (GameObject* child : object->_children) child->_parent = nullptr;
        }
        std::erase_if(state.roots,
                      [&](GameObject* root) { return std::find(ending.begin(), ending.end(), root) != ending.end(); });
        for (GameObject* object : ending) delete object;
    }

private:
    /// An object below another one that ends in the same frame.
    static bool EndsWithAnother(const GameObject& object, const std::vector<Ref<GameObject>>& roots) {
        for (const GameObject* parent = object._parent; parent; parent = parent->_parent)
            if (std::find(roots.begin(), roots.end(), parent) != roots.end()) return true;
        return false;
    }
    static void Collect(GameObject& object, std::vector<GameObject*>& found) {
        found.push_back(&object);
        for (GameObject* child : object._children) Collect(*child, found);
    }
};

namespace {

World* currentWorld = nullptr;

// Gives Refs and not pointers, because a hook that Tell calls may end components further down the
// list.
std::vector<Ref<Component>> AllComponents(const WorldState& state) {
    std::vector<Ref<Component>> all;
    for (GameObject* root : state.roots)
        for (Component* component : root->GetAllInChildren<Component>()) all.emplace_back(component);
    return all;
}

// Tells every created component, the hidden ones too.
template <class Hook>
void Tell(const WorldState& state, std::string_view what, Hook hook) {
    for (const auto& component : AllComponents(state))
        if (component && component->IsCreated()) Contained(what, [&] { hook(*component); });
}

// Takes the list away first: components queued by these hooks land in a fresh list and have their
// first frame in the next Frame.
void RunFirstFrames(WorldState& state) {
    std::vector<Ref<Component>> starting = std::exchange(state.firstFrames, {});
    for (const auto& component : starting)
        if (component) WorldAccess::FirstFrame(*component);
}

// Goes by index up to the count at the start, because a hook may add components and so move the
// vector's storage. The added ones wait for the next frame.
void RunFrameSteps(WorldState& state) {
    for (std::size_t i = 0, count = state.frameSteps.size(); i < count; ++i) {
        Component& component = *state.frameSteps[i];
        if (WorldAccess::IsRunning(component)) Contained(component.Object().Name(), [&] { component.OnFrame(); });
    }
}

// Counts down in scaled time from the frame after the call was made. With frames of 0.02 s, a call
// made in frame 10 with 0.05 s left goes to 0.03, 0.01 and -0.01 and runs in frame 13; one without
// delay runs in frame 11. A call whose owner is gone is dropped unheard.
void RunCalls(WorldState& state) {
    for (std::size_t i = 0; i < state.calls.size(); ++i) {
        auto& call = state.calls[i];
        if (!call.owner || call.since == state.frame) continue;
        call.remaining -= state.delta;
        if (call.remaining > kTimeTolerance) continue;
        // Action and owner are moved out first, since the action may add calls and leave the
        // reference to this entry dangling. The emptied owner also marks the entry for the erase
        // after the loop.
        Action action = std::move(call.action);
        Ref<Component> owner = std::exchange(call.owner, nullptr);
        Contained(owner->Object().Name() + " calling later", [&] { action(); });
    }
    std::erase_if(state.calls, [](const auto& call) { return !call.owner; });
}

void RunPosted(WorldState& state) {
    std::vector<std::function<void()>> posted;
    {
        // The lock covers only the swap. Work that posts again would otherwise wait forever for
        // the mutex its own thread holds; what it posts runs in the next frame.
        std::lock_guard lock(state.postMutex);
        posted.swap(state.posted);
    }
    for (auto& work : posted) Contained("posted work", work);
}

// An object without delay goes in the frame in which it was doomed, while a delayed call waits for
// the next one at least. The due objects are gathered before the first is destroyed, so a hook
// that dooms others doesn't disturb the erase.
void DestroyDoomed(WorldState& state) {
    std::vector<Ref<GameObject>> due;
    std::erase_if(state.doomed, [&](WorldState::Doom& doom) {
        if (doom.remaining > 0 && doom.since != state.frame) doom.remaining -= state.delta;
        if (doom.remaining > kTimeTolerance) return false;
        due.push_back(doom.object);
        return true;
    });
    if (!due.empty()) WorldAccess::Destroy(state, due);
}

void ChangeScene(WorldState& state) {
    // Cleared before the build, so a build that asks for yet another scene keeps its request until
    // the end of the next frame.
    int next = std::exchange(state.nextScene, -1);
    auto scene = state.scenes.find(next);
    if (scene == state.scenes.end()) throw std::out_of_range("there is no scene " + std::to_string(next));
    std::vector<Ref<GameObject>> ending;
    for (GameObject* root : state.roots)
        if (!WorldAccess::Survives(*root)) ending.emplace_back(root);
    for (const auto& root : ending) WorldAccess::MarkUnloading(*root);
    WorldAccess::Destroy(state, ending);
    // Set between the two steps: OnDestroyed hooks still read the old scene from ActiveIndex, the
    // build reads the new one.
    state.activeScene = next;
    WorldAccess::Build(scene->second.build);
}

// The game goes on when no reason to stand still is left.
void ChangePause(WorldState& state, bool& reason, bool holds) {
    // The reason is one of these two flags, so the old state has to be read before it changes. If
    // the game falls asleep, is covered and then wakes, only the first step changes anything, and
    // it goes on when the cover is gone too.
    const bool wasPaused = state.isAsleep || state.isCovered;
    reason = holds;
    const bool isPaused = state.isAsleep || state.isCovered;
    if (isPaused == wasPaused) return;
    Audio::SetPaused(isPaused);
    // Comes before the save, so that whatever OnPause stores can be part of it.
    Tell(state, "a pause", [isPaused](Component& component) { component.OnPause(isPaused); });
    // The system may end a paused game without a word.
    if (isPaused) Saving::Now();
}

}  // namespace

World::World() : _state(std::make_unique<WorldState>()) { currentWorld = this; }

World::~World() {
    std::vector<Ref<GameObject>> all(_state->roots.begin(), _state->roots.end());
    // Set before the destruction, so hooks that ask IsQuitting get true. For the same reason
    // currentWorld is cleared last: hooks may still call World::Current.
    _state->isQuitting = true;
    WorldAccess::Destroy(*_state, all);
    _state.reset();
    currentWorld = nullptr;
}

World& World::Current() {
    if (!currentWorld) throw std::logic_error("there is no world");
    return *currentWorld;
}

void World::Frame(float seconds) {
    WorldState& state = *_state;
    // Counted up first, because delayed calls and dooms compare their own frame number with it to
    // tell whether they are new.
    ++state.frame;
    state.unscaledDelta = seconds;
    state.delta = seconds * state.timeScale;
    state.sinceStart += state.delta;
    state.realSinceStart += seconds;
    if (state.hasManualClock) state.manualNow.seconds += seconds;

    RunFirstFrames(state);
    RunFrameSteps(state);
    state.steps.RunFrame();
    RunCalls(state);
    state.tweens.RunFrame();
    state.steps.RunEndOfFrame();
    RunPosted(state);
    DestroyDoomed(state);
    // The next scene reads what this one has saved.
    Saving::EndFrame();
    if (state.nextScene >= 0) ChangeScene(state);
}

void World::Pause(bool isPaused) { ChangePause(*_state, _state->isAsleep, isPaused); }

void CoverGame(bool isCovered) {
    WorldState& state = World::Current().State();
    ChangePause(state, state.isCovered, isCovered);
}

void World::Focus(bool hasFocus) {
    Tell(*_state, "a change of focus", [hasFocus](Component& component) { component.OnFocus(hasFocus); });
}

void World::Quit() {
    _state->isQuitting = true;
    Tell(*_state, "quitting", [](Component& component) { component.OnQuit(); });
    Saving::Now();
}

void World::Post(std::function<void()> work) {
    std::lock_guard lock(_state->postMutex);
    _state->posted.push_back(std::move(work));
}

void World::UseManualClock(DateTime localNow, double utcOffsetHours) {
    _state->hasManualClock = true;
    _state->manualNow = localNow;
    _state->utcOffsetHours = utcOffsetHours;
}

// The seconds may be negative. Setting the clock back by 3600 moves manualNow back an hour, but
// realSinceStart never runs backwards.
void World::AdvanceClock(double seconds) {
    _state->manualNow.seconds += seconds;
    // Time passes for a game that stands still. In a running one it's only the player who sets the clock.
    if (IsPaused()) _state->realSinceStart += std::max(seconds, 0.0);
}

bool World::IsPaused() const { return _state->isAsleep || _state->isCovered; }

const std::vector<GameObject*>& World::Roots() const { return _state->roots; }

// Answers false when there is no world, where World::Current would throw.
bool IsQuitting() { return currentWorld && currentWorld->State().isQuitting; }

void Scenes::Add(int index, std::string name, std::function<void()> build) {
    World::Current().State().scenes[index] = {std::move(name), std::move(build)};
}

// Checks the index at once, so a wrong one fails at the caller and not at the end of the frame. Of
// several loads in one frame the last one counts.
void Scenes::Load(int index) {
    WorldState& state = World::Current().State();
    if (!state.scenes.contains(index)) throw std::out_of_range("there is no scene " + std::to_string(index));
    state.nextScene = index;
}

void Scenes::Load(const std::string& name) {
    // The map is ordered by index, so of two scenes with the same name the lower index is loaded.
    for (const auto& [index, scene] : World::Current().State().scenes)
        if (scene.name == name) return Load(index);
    throw std::out_of_range("there is no scene " + name);
}

int Scenes::ActiveIndex() { return World::Current().State().activeScene; }

}  // namespace engine

/*
 * Builds the tree of game objects, switches parts of it on and off, and queues what is to be
 * destroyed. Objects made inside a build collect in the shared `State().built` and wait there for
 * the end of the outermost `BuildScope`; outside a build they are active at once if their parent
 * is. Later changes go through `RefreshActive`, which first settles the flags of the subtree and
 * then runs the components' hooks, so that hooks start from flags that agree.
 */
#include "engine/GameObject.h"

#include <algorithm>
#include <exception>
#include <stdexcept>

#include "engine/Component.h"
#include "engine/WorldState.h"

namespace engine {

GameObject::BuildScope::BuildScope() : exceptions(std::uncaught_exceptions()) { ++State().buildDepth; }

// Only the end of the outermost build brings its objects to life, so that all of them are wired by then.
GameObject::BuildScope::~BuildScope() noexcept(false) {
    WorldState& state = State();
    if (--state.buildDepth > 0) return;
    // The list is emptied before any hook runs, so a build started by a hook collects only its own
    // objects.
    std::vector<GameObject*> built = std::exchange(state.built, {});
    // More exceptions in flight than at the start mean that the build itself threw, so its objects
    // are queued for destruction instead of activated. A build run during another exception's
    // unwinding starts and ends with 1 and counts as a success.
    if (std::uncaught_exceptions() > exceptions) {
        for (GameObject* object : built) object->Destroy();
        return;
    }
    std::vector<GameObject*> changed;
    // `Make` lists an object before the children made below it, so one pass is enough: the
    // parent's flag is set by the time its child is tested. Children of a hidden object fail the
    // test and stay inactive.
    for (GameObject* object : built)
        if (object->_isActive && !object->_isActiveInHierarchy &&
            (!object->_parent || object->_parent->_isActiveInHierarchy)) {
            object->_isActiveInHierarchy = true;
            changed.push_back(object);
        }
    RunActivation(changed);
}

GameObject::GameObject(std::string name, bool isUI) : _name(std::move(name)), _isUI(isUI) {
    if (isUI)
        _pose = std::make_unique<UIRect>(*this);
    else
        _pose = std::make_unique<Pose>(*this);
}

GameObject::~GameObject() = default;

GameObject& GameObject::Make(std::string name, GameObject* parent, bool isUI) {
    WorldState& state = State();
    auto* object = new GameObject(std::move(name), isUI);
    object->_parent = parent;
    (parent ? parent->_children : state.roots).push_back(object);
    if (parent) object->Layer = parent->Layer;
    if (state.buildDepth > 0)
        state.built.push_back(object);
    else
        object->_isActiveInHierarchy = !parent || parent->_isActiveInHierarchy;
    return *object;
}

UIRect& GameObject::Rect() {
    if (!_isUI) throw std::logic_error(_name + " is not a piece of the user interface");
    return static_cast<UIRect&>(*_pose);
}

void GameObject::Attach(std::unique_ptr<Component> component) {
    Component& added = *component;
    added._object = this;
    _components.push_back(std::move(component));
    // On an object that is already active the component starts at once, even during a build.
    if (State().buildDepth > 0 && !_isActiveInHierarchy) return;
    added.CreateIfActive();
    added.Refresh();
}

void GameObject::SetParent(GameObject* parent, bool keepWorldPosition) {
    if (parent == _parent) return;
    // The world place must be read while the old parent still counts; afterwards it would be
    // worked out from the new one. Scale is not carried over.
    vec3 position = _pose->Position();
    glm::quat rotation = _pose->Rotation();
    std::erase(_parent ? _parent->_children : State().roots, this);
    _parent = parent;
    (parent ? parent->_children : State().roots).push_back(this);
    _pose->Touch();
    if (keepWorldPosition) {
        _pose->SetPosition(position);
        _pose->SetRotation(rotation);
    }
    RefreshActive();
}

void GameObject::SetSiblingIndex(std::size_t index) {
    auto& siblings = _parent ? _parent->_children : State().roots;
    std::erase(siblings, this);
    // The index counts without the object itself: moving A of A, B, C to 2 leaves B, C and puts A
    // last, as any larger index would.
    siblings.insert(siblings.begin() + static_cast<std::ptrdiff_t>(std::min(index, siblings.size())), this);
}

void GameObject::SetActive(bool active) {
    if (_isActive == active) return;
    _isActive = active;
    RefreshActive();
}

void GameObject::RefreshActive() {
    // Objects that are still being built come to life at the end of the build.
    WorldState& state = State();
    if (state.buildDepth > 0 && std::find(state.built.begin(), state.built.end(), this) != state.built.end()) return;
    std::vector<GameObject*> changed;
    UpdateActiveFlags(changed);
    RunActivation(changed);
}

void GameObject::UpdateActiveFlags(std::vector<GameObject*>& changed) {
    bool isActive = _isActive && (!_parent || _parent->_isActiveInHierarchy);
    // An unchanged object changes nothing for those below it, so the walk stops here.
    if (isActive == _isActiveInHierarchy) return;
    _isActiveInHierarchy = isActive;
    changed.push_back(this);
    for (GameObject* child : _children) child->UpdateActiveFlags(changed);
}

// Hooks may show and hide again: each component looks at how things stand when its turn comes.
void GameObject::RunActivation(const std::vector<GameObject*>& changed) {
    // References are gathered before the first hook, because hooks may destroy objects or add
    // components while the lists are walked. The two passes give every component its creation step
    // before the first one is refreshed.
    std::vector<Ref<Component>> components;
    for (GameObject* object : changed)
        for (const auto& component : object->_components) components.emplace_back(component.get());
    for (const auto& component : components)
        if (component) component->CreateIfActive();
    for (const auto& component : components)
        if (component) component->Refresh();
}

GameObject* GameObject::Find(const std::string& name) {
    for (GameObject* child : _children) {
        if (child->_name == name) return child;
        if (GameObject* found = child->Find(name)) return found;
    }
    return nullptr;
}

void GameObject::Destroy(float delay) { State().doomed.push_back({this, delay, State().frame}); }

void GameObject::KeepAcrossScenes() {
    if (_parent) throw std::logic_error(_name + " is no root object and can't survive its scene");
    _survivesScenes = true;
}

void GameObject::Recycle() {
    ForgetReferences();
    for (const auto& component : _components) component->ForgetReferences();
    // What is about to be destroyed has to be found for that.
    const auto& doomed = State().doomed;
    for (GameObject* child : _children)
        if (std::ranges::find(doomed, child, [](const auto& doom) { return doom.object.Get(); }) == doomed.end())
            child->Recycle();
}

void GameObject::MarkUnloading() {
    _isUnloading = true;
    for (GameObject* child : _children) child->MarkUnloading();
}

}  // namespace engine

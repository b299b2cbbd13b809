#pragma once

#include <concepts>
#include <memory>
#include <string>
#include <vector>

#include "engine/Pose.h"
#include "engine/Ref.h"

namespace engine {

class Component;
struct WorldAccess;

/// A named node of a scene's tree that components are attached to.
class GameObject final : public Living {
public:
    /// Builds an object below `parent` (or at the root of the active scene). `build(GameObject&)` adds children and
    /// components and wires them; only when the outermost build has ended are all components created, then enabled.
    template <std::invocable<GameObject&> Build>
    static GameObject& Create(std::string name, GameObject* parent, Build&& build) {
        BuildScope scope;
        GameObject& object = Make(std::move(name), parent, false);
        build(object);
        return object;
    }
    static GameObject& Create(std::string name, GameObject* parent = nullptr) {
        return Make(std::move(name), parent, false);
    }

    /// The same for a piece of the user interface, which stands in a `UIRect`.
    template <std::invocable<GameObject&> Build>
    static GameObject& CreateUI(std::string name, GameObject* parent, Build&& build) {
        BuildScope scope;
        GameObject& object = Make(std::move(name), parent, true);
        build(object);
        return object;
    }
    static GameObject& CreateUI(std::string name, GameObject* parent = nullptr) {
        return Make(std::move(name), parent, true);
    }

    ~GameObject() override;

    const std::string& Name() const { return _name; }
    Pose& Transform() { return *_pose; }
    const Pose& Transform() const { return *_pose; }
    /// The rectangle of a piece of the user interface; throws for other objects.
    UIRect& Rect();

    GameObject* Parent() const { return _parent; }
    const std::vector<GameObject*>& Children() const { return _children; }
    void SetParent(GameObject* parent, bool keepWorldPosition = true);
    /// Moves the object behind (0) or in front of its siblings.
    void SetSiblingIndex(std::size_t index);

    /// Shows or hides the object. The components' hooks run inside the call; setting the same flag again runs nothing.
    void SetActive(bool active);
    bool ActiveSelf() const { return _isActive; }
    bool ActiveInHierarchy() const { return _isActiveInHierarchy; }

    template <class T, class... Args>
    T& Add(Args&&... args);
    /// The component of that class (or interface) on this object, or null.
    template <class T>
    T* Get() const;
    /// On this object or below it, depth first, hidden objects included.
    template <class T>
    T* GetInChildren() const;
    template <class T>
    std::vector<T*> GetAllInChildren() const;
    /// On this object or above it.
    template <class T>
    T* GetInParent() const;
    /// The object of that name below this one, hidden ones included, or null.
    GameObject* Find(const std::string& name);
    const std::vector<std::unique_ptr<Component>>& Components() const { return _components; }

    /// Takes effect at the end of the frame in which the delay has passed.
    void Destroy(float delay = 0);
    /// The object (a root) survives scene loads.
    void KeepAcrossScenes();
    /// Empties all references to this object, what hangs below it and its components: it begins a new use.
    void Recycle();
    bool IsUnloading() const { return _isUnloading; }

    /// Collision layer, one bit of a ray's mask.
    int Layer = 0;

private:
    friend struct WorldAccess;
    friend class Component;

    struct BuildScope {
        BuildScope();
        ~BuildScope() noexcept(false);
        int exceptions;
    };

    GameObject(std::string name, bool isUI);
    static GameObject& Make(std::string name, GameObject* parent, bool isUI);
    void Attach(std::unique_ptr<Component> component);
    void RefreshActive();
    void UpdateActiveFlags(std::vector<GameObject*>& changed);
    static void RunActivation(const std::vector<GameObject*>& changed);
    void MarkUnloading();

    std::string _name;
    std::unique_ptr<Pose> _pose;
    GameObject* _parent = nullptr;
    std::vector<GameObject*> _children;
    std::vector<std::unique_ptr<Component>> _components;
    bool _isUI;
    bool _isActive = true;
    bool _isActiveInHierarchy = false;
    bool _isUnloading = false;
    bool _survivesScenes = false;
};

template <class T, class... Args>
T& GameObject::Add(Args&&... args) {
    auto component = std::make_unique<T>(std::forward<Args>(args)...);
    T& added = *component;
    // Only classes that have a step for each frame are visited each frame.
    if constexpr (requires { requires std::same_as<decltype(&T::OnFrame), void (Component::*)()>; })
        added._hasFrameStep = false;
    Attach(std::move(component));
    return added;
}

template <class T>
T* GameObject::Get() const {
    for (const auto& component : _components)
        if (T* found = dynamic_cast<T*>(component.get())) return found;
    return nullptr;
}

template <class T>
T* GameObject::GetInChildren() const {
    if (T* found = Get<T>()) return found;
    for (GameObject* child : _children)
        if (T* found = child->GetInChildren<T>()) return found;
    return nullptr;
}

template <class T>
std::vector<T*> GameObject::GetAllInChildren() const {
    std::vector<T*> all;
    for (const auto& component : _components)
        if (T* found = dynamic_cast<T*>(component.get())) all.push_back(found);
    for (GameObject* child : _children)
        for (T* found : child->GetAllInChildren<T>()) all.push_back(found);
    return all;
}

template <class T>
T* GameObject::GetInParent() const {
    for (const GameObject* object = this; object; object = object->_parent)
        if (T* found = object->Get<T>()) return found;
    return nullptr;
}

}  // namespace engine

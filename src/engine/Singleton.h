#pragma once

#include "engine/Component.h"

namespace engine {

/// A component that there is one of: `class LevelManager : public Singleton<LevelManager>`. The second argument is the
/// base to derive from, where that is more than a plain component.
template <class T, class Base = Component>
class Singleton : public Base {
public:
    using Base::Base;

    /// The one that was created last, else one found among all live components, hidden ones included; null when there is
    /// none or its scene is being unloaded. Never store the result.
    static T* Instance() {
        T* instance = _instance.Get();
        if (!instance) {
            instance = static_cast<T*>(Component::FindLive([](Component& c) { return dynamic_cast<T*>(&c) != nullptr; }));
            _instance = instance;
        }
        return instance && !instance->Object().IsUnloading() ? instance : nullptr;
    }

private:
    void RecordInstance() final { _instance = static_cast<T*>(this); }

    inline static Ref<T> _instance;
};

}  // namespace engine

#pragma once

#include "engine/Component.h"

namespace engine {

/// A component that there is one of: `class LevelManager : public Singleton<LevelManager>`. The second argument is the
/// base to derive from, where that is more than a plain component.
template <class T, class Base = Component>
class Singleton : public Base {
public:
    using Base::Base;

    /// The one that was created last, else any live one, hidden ones included; null when there is none or its scene is
    /// being unloaded. Never store the result.
    static T* Instance() {
        T* instance = _instance.Get();
        if (!instance) {
            if (_live.empty()) return nullptr;
            instance = static_cast<T*>(_live.front());
            _instance = instance;
        }
        return instance->Object().IsUnloading() ? nullptr : instance;
    }

private:
    // Lists the object from its construction on, so that one that was never active is found too.
    struct Registration {
        Singleton* self;
        explicit Registration(Singleton* s) : self(s) { _live.push_back(s); }
        ~Registration() { std::erase(_live, self); }
        Registration(const Registration&) = delete;
    };

    void RecordInstance() final { _instance = static_cast<T*>(this); }

    inline static std::vector<Singleton*> _live;
    inline static Ref<T> _instance;
    Registration _registration{this};
};

}  // namespace engine

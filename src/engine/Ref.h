#pragma once

#include <cstdint>
#include <stdexcept>
#include <type_traits>

namespace engine {

/// Thrown when an empty reference is used.
struct MissingObject : std::runtime_error {
    MissingObject() : std::runtime_error("the object is gone") {}
};

/// Anything that a Ref can point at. References to it read as none from the moment in which it dies or is recycled.
class Living {
public:
    Living();
    virtual ~Living();
    Living(const Living&) = delete;
    Living& operator=(const Living&) = delete;

    /// Empties every reference taken so far, while the object itself stays: a pool does this when it takes one back.
    void ForgetReferences();

    static bool IsAlive(uint32_t slot, uint32_t generation) { return _generations[slot] == generation; }
    uint32_t LifeSlot() const { return _slot; }
    uint32_t LifeGeneration() const { return _generations[_slot]; }

private:
    static uint32_t* _generations;
    uint32_t _slot;
};

/// The only stored way to point at an object or component of a scene.
template <class T>
class Ref {
public:
    Ref() = default;
    Ref(std::nullptr_t) {}
    Ref(T* target) : _target(target) {
        if (!target) return;
        const Living& life = LifeOf(*target);
        _slot = life.LifeSlot();
        _generation = life.LifeGeneration();
    }
    template <class U>
        requires(std::is_convertible_v<U*, T*> && !std::is_same_v<U, T>)
    Ref(const Ref<U>& other) : _target(other.Get()), _slot(other._slot), _generation(other._generation) {}

    /// The target, or null once it is gone.
    T* Get() const { return _target && Living::IsAlive(_slot, _generation) ? _target : nullptr; }
    explicit operator bool() const { return Get() != nullptr; }
    T* operator->() const { return &**this; }
    T& operator*() const {
        T* target = Get();
        if (!target) throw MissingObject();
        return *target;
    }

    friend bool operator==(const Ref& a, const Ref& b) { return a.Get() == b.Get(); }
    friend bool operator==(const Ref& a, const T* b) { return a.Get() == b; }
    friend bool operator==(const Ref& a, std::nullptr_t) { return !a; }

private:
    template <class U>
    friend class Ref;

    // An interface has no life of its own; the object that offers it has.
    static const Living& LifeOf(const T& target) {
        if constexpr (std::is_base_of_v<Living, T>)
            return target;
        else
            return dynamic_cast<const Living&>(target);
    }

    T* _target = nullptr;
    uint32_t _slot = 0;
    uint32_t _generation = 0;
};

}  // namespace engine

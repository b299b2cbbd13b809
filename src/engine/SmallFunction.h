/*
 * Holds any callable with a given signature and can be moved but not copied. Construction places
 * the callable in the object's own space, or on the heap behind a small owner if it does not fit,
 * and sets two function pointers that remember its type: one calls it, the other moves or destroys
 * it. A null call pointer means empty, and the other members are read only when it is set.
 */
#pragma once

#include <cstddef>
#include <new>
#include <type_traits>
#include <utility>

namespace engine {

template <class Signature>
class SmallFunction;

/// A movable callable that keeps captures of up to 64 bytes without allocating.
template <class Result, class... Args>
class SmallFunction<Result(Args...)> {
public:
    SmallFunction() = default;
    SmallFunction(std::nullptr_t) {}

    template <class F>
        requires(!std::is_same_v<std::decay_t<F>, SmallFunction> && std::is_invocable_v<std::decay_t<F>&, Args...>)
    SmallFunction(F&& function) {
        using Held = std::decay_t<F>;
        // A callable whose move could throw goes to the heap even when small, since moving a
        // SmallFunction is noexcept.
        if constexpr (sizeof(Held) <= kSize && alignof(Held) <= alignof(std::max_align_t) &&
                      std::is_nothrow_move_constructible_v<Held>) {
            new (_space) Held(std::forward<F>(function));
            _call = [](void* space, Args... args) -> Result {
                return (*static_cast<Held*>(space))(std::forward<Args>(args)...);
            };
            // Does two jobs: with a destination it moves the callable there, and in both cases it
            // destroys the one at the source.
            _manage = [](void* from, void* to) {
                if (to) new (to) Held(std::move(*static_cast<Held*>(from)));
                static_cast<Held*>(from)->~Held();
            };
        } else {
            *this = SmallFunction([held = Boxed<Held>(new Held(std::forward<F>(function)))](Args... args) -> Result {
                return (*held.value)(std::forward<Args>(args)...);
            });
        }
    }

    SmallFunction(SmallFunction&& other) noexcept { Take(other); }
    SmallFunction& operator=(SmallFunction&& other) noexcept {
        // Without this test, Clear would destroy the very callable that is to be taken.
        if (this != &other) {
            Clear();
            Take(other);
        }
        return *this;
    }
    ~SmallFunction() { Clear(); }

    explicit operator bool() const { return _call != nullptr; }
    // Needs a callable inside; test for emptiness first.
    Result operator()(Args... args) { return _call(_space, std::forward<Args>(args)...); }

private:
    static constexpr std::size_t kSize = 64;

    // Owns a callable on the heap. It is one pointer in size and moves without throwing, so the
    // lambda around it fits the inline space and the constructor calls itself just once.
    template <class Held>
    struct Boxed {
        Held* value;
        explicit Boxed(Held* held) : value(held) {}
        Boxed(Boxed&& other) noexcept : value(std::exchange(other.value, nullptr)) {}
        ~Boxed() { delete value; }
    };

    // Expects this object to be empty, as anything in its space would be overwritten without being
    // destroyed. The other one ends up empty.
    void Take(SmallFunction& other) noexcept {
        if (!other._call) return;
        other._manage(other._space, _space);
        _call = std::exchange(other._call, nullptr);
        _manage = std::exchange(other._manage, nullptr);
    }
    void Clear() noexcept {
        if (_call) _manage(_space, nullptr);
        _call = nullptr;
    }

    alignas(std::max_align_t) std::byte _space[kSize];
    Result (*_call)(void*, Args...) = nullptr;
    void (*_manage)(void* from, void* to) = nullptr;
};

using Action = SmallFunction<void()>;

}  // namespace engine

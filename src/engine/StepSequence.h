#pragma once

#include <coroutine>
#include <exception>
#include <utility>

#include "engine/Ref.h"

namespace engine {

class Tween;
class Component;

/// A handle on a running sequence; harmless when that has ended.
class Steps {
public:
    Steps() = default;
    explicit Steps(unsigned id) : _id(id) {}
    bool IsRunning() const;
    void Stop();
    unsigned Id() const { return _id; }

private:
    unsigned _id = 0;
};

/// What a sequence waits for.
struct Wait {
    enum class Kind { NextFrame, EndOfFrame, Seconds, UnscaledSeconds, Steps, Tween };
    Kind kind = Kind::NextFrame;
    float seconds = 0;
    unsigned id = 0;
    unsigned generation = 0;
};

inline Wait NextFrame() { return {}; }
/// After all updates and tweens of this frame.
inline Wait EndOfFrame() { return {Wait::Kind::EndOfFrame}; }
inline Wait Seconds(float seconds) { return {Wait::Kind::Seconds, seconds}; }
inline Wait UnscaledSeconds(float seconds) { return {Wait::Kind::UnscaledSeconds, seconds}; }

/// Work that runs across frames, as a coroutine: `co_await Seconds(0.7f);`. Also awaits other sequences, `Steps` handles
/// and tweens; waiting for something that has ended goes on in the next frame. Start it with `Component::StartSteps`.
class [[nodiscard]] StepSequence {
public:
    struct promise_type {
        StepSequence get_return_object() {
            return StepSequence(std::coroutine_handle<promise_type>::from_promise(*this));
        }
        std::suspend_always initial_suspend() noexcept { return {}; }
        std::suspend_always final_suspend() noexcept { return {}; }
        void return_void() {}
        void unhandled_exception() { failure = std::current_exception(); }

        struct Pause {
            bool await_ready() const noexcept { return false; }
            void await_suspend(std::coroutine_handle<>) const noexcept {}
            void await_resume() const noexcept {}
        };
        Pause await_transform(Wait next) {
            wait = next;
            return {};
        }
        Pause await_transform(Steps running);
        Pause await_transform(StepSequence inner);
        Pause await_transform(const Tween& tween);

        static void* operator new(std::size_t size);
        static void operator delete(void* memory, std::size_t size);

        Wait wait;
        Component* owner = nullptr;
        unsigned id = 0;
        std::exception_ptr failure;
    };

    StepSequence(StepSequence&& other) noexcept : _frame(std::exchange(other._frame, nullptr)) {}
    StepSequence& operator=(StepSequence&& other) noexcept {
        std::swap(_frame, other._frame);
        return *this;
    }
    ~StepSequence() {
        if (_frame) _frame.destroy();
    }

private:
    friend class StepRunner;
    explicit StepSequence(std::coroutine_handle<promise_type> frame) : _frame(frame) {}

    std::coroutine_handle<promise_type> _frame;
};

/// Sets a flag for as long as the scope lives, so that a sequence that is cut short leaves nothing busy.
class ScopedFlag {
public:
    explicit ScopedFlag(bool& flag) : _flag(flag) { _flag = true; }
    ~ScopedFlag() { _flag = false; }
    ScopedFlag(const ScopedFlag&) = delete;

private:
    bool& _flag;
};

}  // namespace engine

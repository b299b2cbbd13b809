/*
 * Times four costs of the engine: raising an event, plain virtual calls, short step sequences and
 * a crowded frame. Each benchmark fills a World of its own with Worker components before its timed
 * loop, so the setup isn't measured. The first two both reach fifty workers, so the gap between
 * their times is what the event bus adds to bare calls.
 */
#include <benchmark/benchmark.h>

#include "core/Engine.h"

namespace engine {
namespace {

enum class Signal { Ping };
struct PingParameters : EventParameters {
    int strength = 1;
};

struct Worker : Component {
    void OnFrame() override { ++frames; }
    void Hear(const PingParameters& ping) { heard += ping.strength; }
    // Real listeners are too big to be inlined.
    [[gnu::noinline]] virtual void Called() { ++heard; }
    StepSequence Wait() { co_await NextFrame(); }

    int frames = 0, heard = 0;
};

void RaiseToFiftyListeners(benchmark::State& state) {
    World world;
    GameObject::Create("bus").Add<EventBus<Signal>>();
    for (int i = 0; i < 50; ++i) Subscribe(Signal::Ping, &GameObject::Create("listener").Add<Worker>(), &Worker::Hear);
    for (auto _ : state) Raise(Signal::Ping, PingParameters());
}
BENCHMARK(RaiseToFiftyListeners);

void FiftyVirtualCalls(benchmark::State& state) {
    World world;
    std::vector<Worker*> workers;
    for (int i = 0; i < 50; ++i) workers.push_back(&GameObject::Create("worker").Add<Worker>());
    // Lets the array escape, so the compiler can't work out the calls' targets ahead and drop the
    // dispatch that is to be timed.
    benchmark::DoNotOptimize(workers.data());
    for (auto _ : state)
        for (Worker* worker : workers) worker->Called();
}
BENCHMARK(FiftyVirtualCalls);

void OneWaitSequences(benchmark::State& state) {
    World world;
    auto& worker = GameObject::Create("worker").Add<Worker>();
    for (auto _ : state) {
        for (int i = 0; i < 100; ++i) worker.StartSteps(worker.Wait());
        // Takes the hundred sequences past their one wait, so they don't pile up over the
        // iterations.
        world.Frame(1 / 60.0f);
    }
    // Reports the time per sequence rather than per batch of 100.
    state.SetItemsProcessed(state.iterations() * 100);
}
BENCHMARK(OneWaitSequences);

void FrameOfThousandComponentsAndTwoHundredTweens(benchmark::State& state) {
    World world;
    for (int i = 0; i < 1000; ++i) {
        auto& object = GameObject::Create("worker");
        object.Add<Worker>();
        // A single move of 0.5 seconds would be over after 30 frames of 1/60 second, so the tweens
        // loop to keep the load even.
        if (i < 200) Tween::LocalMoveTo(object.Transform(), {1, 1, 1}, 0.5f).Loops(-1, true);
    }
    for (auto _ : state) world.Frame(1 / 60.0f);
}
BENCHMARK(FrameOfThousandComponentsAndTwoHundredTweens);

}  // namespace
}  // namespace engine

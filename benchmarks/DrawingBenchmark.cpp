#include <benchmark/benchmark.h>

#include "engine/DemoTable.h"
#include "engine/World.h"
#include "engine/render/Device.h"
#include "engine/render/Screen.h"

namespace engine {

/// A frame of 540 x 960 pixels with 150 coins and controls, while a coin moves.
void DrawFullTable(benchmark::State& state) {
    World world;
    DemoTable table(17);
    Device device("", 540, 960, true);
    Screen::SetSize({540, 960});
    world.Frame(1 / 60.0f);
    float height = 1;
    for (auto _ : state) {
        table.coins[3]->Transform().SetLocalPosition({0, height += 0.001f, 0});
        Renderer::Draw();
        device.Present();
    }
    state.counters["draw calls"] = Renderer::DrawCalls();
}
BENCHMARK(DrawFullTable)->Unit(benchmark::kMillisecond)->UseRealTime();

}  // namespace engine

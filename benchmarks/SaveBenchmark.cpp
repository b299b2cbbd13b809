#include <benchmark/benchmark.h>

#include "core/CoreScene.h"
#include "core/DataManager.h"
#include "core/SaveLoadController.h"

namespace game {
namespace {

// What a frame pays for a save of a full table; the file is written elsewhere.
void SaveFullTable(benchmark::State& state) {
    CoreScene scene;
    auto& saves = GameObject::Create("saves").Add<SaveLoadController>();
    GlobalVariables::CurrentLevelData = std::make_shared<LevelValuesVirtual>(FullLevel());
    for (auto _ : state) {
        saves.SaveForGood();
        Saving::EndFrame();
        state.PauseTiming();
        Saving::Finish();
        state.ResumeTiming();
    }
}
BENCHMARK(SaveFullTable)->Unit(benchmark::kMicrosecond);

void LoadFullTable(benchmark::State& state) {
    OwnDataFolder folder;
    GameData data;
    data.Player.SetCurrentLevelValuesVirtual(FullLevel());
    DataManager::Save(data, "GameData");
    for (auto _ : state) benchmark::DoNotOptimize(ReadGameData("GameData"));
}
BENCHMARK(LoadFullTable)->Unit(benchmark::kMicrosecond);

}  // namespace
}  // namespace game

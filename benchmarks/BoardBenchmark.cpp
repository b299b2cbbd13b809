#include <benchmark/benchmark.h>

#include "core/CoreScene.h"
#include "scenes/Application.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/slots/SlotSystem.h"
#include "table/levels/SpawnManager.h"

namespace game {
namespace {

constexpr float kFrame = 1 / 60.0f;

/// The whole game with a large table, every slot open and full: 150 coins at rest.
void FrameWithFullTable(benchmark::State& state) {
    const OwnDataFolder folder;
    Preferences::SetInt("TutorialStage", 100);
    Preferences::SetInt("TutorialShownCount", 1);
    Application application({.isHeadless = true});
    auto play = [&application](int frames) {
        while (frames-- > 0) application.Frame(kFrame);
    };
    while (!TableManager::GetSlotsInPlay()) play(1);
    play(300);
    int value = 0;
    for (const auto& slot : TableManager::GetSlotsInPlay()->SlotSystems) {
        slot->ChangeSlotType(SlotType::SlotOpened, false, true);
        auto& spawner = *SpawnManager::Instance();
        spawner.StartSteps(spawner.COR_Spawn(slot, CoinUsageType::InGameCoin, CoinSpawnReason::ByCreatingLevel,
                                             value++ % 7, 10, true, "Null"));
    }
    play(300);
    if (TableManager::GetSlotsInPlay()->GetAllCoinsInTheGame().size() != 150)
        state.SkipWithError("the table isn't full");
    for (auto _ : state) application.Frame(kFrame);
}
// One run is enough, as the game takes long to start.
BENCHMARK(FrameWithFullTable)->Unit(benchmark::kMicrosecond)->Iterations(20000);

}  // namespace
}  // namespace game

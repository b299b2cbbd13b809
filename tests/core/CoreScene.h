#pragma once

#include <unistd.h>

#include <filesystem>

#include "core/EventTypes.h"
#include "core/GlobalVariables.h"
#include "core/records/GameData.h"
#include "engine/Files.h"
#include "engine/Preferences.h"
#include "engine/Saving.h"
#include "engine/Scene.h"

namespace game {

/// A data folder of its own that is gone after the test.
class OwnDataFolder {
public:
    OwnDataFolder() {
        static int count = 0;
        path = std::filesystem::temp_directory_path() /
               ("coins-" + std::to_string(getpid()) + "-" + std::to_string(++count));
        SetDataFolder(path);
        Preferences::Reload();
    }
    ~OwnDataFolder() {
        Saving::Finish();
        std::filesystem::remove_all(path);
    }

    std::filesystem::path path;
};

/// A world with the main event bus, a clock that stands at noon, and an empty data folder.
struct CoreScene : OwnDataFolder, Scene {
    CoreScene() {
        world.UseManualClock(DateTime::Of(2025, 3, 30, 12));
        GameObject::Create("GameEventManager").Add<GameEventManager>();
        GlobalVariables::GameData = std::make_shared<GameData>(CameraValues());
        GlobalVariables::CurrentLevelData = nullptr;
    }
};

/// A table with every slot full of special coins: the largest save there is.
inline LevelValuesVirtual FullLevel(int slotCount = 15) {
    SlotVirtual slot;
    slot.slotType = SlotType::SlotOpened;
    for (int coin = 0; coin < 10; ++coin) {
        slot.PlacedCoinIndexes.push_back(coin);
        slot.CoinUsageTypes.push_back(CoinUsageType::IcedCoin);
        slot.GUIDList.push_back("0b7cd0a1-64b5-4b4c-9d0c-6f1fb8f3a7e" + std::to_string(coin));
    }
    slot.IcedCoinMoveCounts = {3, 2, 1};
    LevelValuesVirtual level;
    level.Slots.assign(slotCount, slot);
    level.SlotInitialDatas = level.SlotInitialDatasForCheckpoint = level.Slots;
    for (int number = 5; number < 25; ++number) level.TargetList.emplace_back(number, false, 1);
    for (int value = 0; value < 30; ++value) level.CoinInfos.push_back({value, true, false});
    return level;
}

}  // namespace game

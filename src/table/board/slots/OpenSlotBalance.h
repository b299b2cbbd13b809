#pragma once

#include <vector>

#include "engine/Record.h"

namespace game {

/// What opening one locked slot takes. Slots count from 1; a price of 0 stands for the usual one, a checkpoint of 0 for
/// never free.
struct OpenSlotBalanceData {
    int SlotNumber = 0;
    int CheckPointNumber = 0;
    int SlotPrice = 0;
    int SlotPriceExpensive = 0;
    int SlotPriceMoreExpensive = 0;
    FIELDS(SlotNumber, CheckPointNumber, SlotPrice, SlotPriceExpensive, SlotPriceMoreExpensive)
};

struct OpenSlotData {
    int TableNumber = 0;
    std::vector<OpenSlotBalanceData> SlotData;
    FIELDS(TableNumber, SlotData)
};

/// The slot prices of one balance bucket, by table.
struct OpenSlotBalance {
    std::vector<game::OpenSlotData> OpenSlotData;
    FIELDS(OpenSlotData)

    /// The rows of the first entry for that table, or null.
    const std::vector<OpenSlotBalanceData>* GetSlotDataListByTable(int tableNumber) const {
        for (const game::OpenSlotData& table : OpenSlotData)
            if (table.TableNumber == tableNumber) return &table.SlotData;
        return nullptr;
    }
};

/// The same as a remote list.
struct OpenSlotBalanceWrapper {
    std::vector<OpenSlotData> OpenSlotBalances;
    FIELDS(OpenSlotBalances)
};

}  // namespace game

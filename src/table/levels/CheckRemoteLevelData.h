#pragma once

#include "core/records/LevelValuesVirtual.h"

namespace game {

struct TableRemoteData;

/// Hands out the level record of a table.
struct CheckRemoteLevelData {
    /// The saved record when it is that table's, else a new one built from the table's definition. Tables without a
    /// definition of their own are built from definition 0.
    static LevelValuesVirtual GetLevelData(int tableIndex);
    /// As the table begins for somebody who comes to it anew.
    static LevelValuesVirtual CreateLevelData(int tableIndex);
    static LevelValuesVirtual CreateLevelClass(const TableRemoteData& definition);
};

}  // namespace game

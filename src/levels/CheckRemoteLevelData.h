#pragma once

#include <memory>

namespace game {

class LevelValuesVirtual;
struct TableRemoteData;

/// Hands out the level record of a table.
struct CheckRemoteLevelData {
    /// The saved record itself when it is that table's, else a new one built from the table's definition. Tables without a
    /// definition of their own are built from definition 0.
    static std::shared_ptr<LevelValuesVirtual> GetLevelData(int tableIndex);
    static std::shared_ptr<LevelValuesVirtual> CreateLevelClass(const TableRemoteData& definition);
};

}  // namespace game

/*
 * Puts each remote table through FindTableFault, the check that the shipped ones pass too, and
 * then merges it by its TableIndex. The list inside `config` is edited in place, and the same
 * `config` is returned.
 */
#include "table/levels/LoadRemoteLevels.h"

#include <algorithm>

#include "core/remote/RemoteConfigData.h"
#include "engine/Log.h"
#include "table/levels/LoadDefaultLevels.h"
#include "table/levels/TableRules.h"

namespace game {

bool LoadRemoteLevels::HasLevelInDefault(const TableRemoteData& table) {
    // The shipped list decides here, not the list in use, so a table added by an earlier merge
    // does not count as shipped.
    return std::ranges::count(LoadDefaultLevels::AllLevels().TableDatas, table.TableIndex,
                              &TableRemoteData::TableIndex) > 0;
}

RemoteConfigData& LoadRemoteLevels::Load(const RemoteTables* remote, RemoteConfigData& config) {
    if (!remote) return config;
    auto& tables = config.RemoteAllTables->TableDatas;
    for (const TableRemoteData& table : remote->TableDatas) {
        if (std::string fault = FindTableFault(table); !fault.empty()) {
            engine::LogError("remote tables: " + fault);
        } else if (HasLevelInDefault(table)) {
            std::ranges::replace_if(
                tables, [&](const TableRemoteData& own) { return own.TableIndex == table.TableIndex; }, table);
        } else {
            tables.push_back(table);
        }
    }
    return config;
}

}  // namespace game

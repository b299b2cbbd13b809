/*
 * Checks each table of tables.json with FindTableFault while loading; an empty text means a sound
 * table, any other text goes to Demand as the message.
 */
#include "table/levels/LoadDefaultLevels.h"

#include "core/Authored.h"
#include "table/levels/TableRules.h"

namespace game {

const RemoteTables& LoadDefaultLevels::AllLevels() {
    static const auto tables = ReadAuthored<RemoteTables>("tables.json", [](const RemoteTables& loaded) {
        for (const TableRemoteData& table : loaded.TableDatas) {
            const std::string fault = FindTableFault(table);
            Demand(fault.empty(), fault);
        }
    });
    return tables;
}

}  // namespace game

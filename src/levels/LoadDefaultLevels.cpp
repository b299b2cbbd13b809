/*
 * Loads the table definitions from tables.json on first use and returns the same checked object
 * from then on.
 */
#include "levels/LoadDefaultLevels.h"

#include <fstream>
#include <stdexcept>

#include "engine/AssetPaths.h"
#include "engine/RecordJson.h"
#include "levels/TableRules.h"

namespace game {

const RemoteTables& LoadDefaultLevels::AllLevels() {
    // A static local is initialised once, even with several threads; if loading throws, the next
    // call tries again.
    static const RemoteTables tables = [] {
        std::ifstream file(std::string(ASSETS_DIR) + "/tables.json");
        auto loaded = engine::FromJson<RemoteTables>(engine::Json::parse(file));
        for (const TableRemoteData& table : loaded.TableDatas)
            if (std::string fault = FindTableFault(table); !fault.empty()) throw std::runtime_error("tables.json: " + fault);
        return loaded;
    }();
    return tables;
}

}  // namespace game

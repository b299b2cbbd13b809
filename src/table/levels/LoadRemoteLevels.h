#pragma once

namespace game {

struct RemoteConfigData;
struct RemoteTables;
struct TableRemoteData;

/// Merges table definitions from the remote configuration into those in use.
struct LoadRemoteLevels {
    /// Tables with a shipped index replace that definition, others are added. A table that the game could not play is refused
    /// with a line in the log, and the definition in use stays. Without `remote` nothing changes.
    static RemoteConfigData& Load(const RemoteTables* remote, RemoteConfigData& config);
    static bool HasLevelInDefault(const TableRemoteData& table);
};

}  // namespace game

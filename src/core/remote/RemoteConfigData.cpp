/*
 * Gives each new configuration its own empty set of tables, so the pointer starts out non-null.
 */
#include "core/remote/RemoteConfigData.h"

#include "core/remote/RemoteTables.h"

namespace game {

RemoteConfigData::RemoteConfigData() : RemoteAllTables(std::make_shared<RemoteTables>()) {}

}  // namespace game

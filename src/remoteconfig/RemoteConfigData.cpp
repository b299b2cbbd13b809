/*
 * Gives a new configuration its own empty-handed table object, so RemoteAllTables doesn't start
 * out null.
 */
#include "remoteconfig/RemoteConfigData.h"

#include "remoteconfig/RemoteTables.h"

namespace game {

RemoteConfigData::RemoteConfigData() : RemoteAllTables(std::make_shared<RemoteTables>()) {}

}  // namespace game

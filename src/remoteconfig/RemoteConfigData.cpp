#include "remoteconfig/RemoteConfigData.h"

#include "levels/RemoteTables.h"

namespace game {

RemoteConfigData::RemoteConfigData() : RemoteAllTables(std::make_shared<RemoteTables>()) {}

}  // namespace game

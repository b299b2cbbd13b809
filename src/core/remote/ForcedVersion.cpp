/*
 * Resets the tunable values to their built-in defaults and then applies the few that depend on the
 * chosen version.
 */
#include "core/remote/ForcedVersion.h"

#include <stdexcept>

#include "core/remote/RemoteConfigData.h"

namespace game {

using enum ForcedVersion;

void ForceCheckpointBucket(RemoteConfigData& data, ForcedVersion version) {
    if (version <= None || version > V2_5_8_Bucket1) return;
    // V2_5_4_Bucket1 gives 3, V2_5_5_Bucket1 gives 5, and the rest of the range, Control included,
    // gives 6.
    data.CheckPointBucket = version == V2_5_4_Bucket1 ? 3 : version == V2_5_5_Bucket1 ? 5 : 6;
}

void ForceVariables(RemoteConfigData& data, ForcedVersion version) {
    if (version == None) return;
    if (version < None || version > V2_5_8_Bucket1) throw std::invalid_argument("not implemented");
    RemoteConfigData preset;
    // The player's test group and the tables stay as they were.
    preset.AbAndVariantName = data.AbAndVariantName;
    preset.ABName = data.ABName;
    preset.RemoteAllTables = data.RemoteAllTables;
    data = preset;
    // Has to follow the assignment, which would overwrite the bucket with its default.
    ForceCheckpointBucket(data, version);
    data.ZazEzuzSetup = {version == V2_5_6_Bucket2, 11, 1, 900};
}

}  // namespace game

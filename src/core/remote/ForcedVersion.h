#pragma once

namespace game {

struct RemoteConfigData;

/// The values that players of an earlier version had, for developers who look for their faults.
enum class ForcedVersion {
    None,
    Control,
    V2_5_4_Bucket1,
    V2_5_5_Bucket1,
    V2_5_5_Bucket2,
    V2_5_6_Bucket1,
    V2_5_6_Bucket2,
    V2_5_7_Bucket1,
    V2_5_8_Bucket1
};

void ForceCheckpointBucket(RemoteConfigData& data, ForcedVersion version);
void ForceVariables(RemoteConfigData& data, ForcedVersion version);

}  // namespace game

#pragma once

#include <map>
#include <string>

#include "services/RemoteConfiguration.h"

namespace game {

/// The balance tables that the remote configuration can change: special coins, their limit, checkpoints and slot prices.
struct RemoteBalances {
    /// Chooses the tables of a balance bucket.
    static void Select(int bucket);
    /// Lays the current remote lists over the chosen tables. A list that can't be read changes nothing. Where nothing came
    /// from outside, the service answers with the lists of bucket 0, so after a fetch the other buckets need lists of their
    /// own from there. The bucket that players have by default equals bucket 0 for that reason.
    static void Merge(const services::RemoteConfiguration& remote);
    /// Adds the tables of bucket 0 as JSON texts, which is what the service answers until it has others.
    static void AddDefaults(std::map<std::string, services::RemoteValue>& defaults);
};

}  // namespace game

#pragma once

#include <memory>
#include <string>

#include "core/remote/RemoteRecords.h"

namespace game {

struct RemoteTables;

/// Every value of the game that can be tuned from outside, with its built-in default. There is one instance for the whole
/// run, `GlobalVariables::FirebaseRemoteConfigData`; read its fields at the moment of use.
struct RemoteConfigData {
#define REMOTE_VALUE(kind, field, key, ...) kind field = __VA_ARGS__;
#include "core/remote/RemoteValues.inc"
#undef REMOTE_VALUE

    game::ChallengeModeHeartSetup ChallengeModeHeartSetup;
    /// The table definitions: those of the game, with the remote ones merged in. Never null.
    std::shared_ptr<RemoteTables> RemoteAllTables;

    // These two can't be tuned.
    int RentBoosterStartAmount = 2;
    game::RVCapRemoteData RVCapRemoteData;

    RemoteConfigData();

    /// Calls `visit(key, field)` for each remote value that has a field of its own.
    template <class Self, class Visitor>
    static void VisitValues(Self& self, Visitor&& visit) {
#define REMOTE_VALUE(kind, field, key, ...) visit(key, self.field);
#include "core/remote/RemoteValues.inc"
#undef REMOTE_VALUE
        visit("CModeHeartCount", self.ChallengeModeHeartSetup.CModeHeartCount);
        visit("CModeHeartRefillPeriod", self.ChallengeModeHeartSetup.CModeHeartRefillPeriod);
    }
};

}  // namespace game

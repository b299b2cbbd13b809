#pragma once

#include "core/remote/RemoteTables.h"

namespace game {

/// The table definitions that ship with the game.
struct LoadDefaultLevels {
    /// Read once; throws when the game's own data is unsound.
    static const RemoteTables& AllLevels();
    /// A new list of them, to merge remote ones into.
    static RemoteTables Load() { return AllLevels(); }
};

}  // namespace game

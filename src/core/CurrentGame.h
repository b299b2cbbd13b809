#pragma once

#include "core/GlobalVariables.h"

// What nearly every rule asks about. Whoever replaces a record, changes a remote value or asks whether there is a table at all
// goes to `GlobalVariables`.
namespace game {

/// The remotely tuned values. They are there from the first scene's start on.
inline const RemoteConfigData& Remote() { return *GlobalVariables::FirebaseRemoteConfigData; }

/// The record of the table being played. Ask only while there is one.
inline LevelValuesVirtual& Level() { return *GlobalVariables::CurrentLevelData; }

}  // namespace game

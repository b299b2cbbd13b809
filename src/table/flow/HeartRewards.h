#pragma once

#include "core/Engine.h"
#include "core/Enumerations.h"

namespace game {

/// Gives the hearts, tells everybody, and lets `iconCount` of them fly from where they were obtained.
void GiveHearts(const Pose& from, int count, int iconCount, HeartCountChangeType changeType, GainedType gainedType);
/// The same for hearts that the player got himself, by money or a video: they are counted as purchases.
void GivePurchasedHearts(const Pose& from, int count, HeartCountChangeType changeType, GainedType gainedType);

}  // namespace game

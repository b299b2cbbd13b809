#include "core/records/PlayerData.h"

namespace game {

// The one table that is being played is always kept here.
static constexpr int kCurrentLevelKey = 1;

LevelValuesVirtual* PlayerData::GetCurrentLevelValuesVirtual() {
    auto found = SlotVirtuals.find(kCurrentLevelKey);
    return found == SlotVirtuals.end() ? nullptr : &found->second;
}

void PlayerData::SetCurrentLevelValuesVirtual(const LevelValuesVirtual& value) {
    SlotVirtuals[kCurrentLevelKey] = value;
}

}  // namespace game

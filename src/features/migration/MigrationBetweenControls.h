#pragma once

#include "core/Engine.h"

namespace game {

/// Converts the money of players who began with an old version, once, as soon as their checkpoints have moved to the
/// current table. A popup explains it.
class MigrationBetweenControls : public Component {
public:
    static constexpr int kBonus = 300;

    static constexpr int ConvertSkipItsToNewMoney(int oldSkipItAmount) { return oldSkipItAmount * 100; }
    static int RoundOldMoneyToNearestTenForNewMoney(float oldMoneyAmount);

    void OnEnabled() override;
    void OnDisabled() override;

private:
    void OnCheckpointMigrated();
    void Migrate();
};

}  // namespace game

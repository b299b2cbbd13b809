#pragma once

#include "core/Engine.h"

namespace game {

/// Begins a level: takes the current table's record, applies a pending restart and opens the table or the home page.
class LevelManager : public Singleton<LevelManager> {
public:
    enum BuildTypes { DEVELOPMENT, TEST_RELEASE, RELEASE };

    void OnFirstFrame() override;

    /// Enters play and builds the table of the current level record.
    void LoadLevel();
    void DecideAndSetSlowCoins();
    /// Rewinds the level record for the pending restart.
    void RestarDataManipulation();

    /// Heard and invoked by others around a scene reset.
    Action OnResetScene;
    BuildTypes BuildType = RELEASE;

private:
    static void TakeCurrentLevelData();
    static void ReceiveBorrowedMoney();
};

}  // namespace game

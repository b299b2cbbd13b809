#pragma once

#include <vector>

#include "core/Engine.h"

namespace game {

/// Begins a level: takes the current table's record, applies a pending restart and opens the table or the home page.
class LevelManager : public Singleton<LevelManager> {
public:
    enum BuildTypes { DEVELOPMENT, TEST_RELEASE, RELEASE };

    void OnCreated() override;
    void OnFirstFrame() override;

    /// Enters play and builds the table of the current level record.
    void LoadLevel();
    /// Begins at a real checkpoint instead, the first being 2. One that there isn't begins the level as usual.
    void CustomLoadLevel(int realCheckPointValue);
    void DecideAndSetSlowCoins();
    /// Rewinds the level record for the pending restart.
    void RestarDataManipulation();

    BuildTypes BuildType = RELEASE;
    /// The developers' tools, which development builds show, and those of them that can be put out of sight.
    std::vector<Ref<GameObject>> BuildTypeObjects, DebugButtonObjects;
    void ActivateBuildTypeObjects(bool value);
    /// Also remembers it.
    void ActivationAllDebugObjects(bool value);

private:
    static void TakeCurrentLevelData();
    static void ReceiveBorrowedMoney();
};

}  // namespace game

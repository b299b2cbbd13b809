#pragma once

#include "table/board/TableController.h"

namespace game {

struct GameStateChangedEParams;
class SlotController;

/// Makes tables, places them one behind the other as the player advances, and removes them.
class TableManager : public Singleton<TableManager> {
public:
    Ref<TableController> previousActiveTable;
    Ref<TableController> currentActiveTable;
    Ref<TableController> challengeLevelTable;
    vec3 lastSpawnedTablePosition{0};

    /// The table that the player plays on now: the challenge level's, else the current one; null when there is none.
    static TableController* GetTableInPlay();
    /// The slots of the table in play, or null.
    static SlotController* GetSlotsInPlay();
    /// Those of the normal table, which waits while a challenge level is played; or null.
    static SlotController* GetNormalSlots();

    TableController* SpawnFirstTable(GamePlayType gamePlayType);
    TableController* SpawnNextTable(bool isAllSlotActive);
    TableController* SpawnChallengeLevel(int slotCount);
    void SetSpawnedTableValues(TableController* table);
    void SetSpawnedTableValuesChallenge(TableController* table, int slotCount);
    void DisablePreviousActiveTable();
    void DestroyTable(TableController* table);

    TableController* GetCurrentActiveTable() const { return currentActiveTable.Get(); }
    TableController* GetChallengeLevelTable() const { return challengeLevelTable.Get(); }
    void SetChallengeLevelTable(TableController* table) { challengeLevelTable = table; }

    vec3 GetFirstTableSpawnPosition(GamePlayType gamePlayType) const;
    float GetCurrentNextTableDistance(bool canUseOffset, float cameraOffset) const;
    /// Seconds of the camera's move to the next table.
    float GetTransitionDurationBetweenTables() const { return 1.5f; }

    void OnEnabled() override;
    void OnDisabled() override;

private:
    void CheckGameState(const GameStateChangedEParams& change);
    void ShowNextTarget(TableController& table);
};

}  // namespace game

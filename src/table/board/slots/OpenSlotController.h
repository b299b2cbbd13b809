#pragma once

#include "core/Engine.h"
#include "table/board/slots/OpenSlotBalance.h"

namespace game {

/// Tells the locked slots of each new table what opening them costs and when they open for free.
class OpenSlotController : public Singleton<OpenSlotController> {
public:
    void OnEnabled() override;
    void OnDisabled() override;

    void SetSlots();

private:
    void OnLevelUpPanelClosed();
};

/// The rows for a table of the level sequence. From table 5 on they repeat those of table 5, with later checkpoints.
std::vector<OpenSlotBalanceData> GetSlotDataListByTable(const OpenSlotBalance& balance, int tableNumber);

}  // namespace game

#pragma once

#include <vector>

#include "core/records/SlotVirtual.h"

namespace game {

class SlotController;

/// A table at one moment: its slots in index order.
struct StepData {
    std::vector<SlotVirtual> SlotDatas;
};

/// What the table in play looked like before the last changes, oldest first.
class UndoBase {
public:
    /// A full history forgets its oldest step.
    explicit UndoBase(std::size_t capacity) : _capacity(capacity) {}

    void SaveLastStep();
    /// The table as it is now.
    static StepData GetLastStep();
    void ClearAllSteps() { Steps.clear(); }

    std::vector<StepData> Steps;

private:
    std::size_t _capacity;
};

/// Puts the coins, their decorations and the wooden covers back to how a step had them, all at once.
void RestoreTable(SlotController& table, const StepData& step);

}  // namespace game

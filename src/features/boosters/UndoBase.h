#pragma once

#include <vector>

#include "core/records/SlotVirtual.h"

namespace game {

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
    /// Puts the coins, their decorations and the wooden covers back to how the last step had them, all at once, and forgets it.
    void GoBack();
    void ClearAllSteps() { Steps.clear(); }

    std::vector<StepData> Steps;

private:
    std::size_t _capacity;
};

}  // namespace game

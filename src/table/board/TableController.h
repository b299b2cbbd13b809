#pragma once

#include "core/Engine.h"
#include "core/Enumerations.h"

namespace game {

class NextTableBoardTargetUI;
class SlotController;

/// One table: its top, its slots and the tutorial's pointers.
class TableController : public Component {
public:
    Ref<SlotController> slotController;
    GamePlayType gamePlayType = GamePlayType::None;
    Ref<GameObject> MovementFromClickTutorialObject, MovementFromClickTutorialObjectText;
    Ref<GameObject> MovementToClickTutorialObject, MovementToClickTutorialObjectText;
    Ref<GameObject> OpenSlotTutorialObject, OpenSlotTutorialObjectText;
    /// The table top in its two sizes; one is shown.
    Ref<GameObject> TableFor15Slot, TableFor10Slot;
    Ref<game::NextTableBoardTargetUI> NextTableBoardTargetUI;

    SlotController* GetSlotController() const { return slotController.Get(); }

    void SetSizeAndPosition(TableSizeType size);
    /// Removes the slots that the level does not use.
    void DeleteExcessSlots(int totalSlotCount);
    void ActivationMovementFromClickTutorialObject(bool value);
    void ActivationMovementToClickTutorialObject(bool value);
    void ActivationOpenSlotTutorialObject(bool value);

    void OnFirstFrame() override { ChangeBackgroundSprite(); }

private:
    /// The top, trays and plates take the colour of the current table's number.
    void ChangeBackgroundSprite();
};

}  // namespace game

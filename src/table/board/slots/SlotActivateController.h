#pragma once

#include "core/Engine.h"

namespace game {

/// Keeps the third row of a large table out of sight until the slot before it is opened.
class SlotActivateController : public Singleton<SlotActivateController> {
public:
    int slotActivateIndex = 8;
    float CameraCurrentOffset = 0;  ///< how far the camera has gone back for the third row

    void OnEnabled() override;
    void OnDisabled() override;
    void OnFirstFrame() override { CheckSlots(); }

    /// The whole current table is in view.
    bool IsAllSlotActive() const;
    /// The player has opened that slot.
    void OnSlotChangedEvent(int slotIndex);
    void CheckSlots();

private:
    StepSequence ActivateTopSlots(bool value);
};

}  // namespace game

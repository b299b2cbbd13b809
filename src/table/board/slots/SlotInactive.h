#pragma once

#include "table/board/slots/SlotBase.h"

namespace game {

/// A place on the table that is not in play yet.
class SlotInactive : public SlotBase {
public:
    void OnSlotSave() override;
    void ClickOnSlot() override {}
    bool GetIsClickable() const override { return IsClickable; }
    void SetIsClickable(bool value) override { IsClickable = value; }
};

}  // namespace game

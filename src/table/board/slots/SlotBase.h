#pragma once

#include "table/board/SlotInterfaces.h"

namespace game {

class SlotSystem;

/// Common part of the five variants of a slot position: its place in the table and whether taps are taken.
class SlotBase : public Component, public ISlotSave, public IClickSlot {
public:
    int SlotIndex = 0;  ///< position in the table, from 0
    int y = 0;
    int x = 0;
    bool IsMergeable = false;  ///< result of the last merge test
    bool IsClickable = false;
    bool AreHiddenCoinsConverting = false;

    void OnFirstFrame() override { IsClickable = true; }

    void OnSlotSave() override;
    void ClickOnSlot() override;
    bool GetIsClickable() const override;
    void SetIsClickable(bool value) override;
    int GetClickedSlotIndex() const override { return SlotIndex; }
    GridIndex GetGridIndex() const override { return {y, x}; }
    virtual bool GetAreHiddenCoinsConverting() const { return AreHiddenCoinsConverting; }

    void SetSlotSystemIndex(int index) { SlotIndex = index; }
    SlotSystem* GetAttachedSlotSystem() const;

    /// The interface, or null when this variant doesn't offer it.
    template <class Interface>
    Interface* As() {
        return dynamic_cast<Interface*>(this);
    }
};

}  // namespace game

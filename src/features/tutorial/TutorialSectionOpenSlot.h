/*
 * Declares the step that ends when its own slot opens; it is possible while that slot is locked
 * and either payable or due for a discount.
 */
#pragma once

#include "features/tutorial/TutorialSectionWithSlot.h"

namespace game {

struct SlotOpenedEventParameters;

/// The player opens a locked slot.
class TutorialSectionOpenSlot : public TutorialSectionWithSlot {
public:
    TutorialSectionType Kind() const override { return TutorialSectionType::TutorialSectionOpenSlot; }
    void OnEnter() override;
    void OnExit() override;
    bool IsPossible() const override;

private:
    void CatchEvent(const SlotOpenedEventParameters& opened);
};

}  // namespace game

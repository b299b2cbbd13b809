#pragma once

#include "features/tutorial/TutorialSectionWithSlot.h"

namespace game {

struct PickUpCoinsEventParameters;

/// The player lifts the top coins of a slot.
class TutorialSectionMovementFromClick : public TutorialSectionWithSlot {
public:
    /// Where the lifted coins shall go in the next step.
    int nextSlotIndex = -1;

    TutorialSectionType Kind() const override { return TutorialSectionType::TutorialSectionMovementFromClick; }
    void OnEnter() override;
    void OnExit() override;
    bool IsPossible() const override;

private:
    void CatchEvent(const PickUpCoinsEventParameters& picked);

    int sectionPlayedCounter = 0;
};

}  // namespace game

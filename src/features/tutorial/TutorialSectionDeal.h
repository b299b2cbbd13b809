/*
 * Makes dealing a tutorial step: DEAL_START_EVENT ends it, and the hand is shown with a delay of 1
 * once an opened slot is empty.
 */
#pragma once

#include "features/tutorial/TutorialSectionButton.h"
#include "table/levels/DealButton.h"

namespace game {

/// Waits until the player deals.
class TutorialSectionDeal : public TutorialSectionButton<DealButton> {
public:
    TutorialSectionDeal() : TutorialSectionButton(EventTypes::DEAL_START_EVENT, 1) {}
    TutorialSectionType Kind() const override { return TutorialSectionType::TutorialSectionDeal; }
    bool IsPossible() const override;

protected:
    DealButton& GetButton() const override;
};

}  // namespace game

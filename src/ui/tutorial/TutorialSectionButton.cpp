/*
 * Links the deal and merge steps of the tutorial to the gameplay buttons, telling whether each
 * action can be done now and which button does it.
 */
#include "ui/tutorial/TutorialSectionButton.h"

#include "board/SlotController.h"
#include "board/TableController.h"
#include "flow/ControlAndCheckManager.h"
#include "ui/GamePlayUIController.h"
#include "ui/tutorial/TutorialController.h"
#include "ui/tutorial/TutorialSectionDeal.h"
#include "ui/tutorial/TutorialSectionMerge.h"

namespace game {

template <class ActionButton>
void TutorialSectionButton<ActionButton>::CatchEvent() {
    TutorialController::Instance()->OnNextSection();
}

// The template's member is defined in this source file, so a further button type needs its own
// line here, or its users fail to link.
template class TutorialSectionButton<DealButton>;
template class TutorialSectionButton<MergeButton>;

bool TutorialSectionDeal::IsPossible() const {
    TableController* table = Table();
    // Without a table no deal is possible; with one, an opened slot has to be empty.
    return table && table->GetSlotController()->HasAnyEmptySlotByGivenSlotType({SlotType::SlotOpened});
}

DealButton& TutorialSectionDeal::GetButton() const { return *GamePlayUIController::Instance()->DealButton; }

bool TutorialSectionMerge::IsPossible() const { return ControlAndCheckManager::Instance()->CanMerge; }

MergeButton& TutorialSectionMerge::GetButton() const { return *GamePlayUIController::Instance()->MergeButton; }

}  // namespace game

/*
 * Holds the parts of the two button steps that need the full types of the controller, the table
 * and the buttons. The template's OnExecute asks IsPossible until it holds and then points at the
 * button from GetButton; the awaited event ends the step.
 */
#include "features/tutorial/TutorialSectionButton.h"

#include "features/tutorial/TutorialController.h"
#include "features/tutorial/TutorialSectionDeal.h"
#include "features/tutorial/TutorialSectionMerge.h"
#include "table/board/SlotController.h"
#include "table/board/TableController.h"
#include "table/flow/ControlAndCheckManager.h"
#include "table/flow/GamePlayUIController.h"

namespace game {

template <class ActionButton>
void TutorialSectionButton<ActionButton>::CatchEvent() {
    TutorialController::Instance()->OnNextSection();
}

// CatchEvent has its body in this file, so each button type that a step uses must be instantiated
// here or the program won't link.
template class TutorialSectionButton<DealButton>;
template class TutorialSectionButton<MergeButton>;

bool TutorialSectionDeal::IsPossible() const {
    TableController* table = Table();
    return table && table->GetSlotController()->HasAnyEmptySlotByGivenSlotType({SlotType::SlotOpened});
}

DealButton& TutorialSectionDeal::GetButton() const { return *GamePlayUIController::Instance()->DealButton; }

bool TutorialSectionMerge::IsPossible() const { return ControlAndCheckManager::Instance()->CanMerge; }

MergeButton& TutorialSectionMerge::GetButton() const { return *GamePlayUIController::Instance()->MergeButton; }

}  // namespace game

/*
 * Gives the tutorial steps their shared helpers: raising the tutorial events, locking the play
 * screen and reaching the slots of the current table. Table and slot are looked up afresh on each
 * call, so a step keeps no pointer to a table that has since been replaced.
 */
#include "features/tutorial/TutorialSectionBase.h"

#include "core/events/GameEvents.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/flow/GamePlayUIController.h"

namespace game {

void TutorialSectionBase::SendTutorialStartedEvent() const { Raise(EventTypes::TUTORIAL_STARTED); }

void TutorialSectionBase::SendTutorialCompletedEvent() const { Raise(EventTypes::TUTORIAL_COMPLETED); }

void TutorialSectionBase::RaiseTutorialStateChangeEvent() const {
    Raise(EventTypes::TUTORIAL_STATE_CHANGED, TutorialStateChangeEventParameters{std::string(EnumName(Kind()))});
}

// The flag turns round on its way: isLocked true is passed on as interactable false.
void TutorialSectionBase::LockGamePlayScreen(bool isLocked) {
    GamePlayUIController::Instance()->ChangeInteractableGamePlayCanvasGroup(!isLocked);
}

TableController* TutorialSectionBase::Table() { return TableManager::Instance()->GetCurrentActiveTable(); }

SlotSystem* TutorialSectionBase::SlotAt(int index) {
    TableController* table = Table();
    return table ? table->GetSlotController()->GetSlotSystemByGivenIndex(index) : nullptr;
}

}  // namespace game

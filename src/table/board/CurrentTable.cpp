/*
 * Answers each question afresh from the live managers and the level record, without storing
 * anything.
 */
#include "table/board/CurrentTable.h"

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/records/LevelValuesVirtual.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/coins/GameDataContainer.h"
#include "table/board/slots/SlotSystem.h"
#include "table/levels/TargetController.h"

namespace game {

namespace {

// Checks neither the manager nor the table, so it may only be called while a table is active.
SlotController& ActiveSlots() { return *TableManager::Instance()->currentActiveTable->GetSlotController(); }

}  // namespace

int CurrentTable::GetOpenedSlotCount() { return ActiveSlots().GetGivenSpesificTypeSlotCount({SlotType::SlotOpened}); }

float CurrentTable::GetNextSlotPrice() {
    // The state is checked before the slots are touched, so outside play and tutorial the active
    // table isn't needed.
    auto* states = GameStateManager::Instance();
    if (!states || !(states->CheckGameState(GameStates::TUTORIAL) || states->CheckGameState(GameStates::PLAYING)))
        return -1;
    const SlotSystem* slot = ActiveSlots().GetFirstLockedSlot();
    return slot ? slot->GetSlotCurrentPrice() : -1;
}

int CurrentTable::GetCoinTypesCount() { return GameDataContainer::Instance()->GetNotClosedOpenedCoinsCount(); }

bool CurrentTable::CheckUITargetReached() {
    const Target* target =
        TargetController::Instance()->attachedTargetSystem.GetCurrentTarget(Level().CurrentTargetIndex);
    // Only an exact match counts: with a target of 7, a last opened coin of 8 gives false, as does
    // a missing target.
    return target && target->targetNumberValue == Level().LastOpenedCoinNumber;
}

}  // namespace game

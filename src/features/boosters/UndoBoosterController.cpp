/*
 * Builds the undo history from game events and spends a booster to go back by one step.
 * AddLastStep records the table; steps taken during a deal are counted and corrected later by
 * CompleteDealSteps, which runs after a short quiet time, before the next step outside a deal, or
 * before an undo. A change of table clears the history, and a closed rented slot can shorten it.
 */
#include "features/boosters/UndoBoosterController.h"

#include <algorithm>

#include "core/events/GameEvents.h"
#include "features/boosters/TableRest.h"
#include "table/flow/ControlAndCheckManager.h"

namespace game {

void UndoBoosterController::OnEnabled() {
    Subscribe(EventTypes::LEVEL_INITIALIZATION_COMPLETE, this, &UndoBoosterController::AddLastStep);
    Subscribe(EventTypes::SNAPSHOT_INGAME, this, &UndoBoosterController::AddLastStep);
    Subscribe(EventTypes::TABLE_CHANGED, this, &UndoBoosterController::ClearAllSteps);
    Subscribe(EventTypes::RENT_SLOT_CLOSED, this, &UndoBoosterController::OnRentSlotClosed);
}

void UndoBoosterController::OnDisabled() {
    Unsubscribe(EventTypes::LEVEL_INITIALIZATION_COMPLETE, this, &UndoBoosterController::AddLastStep);
    Unsubscribe(EventTypes::SNAPSHOT_INGAME, this, &UndoBoosterController::AddLastStep);
    Unsubscribe(EventTypes::TABLE_CHANGED, this, &UndoBoosterController::ClearAllSteps);
    Unsubscribe(EventTypes::RENT_SLOT_CLOSED, this, &UndoBoosterController::OnRentSlotClosed);
}

void UndoBoosterController::Undo() {
    // IsUsable asks for two steps, so GoBack leaves at least one in the history.
    if (!IsUsable() || !IsTableAtRest()) return;
    // An undo may come within the quiet time after a deal, and GoBack must not restore a step with
    // half of its coins missing.
    CompleteDealSteps();
    currentUndo.GoBack();
    ChangeAmount(-1, true);

    ControlAndCheckManager& rules = *ControlAndCheckManager::Instance();
    rules.CheckEmptySlotCountOpenedAndRentable();
    rules.HandleRentableSlot();
    rules.HandleDealButton();
}

void UndoBoosterController::ClearAllSteps() {
    currentUndo.ClearAllSteps();
    // The counter belongs to the steps just dropped; left standing, it would claim later ones as
    // steps of a deal.
    _dealSteps = 0;
}

// A deal takes its steps within one frame, before all coins of the earlier slots have come. As soon as they have, its steps
// are completed, so that one undo takes back one slot's coins.

void UndoBoosterController::AddLastStep() {
    const bool isDealing = ControlAndCheckManager::Instance()->IsDealing;
    // Has to come before the new step is added, because the steps of a deal are found by counting
    // back from the end.
    if (!isDealing) CompleteDealSteps();
    currentUndo.SaveLastStep();
    if (isDealing) ++_dealSteps;
    _quietSeconds = 0;
}

void UndoBoosterController::OnFrame() {
    constexpr float kLastCoins = 0.2f;  // a group may still be coming when the last one has ended
    if (_dealSteps == 0) return;
    // Time adds up only when no deal is running, and each new step sets it back to 0.
    _quietSeconds = ControlAndCheckManager::Instance()->IsDealing ? 0 : _quietSeconds + Time::Delta();
    if (_quietSeconds > kLastCoins) CompleteDealSteps();
}

void UndoBoosterController::CompleteDealSteps() {
    auto& steps = currentUndo.Steps;
    // The history keeps 10 steps and can also be cut elsewhere, so the count is held to what is
    // there.
    const std::size_t count = std::min<std::size_t>(static_cast<std::size_t>(_dealSteps), steps.size());
    _dealSteps = 0;
    // The oldest of these steps is what the others are compared with, so one alone has nothing to
    // correct.
    if (count < 2) return;
    const StepData dealt = UndoBase::GetLastStep();
    const StepData& before = steps[steps.size() - count];
    // With three steps A, B and C, A stays as it is. In B and C, each slot whose number of coins
    // differs from A's has been dealt to by then, and takes its values from the settled table.
    // Slots with the same number keep their saved state, so the steps still differ by the slots
    // dealt between them.
    for (std::size_t i = steps.size() - count + 1; i < steps.size(); ++i)
        for (std::size_t slot = 0; slot < dealt.SlotDatas.size(); ++slot)
            if (steps[i].SlotDatas[slot].PlacedCoinIndexes.size() != before.SlotDatas[slot].PlacedCoinIndexes.size())
                steps[i].SlotDatas[slot] = dealt.SlotDatas[slot];
}

// Coins can't go back into a rented slot that is closed.
void UndoBoosterController::OnRentSlotClosed(const RentSlotClosedEventParameters& parameters) {
    auto& steps = currentUndo.Steps;
    const auto slot = static_cast<std::size_t>(parameters.RentSlotIndex);
    auto last = std::find_if(steps.rbegin(), steps.rend(), [slot](const StepData& step) {
        return step.SlotDatas[slot].slotType == SlotType::SlotRentable &&
               !step.SlotDatas[slot].PlacedCoinIndexes.empty();
    });
    // The search ran from the newest step back, and base() points just behind the step it found.
    // That step and all older ones go: found at index 3 of 0 to 5, steps 4 and 5 stay. Without a
    // find, base() is begin() and nothing is erased.
    steps.erase(steps.begin(), last.base());
}

}  // namespace game

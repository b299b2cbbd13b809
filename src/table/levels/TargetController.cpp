/*
 * Moves a table from one target to the next as numbered coins are opened. The progress lives in
 * two places: the target system holds the list with its reached marks, and the current level holds
 * a copy of that list, the index and a copy of the current target. SetNextTarget counts on the
 * level's copy, then either advances index and copy and raises the event, or closes the table
 * after its last target. The display methods swap the two target rows and touch no progress.
 */
#include "table/levels/TargetController.h"

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "core/records/LevelValuesVirtual.h"
#include "table/flow/GamePlayManager.h"
#include "table/levels/TargetUIControllerBase.h"

namespace game {

void TargetController::OnCreated() {
    OnSetNextTarget = [this](bool hasUITargetReached) { SetNextTarget(hasUITargetReached); };
}

void TargetController::SetNextTarget(bool hasUITargetReached) {
    auto& level = Level();
    Target& current = level.CurrentTarget;
    Target* last = attachedTargetSystem.GetLastTarget();
    // A table without targets leaves before the counter is touched, as the first test ends the
    // condition.
    if (!last || !current.IncreaseTargetCounter()) return;

    if (current.targetNumberValue != last->targetNumberValue) {
        // The index must move before the value, because ChangeCurrentTargetValue looks the new
        // target up by it. The event comes last, so its listeners find the level already on the
        // next target.
        IncreaseCurrentTargetIndex();
        ChangeCurrentTargetValue();
        RaiseTargetReachEvent(hasUITargetReached);
        return;
    }
    last->isTargetReached = true;
    // The level's list is built anew with the reached mark on the last target, and is in place
    // before the callback runs.
    std::vector<Target> finished;
    for (const Target& target : attachedTargetSystem.GetTargets())
        finished.emplace_back(target.targetNumberValue, target.isTargetReached, target.requiredItemCountForTargetReach);
    level.TargetList = std::move(finished);
    if (auto* game = GamePlayManager::Instance(); game && game->OnLastTargetCompleted) game->OnLastTargetCompleted();
}

void TargetController::CatchUpWithOpenedCoins() {
    // Reaching the last target starts the next table, which has a record of its own.
    const auto level = GlobalVariables::CurrentLevelData;
    // The last target keeps its place as the current one when it is reached, hence the limit.
    for (std::size_t count = attachedTargetSystem.GetTargets().size(); count > 0; --count) {
        if (level != GlobalVariables::CurrentLevelData) return;
        // With targets 5, 8 and 12 that need one coin each and 9 as the last opened number, 5 and
        // 8 are counted and 12 ends the loop.
        const Target& current = level->CurrentTarget;
        if (current.isTargetReached || current.targetNumberValue > level->LastOpenedCoinNumber) return;
        SetNextTarget(true);
    }
}

void TargetController::RaiseTargetReachEvent(bool hasUITargetReached) {
    using Player = GetSetPlayerDataValues;
    TargetReachEventParameters reached;
    reached.HasUITargetReached = hasUITargetReached;
    reached.RentedCount = Player::GetRentedCount();
    reached.DealCount = Player::GetDealCount();
    reached.MergeCount = Player::GetMergeCount();
    reached.ComboCount = Player::GetComboCount();
    reached.ShuffleCount = Player::GetShuffleCount();
    reached.X2IncomeCount = Player::GetX2IncomeCount();
    reached.ExtraCoinCount = Player::GetExtraCoinCount();
    reached.CoinMoved = Player::GetCoinMoved();
    reached.CoinWrongMove = Player::GetCoinWrongMoved();
    // Taken from the opened coins and not from the target list: with 9 opened last it is 10.
    reached.NewTarget = Level().LastOpenedCoinNumber + 1;
    Raise(EventTypes::TARGET_REACHED, reached);
}

void TargetController::IncreaseCurrentTargetIndex() {
    auto& level = Level();
    int index = level.CurrentTargetIndex;
    // The mark is set before the list is copied, so that the level's copy carries it too.
    if (Target* target = attachedTargetSystem.GetTargetByGivenIndex(index)) target->isTargetReached = true;
    level.TargetList = attachedTargetSystem.GetTargets();
    level.CurrentTargetIndex = index + 1;
}

void TargetController::ChangeCurrentTargetValue() {
    auto& level = Level();
    // When the index has no target, the level keeps its former one.
    if (Target* target = attachedTargetSystem.GetCurrentTarget(level.CurrentTargetIndex)) level.CurrentTarget = *target;
}

void TargetController::CheckAndSetCurrentTargetUISystem(bool targetSystemActivation) {
    if (GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE))
        SetAttachedChallengeTargetUISystem(targetUIControllerChallenge, targetSystemActivation);
    else
        SetAttachedTargetUISystem(targetUIControllerNew, true);
}

void TargetController::SetAttachedTargetUISystem(Ref<TargetUIControllerBase> display, bool activation) {
    Show(attachedTargetUIController, display, activation);
}

void TargetController::SetAttachedChallengeTargetUISystem(Ref<TargetUIControllerBase> display, bool activation) {
    if (display) Show(attachedChallengeTargetUIController, display, activation);
}

// Hides both rows first, so that two never show together. Without activation the attached row
// stays attached but hidden.
void TargetController::Show(Ref<TargetUIControllerBase>& attached, Ref<TargetUIControllerBase> display,
                            bool activation) {
    DisableTargetUIControllers();
    if (activation) attached = display;
    if (attached) attached->Object().SetActive(activation);
}

void TargetController::DisableTargetUIControllers() {
    for (const auto& display : {targetUIControllerNew, targetUIControllerChallenge})
        if (display) display->Object().SetActive(false);
}

}  // namespace game

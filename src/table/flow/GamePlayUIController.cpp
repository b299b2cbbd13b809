/*
 * Turns presses on the table's buttons into actions and locks or unlocks the screen around them.
 * The handlers for dealing, merging, restarting and leaving first ask the game state whether the
 * table is changing, and drop the press if it is. What is let through goes on as a raised event, a
 * started step sequence or an opened panel, so no game rule is worked out here. Locking the screen
 * also closes open panels, while the merge buttons follow the reports that OnHasMergeableSlot
 * receives.
 */
#include "table/flow/GamePlayUIController.h"

#include "core/CurrentGame.h"
#include "core/GameStateManager.h"
#include "core/events/GameEvents.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/ui/CanvasGroup.h"
#include "kit/UIShowController.h"
#include "table/board/MergeButton.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/flow/ControlAndCheckManager.h"
#include "table/flow/LevelQuitUIController.h"
#include "table/flow/NoMoreMovesPanel.h"
#include "table/flow/NotEnoughHeartUIController.h"
#include "table/flow/PlayerActions.h"
#include "table/flow/ResourcePanelUI.h"
#include "table/flow/RestartUIController.h"
#include "table/levels/DealButton.h"
#include "table/levels/DealController.h"

namespace game {

namespace {

bool IsIn(GameStates state) { return GameStateManager::Instance()->CheckGameState(state); }

}  // namespace

void GamePlayUIController::OnEnabled() {
    Subscribe(EventTypes::HAS_MERGEABLE_SLOT, this, &GamePlayUIController::OnHasMergeableSlot);
}

// Takes back the subscription from OnEnabled. Both must name the same event and method, or a
// disabled screen would still switch the merge buttons.
void GamePlayUIController::OnDisabled() {
    Unsubscribe(EventTypes::HAS_MERGEABLE_SLOT, this, &GamePlayUIController::OnHasMergeableSlot);
}

void GamePlayUIController::OnClickDealButton() {
    auto* actions = ControlAndCheckManager::Instance();
    if (IsIn(GameStates::TABLE_CHANGING) || !MayPlayer(PlayerAction::Deal)) return;
    // A second press during a running deal ends here, so two deals started by this button don't
    // overlap.
    if (actions->IsDealing || actions->IsCoinThrowing || actions->IsShuffling) return;
    // The hold is cancelled before the deal's steps start.
    Raise(EventTypes::CANCEL_HOLD, CancelHoldEventParameters{0.0f});
    StartSteps(DealController::Instance()->Deal());
}

// Unlike the deal button, this one asks for no permission on a press: OnHasMergeableSlot has
// already weighed it when it set the buttons' interactability.
void GamePlayUIController::OnClickMergeButton() {
    auto* actions = ControlAndCheckManager::Instance();
    if (IsIn(GameStates::TABLE_CHANGING) || actions->IsCoinThrowing || actions->IsShuffling) return;
    // Raised before the counter and the slots change, so whoever handles it at once still finds
    // the table as it was before the merge.
    Raise(EventTypes::SNAPSHOT_INGAME);
    // Merges in challenge mode stay out of the level's count.
    if (!IsIn(GameStates::CHALLENGE_MODE)) ++Level().MergeCountInCurrentTable;
    // Without slots in play nothing merges, yet the hold is still cancelled below.
    if (SlotController* slots = TableManager::GetSlotsInPlay()) slots->MergeAllMergeableSlots();
    Raise(EventTypes::CANCEL_HOLD, CancelHoldEventParameters{0.0f});
}

void GamePlayUIController::OnClickRestartButton() {
    if (IsIn(GameStates::TABLE_CHANGING) || IsIn(GameStates::CHALLENGE_MODE)) return;
    RestartUIController::Instance()->Open(RestartLocation::MainScreen);
}

void GamePlayUIController::OnClickExitButton() {
    if (IsIn(GameStates::TABLE_CHANGING) || IsIn(GameStates::CHALLENGE_MODE)) return;
    Raise(EventTypes::ExitLevelButtonClicked);
}

void GamePlayUIController::OnClickShopHeartButton() {
    UIShowController::Instance()->AddOffer(NotEnoughHeartUIController::Instance(), 1, true);
}

void GamePlayUIController::OnClickShopButton() {
    Raise(EventTypes::SHOP_BUTTON_CLICKED, OpenShopEParams{ShopOpenType::Normal, ShopOpenFrom::ShopButtonClicked});
    Raise(EventTypes::SHOP_OPENED_MANUALLY);
}

void GamePlayUIController::OnClickShopCoinsButton() {
    Raise(EventTypes::RESOURCE_CLICKED, OpenShopEParams{ShopOpenType::Coins, ShopOpenFrom::ResourceClick_Money});
}

// Static, so it can run without this controller. A panel whose instance doesn't exist is passed
// over.
void GamePlayUIController::CloseAllPanels() {
    for (CanvasPanelBase* panel : std::initializer_list<CanvasPanelBase*>{
             RestartUIController::Instance(), LevelQuitUIController::Instance(), NoMoreMovesPanel::Instance()})
        if (panel) panel->ChangeActivation(false);
}

// Unlocking reopens nothing: panels closed by the lock stay closed until something opens them
// again.
void GamePlayUIController::ChangeInteractableGamePlayCanvasGroup(bool value) {
    if (!value) {
        CloseAllPanels();
        CloseOtherPanels();
    }
    GamePlayUICanvasGroup->SetInteractable(value);
    // The resource panel is switched separately from the canvas group, and may be absent.
    if (auto* resources = ResourcePanelUI::Instance()) resources->SetInteractable(value);
    ChangeDealButtonInteractable(value);
}

void GamePlayUIController::ChangeDealButtonInteractable(bool value) { DealButton->ChangeInteractable(value); }

// Both merge buttons are set alike, so the one on the challenge screen is in the right state
// whichever is showing.
void GamePlayUIController::ChangeInteractableMergeButton(bool value) {
    for (const auto& button : {MergeButton, ChallengeMergeButton}) button->ChangeInteractable(value);
}

// Shows or hides the button; whether a visible one reacts is set by ChangeDealButtonInteractable.
void GamePlayUIController::ActivationDealButton(bool value) { DealButton->Object().SetActive(value); }

void GamePlayUIController::ActivationMergeButton(bool value) {
    for (const auto& button : {MergeButton, ChallengeMergeButton}) button->Object().SetActive(value);
}

// The value is the visibility of the parts, not whether a challenge runs: pass false to hide them.
void GamePlayUIController::SwitchUIPartsForChallengeMode(bool value) {
    for (const auto& part : ClosableUIsForChallengeMode) part->SetActive(value);
}

void GamePlayUIController::OnHasMergeableSlot(const HasMergeableSlotParemeters& report) {
    // Both conditions count at the moment of the report. If the permission changes later, this
    // method doesn't notice before the next report.
    ChangeInteractableMergeButton(report.IsMergeable && MayPlayer(PlayerAction::Merge));
}

}  // namespace game

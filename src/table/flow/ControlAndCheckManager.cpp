/*
 * Works out after board events whether the player may deal or merge, and passes that on to the
 * game screen, the hints and other listeners. Events arrive through one subscription list and
 * mostly end in refresh methods that call the Handle methods in turn. Those share CanDeal, which
 * HandleDealButton computes, and CanMerge, which comes with the HAS_MERGEABLE_SLOT report; the
 * rentable slot logic reads both. The fullness check steers the hints and also broadcasts its
 * result. On a nearly full board, relief handlers take one coin value off a slot.
 */
#include "table/flow/ControlAndCheckManager.h"

#include <array>

#include "core/CurrentGame.h"
#include "core/CustomLogger.h"
#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/GlobalVariables.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteConfigData.h"
#include "core/remote/RemoteTables.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/coins/CoinTraits.h"
#include "table/board/coins/GameDataContainer.h"
#include "table/board/slots/SlotLocked.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotRentable.h"
#include "table/board/slots/SlotSystem.h"
#include "table/flow/GamePlayUIController.h"
#include "table/flow/MoneyManager.h"
#include "table/flow/PlayerActions.h"

namespace game {

namespace {

constexpr float kShowsHand = 85;
constexpr float kNeedsRelief = 95;
constexpr float kHandDelay = 0.5f;

bool IsNormalPlay() {
    const auto* state = GameStateManager::Instance();
    return state && !state->CheckGameState(GameStates::MAIN_MENU) && !state->CheckGameState(GameStates::CHALLENGE_MODE);
}

bool HoldsRescueBooster() {
    using Player = GetSetPlayerDataValues;
    return Remote().InGameBoostersActive && (Player::GetShuffleCountBooster() > 0 || Player::GetHammerCount() > 0);
}

}  // namespace

// Every subscription in the order in which the handlers shall run.
template <class Visit>
void ControlAndCheckManager::ForEachSubscription(Visit visit) {
    using Self = ControlAndCheckManager;
    visit(EventTypes::DEAL, &Self::RefreshAfterDeal);
    visit(EventTypes::ENERGY_RENEW, &Self::HandleDealButton);
    visit(EventTypes::ENERGY_RAN_OUT, &Self::HandleDealButton);
    visit(EventTypes::HAS_MERGEABLE_SLOT, &Self::OnHasMergeableSlot);
    visit(EventTypes::SHUFFLE_COMPLETE, &Self::RefreshAfterDeal);
    visit(EventTypes::MERGE, &Self::RefreshAfterDeal);
    visit(EventTypes::TRANSFER_COMPLETE, &Self::RefreshAfterMove);
    visit(EventTypes::RENT_SLOT_OPENED, &Self::RefreshAfterMove);
    visit(EventTypes::RENT_SLOT_THROWN, &Self::RefreshAfterMove);
    visit(EventTypes::RENT_SLOT_CLOSED, &Self::RefreshAfterMove);
    visit(EventTypes::TUTORIAL_STATE_CHANGED, &Self::OnTutorialChangedState);
    visit(EventTypes::SLOT_OPENED, &Self::RefreshAfterMove);
    visit(EventTypes::EXTRA_COIN_ADDED, &Self::RefreshAfterMove);
    visit(EventTypes::LEVEL_INITIALIZATION_COMPLETE, &Self::LevelInitializationComplete);
    visit(EventTypes::TABLE_CHANGED, &Self::OnTableChanged);
    visit(EventTypes::LOCK_OPENED, &Self::RetestMerges);
    visit(EventTypes::CANCEL_HOLD, &Self::OnCancelHold);
    visit(EventTypesInGameElements::RainbowCoinsConverted, &Self::RelieveFullBoard);
    // The second handler for this event: RefreshAfterMove has already renewed the buttons when the
    // fullness is tested here.
    visit(EventTypes::EXTRA_COIN_ADDED, &Self::RelieveFullBoard);
    visit(EventTypes::NMMConditionsWhileCheckpointCheck, &Self::RelieveBoard);
    visit(EventTypesBooster::BOOSTER_HAMMER_HIT_ENDED, &Self::OnHammerEnded);
    visit(EventTypesChallengeMode::CHALLENGE_LEVEL_OPENED, &Self::OnChallengeLevelOpened);
    visit(EventTypesCalendar::CUSTOM_EVENT, &Self::OnCalendarCustomEvent);
    visit(EventTypesBooster::BOOSTER_SHUFFLE_ENDED, &Self::OnShuffleEnded);
    if (_countsElements) visit(EventTypes::CHECK_INGAME_ELEMENTCOUNT, &Self::CheckIngameElementCount);
}

void ControlAndCheckManager::OnEnabled() {
    // Read once and kept, so that OnDisabled walks the same list as OnEnabled even if the remote
    // setting has changed in between.
    _countsElements = Remote().IngameElementDeal;
    ForEachSubscription([this](auto event, auto handler) { Subscribe(event, this, handler); });
}

void ControlAndCheckManager::OnDisabled() {
    ForEachSubscription([this](auto event, auto handler) { Unsubscribe(event, this, handler); });
}

void ControlAndCheckManager::ReSubscribe() {
    Unsubscribe(EventTypes::MERGE, this, &ControlAndCheckManager::RefreshAfterDeal);
    Subscribe(EventTypes::MERGE, this, &ControlAndCheckManager::RefreshAfterDeal);
}

// Handlers

void ControlAndCheckManager::RefreshAfterDeal() {
    // Comes first because HandleRentableSlot reads the CanDeal that this call computes.
    HandleDealButton();
    HandleMergeButtons();
    HandleRentableSlot();
    HandleShuffleButton();
    CheckEmptySlotCountOpenedAndRentable();
}

void ControlAndCheckManager::RefreshAfterMove() {
    OnTutorialChangedState();
    CheckEmptySlotCountOpenedAndRentable();
}

void ControlAndCheckManager::OnTutorialChangedState() {
    HandleMergeButtons();
    HandleRentableSlot();
    HandleShuffleButton();
    HandleDealButton();
}

void ControlAndCheckManager::LevelInitializationComplete() {
    HandleMergeButtons();
    HandleDealButton();
    HandleRentableSlot();
    HandleShuffleButton();
    CheckEmptySlotCountOpenedAndRentable();
}

void ControlAndCheckManager::OnTableChanged() {
    HandleDealButton();
    HandleMergeButtons();
    if (SlotController* slots = TableManager::GetNormalSlots()) slots->ShowAvailableRentableSlotEvent();
    HandleShuffleButton();
}

void ControlAndCheckManager::OnHasMergeableSlot(const HasMergeableSlotParemeters& report) {
    // Both must hold: a slot that can merge and the player's permission to merge.
    // HandleMergeButtons only passes this value on, so the button is as fresh as the last report.
    CanMerge = report.IsMergeable && MayPlayer(PlayerAction::Merge);
    // The screen of the normal game, which follows by itself, is hidden in challenges.
    if (!IsNormalPlay()) HandleMergeButtons();
    HandleShuffleButton();
}

void ControlAndCheckManager::RetestMerges() {
    if (SlotController* slots = TableManager::GetSlotsInPlay()) {
        slots->ReSetAllSlotsIsMergeable();
        slots->HasAnyMergeableSlotSystems();
    }
}

void ControlAndCheckManager::OnShuffleEnded() {
    RetestMerges();
    if (IsNormalPlay()) RefreshAfterDeal();
}

void ControlAndCheckManager::OnHammerEnded() {
    RetestMerges();
    HandleRentableSlot();
    HandleDealButton();
}

void ControlAndCheckManager::OnChallengeLevelOpened() {
    if (auto* screen = GamePlayUIController::Instance()) screen->ChangeInteractableMergeButton(false);
}

void ControlAndCheckManager::OnCalendarCustomEvent(const CustomEventsParameters& event) {
    using Kind = CustomEventsParameters::EventTypes;
    // Matters only without a home page, and then for just two events, a failed and a completed
    // level; the rest return here.
    if (Remote().HomePageActive || (event.EventType != Kind::LEVEL_FAILED && event.EventType != Kind::LEVEL_COMPLETED))
        return;
    RetestMerges();
    HandleDealButton();
    HandleMergeButtons();
    HandleShuffleButton();
}

void ControlAndCheckManager::OnCancelHold(const CancelHoldEventParameters& hold) {
    // The coins go back only if the held slot can transfer coins at all. The slot is forgotten in
    // either case, so a second cancel does nothing.
    if (GlobalVariables::HoldedSlotBase)
        if (auto* coins = GlobalVariables::HoldedSlotBase->As<ICoinTransfer>())
            coins->ResetLastBundleCoinsPositions(hold.DurationTime);
    GlobalVariables::HoldedSlotBase = nullptr;
}

// Which actions there are

bool ControlAndCheckManager::GetSlotPlacePointsFillPercentage(float percentage, SlotController* slotController) {
    if (!slotController) slotController = TableManager::GetNormalSlots();
    if (!slotController) return false;
    OpenedSlotsFullnessEventParameters fullness;
    int filled = 0, free = 0;
    // Slots that are not opened count for nothing in the share but still put a 0 in the list,
    // which keeps its positions in step with SlotSystems.
    for (const auto& slot : slotController->SlotSystems) {
        const bool isOpened = slot->SlotType == SlotType::SlotOpened;
        const int places = isOpened ? slot->SlotOpened->GetEmptySlotPlacePointCount() : 0;
        fullness.openedSlotsEmptyPointCountList.push_back(places);
        free += places;
        if (isOpened) filled += slot->SlotOpened->GetFullSlotPlacePointsCount();
    }
    // Without an opened slot this is no number, and no threshold is reached.
    const float share = static_cast<float>(filled * 100) / static_cast<float>(filled + free);
    fullness.fullnessPercentage = share;
    // Raised on each call that finds slots, whatever the threshold, so a chain of checks tells
    // listeners several times. With 24 places filled and 6 free the share is 2400 / 30 = 80, which
    // reaches AlmostFull because the comparison includes equality.
    Raise(EventTypes::OPENED_SLOTS_FULLNESS, fullness);
    return share >= percentage;
}

// More than a question: a call in normal play that finds no room in the opened slots also raises
// SLOTS_ARE_FULL.
bool ControlAndCheckManager::ControlCanDeal() {
    SlotController* slots = TableManager::GetNormalSlots();
    if (!IsNormalPlay() || !slots) return false;
    const bool hasRoom = slots->HasAnyEmptySlotByGivenSlotType({SlotType::SlotOpened});
    if (!hasRoom) Raise(EventTypes::SLOTS_ARE_FULL);
    // The table is about to change once its last value is open.
    const auto& targets = Level().TargetList;
    // With a last target of 12, dealing stops as soon as 12 is the last opened value; a table
    // without targets is not stopped this way.
    const bool isRunning = targets.empty() || Level().LastOpenedCoinNumber != targets.back().targetNumberValue;
    return hasRoom && MayPlayer(PlayerAction::Deal) && isRunning;
}

void ControlAndCheckManager::HandleDealButton() {
    CanDeal = ControlCanDeal();
    if (auto* screen = GamePlayUIController::Instance()) screen->ChangeDealButtonInteractable(CanDeal);
}

void ControlAndCheckManager::HandleMergeButtons() {
    if (auto* screen = GamePlayUIController::Instance()) screen->ChangeInteractableMergeButton(CanMerge);
}

void ControlAndCheckManager::HandleShuffleButton() {
    if (IsNormalPlay()) GetSlotPlacePointsFillPercentage(90);
}

// Helps a player who is stuck. A board filled to 80 percent counts as stuck even if a deal or
// merge is possible; below that it is stuck only when neither is. If the first locked slot is
// affordable, the hand may point at it; otherwise the hand goes away and a rentable slot is
// offered.
void ControlAndCheckManager::HandleRentableSlot() {
    SlotController* slots = TableManager::GetNormalSlots();
    if (!IsNormalPlay() || !slots) return;
    const bool isFull = GetSlotPlacePointsFillPercentage(AlmostFull);
    const bool canGoOn = !isFull && (CanDeal || CanMerge);
    if (!canGoOn && CanOpenFirstLockedSlot()) {
        // A shuffle or hammer in hand ends the method here, so the hand and the rentable offer
        // both stay as they were.
        if (HoldsRescueBooster()) return;
        // Being stuck is not enough for the hand. It also needs a board at 85 percent, so one at
        // 82 gets none yet, and on tables after index 0 it waits for two merges.
        const bool isExperienced = Level().CurrentTableIndex < 1 || Level().MergeCountInCurrentTable >= 2;
        if (isExperienced && GetSlotPlacePointsFillPercentage(kShowsHand))
            ActivateTutorialHandForFirstLockedSlot(true, kHandDelay, PlayerAction::FollowHints);
    } else {
        ActivateTutorialHandForFirstLockedSlot(false, kHandDelay, PlayerAction::PlayFreely);
        // With neither a way on nor the money for a locked slot, the sequence on a rented slot
        // goes on only while the board is at least 80 percent full and that slot is in the Buy
        // state.
        if (!canGoOn) {
            slots->ShowAvailableRentableSlotEvent();
            SlotRentable* rented = slots->GetRentedSlot();
            if (rented && (!GetSlotPlacePointsFillPercentage(AlmostFull) ||
                           !rented->CheckRentableSlotState(RentableSlotState::Buy)))
                rented->StopSlotsAreAlmostFullSequence();
        }
    }

    slots->ShowAvailableRentableSlotEvent();
    if (slots->GetRentedSlot() && !GetSlotPlacePointsFillPercentage(AlmostFull))
        slots->GetRentedSlot()->StopSlotsAreAlmostFullSequence();
}

void ControlAndCheckManager::ActivateTutorialHandForFirstLockedSlot(bool isShown, float delay, PlayerAction needed) {
    const SlotController* slots = TableManager::GetNormalSlots();
    SlotSystem* locked = slots ? slots->GetFirstLockedSlot() : nullptr;
    if (locked && MayPlayer(needed)) locked->SlotLocked->TutorialHandActivation(isShown, delay);
}

void ControlAndCheckManager::CheckEmptySlotCountOpenedAndRentable() {
    const SlotController* slots = TableManager::GetNormalSlots();
    if (!IsNormalPlay() || !slots) return;
    // Whole slots are counted here, not places: an empty opened slot adds 1, one with a single
    // coin adds 0. A rentable slot counts only while it is opened.
    EmptySlotCountEventParameters count;
    for (const auto& slot : slots->SlotSystems) {
        if (slot->SlotType == SlotType::SlotOpened && slot->SlotOpened->IsEmptyAllSlots())
            ++count.EmptyOpenedSlotPlacePointCount;
        if (slot->SlotType == SlotType::SlotRentable &&
            slot->SlotRentable->CheckRentableSlotState(RentableSlotState::Opened) &&
            slot->SlotRentable->IsEmptyAllSlots())
            ++count.EmptyRentableSlotPlacePointCount;
    }
    Raise(EventTypes::EMPTY_SLOT_COUNT, count);
}

void ControlAndCheckManager::ActivationDealButton(bool value) {
    if (auto* screen = GamePlayUIController::Instance()) screen->ActivationDealButton(value);
}

void ControlAndCheckManager::ActivationMergeButton(bool value) {
    if (auto* screen = GamePlayUIController::Instance()) screen->ActivationMergeButton(value);
}

// Prices

bool ControlAndCheckManager::HasAmountMoney(float value) const { return value <= Level().CurrentMoneyAmount; }

bool ControlAndCheckManager::CanOpenFirstLockedSlot() const {
    const SlotController* slots = TableManager::GetNormalSlots();
    const SlotSystem* locked = slots ? slots->GetFirstLockedSlot() : nullptr;
    return locked && HasAmountMoney(locked->GetSlotCurrentPrice());
}

bool ControlAndCheckManager::DiscountCondition() const {
    const SlotController* slots = TableManager::GetNormalSlots();
    const int opened = slots ? slots->GetGivenSpesificTypeSlotCount({SlotType::SlotOpened}) : 0;
    // With a limit of 7, five opened slots and six open coin values meet the condition; four
    // values are too few, and seven opened slots reach the limit. Without a table the count is 0,
    // so the first test fails and the coin data is not asked for.
    return opened >= 4 && GameDataContainer::Instance()->GetNotClosedOpenedCoinsCount() >= opened &&
           opened < Level().SlotPriceDiscountLimit;
}

bool ControlAndCheckManager::CanDealHiddenCoinAfterOpenXAmountSlot() const {
    const SlotController* slots = TableManager::GetNormalSlots();
    return slots && slots->GetGivenSpesificTypeSlotCount({SlotType::SlotOpened}) >= Level().CanDealHiddenCoinAfterSlotX;
}

// Special coins and relief

void ControlAndCheckManager::CheckIngameElementCount() {
    // Reset before the early return, so that outside normal play the count is 0 rather than that
    // of the last table.
    GlobalVariables::SpawnedIngameElementCount = 0;
    const SlotController* slots = TableManager::GetNormalSlots();
    if (!IsNormalPlay() || !slots) return;
    for (const PlacedCoinsOnSlot& group : slots->GetCoinBundleValuesOnAllSlots())
        if (TraitsOf(group.coinUsageType).isSpecial) ++GlobalVariables::SpawnedIngameElementCount;
    CustomLogger::Log(
        "IngameElement Group Count In Table: " + std::to_string(GlobalVariables::SpawnedIngameElementCount),
        CustomLogger::Red);
}

void ControlAndCheckManager::RelieveFullBoard() {
    if (GetSlotPlacePointsFillPercentage(kNeedsRelief)) RelieveBoard();
}

void ControlAndCheckManager::RelieveBoard() {
    SlotController* slots = TableManager::GetNormalSlots();
    if (!slots) return;
    // Takes the first value in the list that lies on a slot, removes it from that slot and stops.
    // Returning at once limits the relief to one value per call and ends the walk before the list
    // is read again after the deletion.
    for (const CoinInfo& coin : GameDataContainer::Instance()->GetNotClosedOpenedCoins()) {
        SlotBase* slot = slots->GetSlotBySpesificCoinIndexSum(coin.coinIndex);
        if (!slot) continue;
        slots->OnDeleteGivenCoinTypeInGivenSlot(slot, coin.coinIndex);
        RefreshAfterDeal();
        return;
    }
}

void ControlAndCheckManager::WaitForEndingCoinThrowing(SlotBase* from, SlotBase* to, float waitTime) {
    // The slots are held as Ref because they can be gone by the time the wait ends; each one is
    // tested before use.
    Tween::DelayedCall(waitTime, [this, slots = std::array{Ref<SlotBase>(from), Ref<SlotBase>(to)}] {
        // Cleared before the table check, since the flag must fall even if the player has left the
        // table meanwhile.
        IsCoinThrowing = false;
        if (!TableManager::GetNormalSlots()) return;
        for (const auto& slot : slots)
            if (auto* coins = slot ? slot->As<ISlideCoinInSlot>() : nullptr) coins->SlideAllCoinsToBack();
    }).BelongsTo(*this);
}

}  // namespace game

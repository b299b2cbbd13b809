/*
 * Shows what opening a locked slot takes and opens it on a tap, either for free or for money. The
 * player's checkpoint stage and the slot's own checkpoint number together decide whether it is
 * free and which price applies. The indicator is refreshed when the slot is enabled, when money
 * settles and when the checkpoint number is set. A tap leads to OpenSlot, which either refuses
 * without changing the slot or pays, switches the slot type, raises the events and saves.
 */
#include "table/board/slots/SlotLocked.h"

#include "core/GetSetPlayerDataValues.h"
#include "core/events/GameEvents.h"
#include "kit/VibrationController.h"
#include "reports/analytics/EconomyRecord.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/look/TutorialHand.h"
#include "table/board/slots/SlotLockedCheckpointVersion.h"
#include "table/board/slots/SlotLockedDecorator.h"
#include "table/board/slots/SlotPrices.h"
#include "table/board/slots/SlotSystem.h"
#include "table/flow/ControlAndCheckManager.h"
#include "table/flow/MoneyManager.h"
#include "table/flow/MoneyVirtualController.h"

namespace game {

void SlotLocked::OnEnabled() {
    if (auto* money = MoneyManager::Instance())
        money->AddSettledListener(this, &SlotLocked::OnCheckAndFetchLockedSlotOpenableIndicators);
    Subscribe(EventTypes::OPENED_SLOTS_FULLNESS, this, &SlotLocked::OnOpenedSlotsFullness);
    // Catches up on money and stage changes that came while the slot was disabled, since the
    // refresh does nothing then.
    OnCheckAndFetchLockedSlotOpenableIndicators();
}

void SlotLocked::OnDisabled() {
    if (auto* money = MoneyManager::Instance()) money->RemoveSettledListeners(this);
    _tutorialHand.Kill();
    Unsubscribe(EventTypes::OPENED_SLOTS_FULLNESS, this, &SlotLocked::OnOpenedSlotsFullness);
}

void SlotLocked::OnSlotSave() {
    if (SlotSystem* slot = GetAttachedSlotSystem()) slot->SetSlotValuesToCurrentLevelData();
}

void SlotLocked::ClickOnSlot() {
    OpenSlot();
    SelectionHaptic();
}

int SlotLocked::SlotAdaptedPrice() const {
    // The band picks one of three prices, and a price of 0 falls back to a fixed one. In the
    // WithBasePricePlus1 band, 0 gives 1000 and 800 gives 800.
    switch (PriceBand(GetSetPlayerDataValues::GetCheckPointRealStage(), _unlockAtCheckpointNumber)) {
        case LockedOpenType::WithBasePricePlus1: return _expensivePrice ? _expensivePrice : 1000;
        case LockedOpenType::WithBasePricePlus2: return _moreExpensivePrice ? _moreExpensivePrice : 1500;
        default: return _price ? _price : 500;
    }
}

bool SlotLocked::CheckHasAmountMoneyToOpenSlot() const {
    return ControlAndCheckManager::Instance()->HasAmountMoney(static_cast<float>(SlotAdaptedPrice()));
}

bool SlotLocked::IsFree() const {
    return OpensForFree(GetSetPlayerDataValues::GetCheckPointRealStage(), _unlockAtCheckpointNumber);
}

bool SlotLocked::CanOpen() const { return IsFree() || CheckHasAmountMoneyToOpenSlot(); }

void SlotLocked::SetUnlockAtCheckpointNumber(int value) {
    // Stored before the refresh below, which reads it for both the free test and the price.
    _unlockAtCheckpointNumber = value;
    slotLockedCheckpointVersion->SetUnlockAt(value);
    OnCheckAndFetchLockedSlotOpenableIndicators();
}

void SlotLocked::OpenSlot() {
    if (!CanOpen()) return RefuseOpening();
    const bool isFree = IsFree();
    // The price goes by the distance that was shown, so it is read before anything changes.
    int price = SlotAdaptedPrice();
    // Tells the listeners of SLOT_OPENED how the slot was opened: by checkpoint, or in which price
    // band it was paid for.
    LockedOpenType openType =
        isFree ? LockedOpenType::WithCheckpoint
               : PriceBand(GetSetPlayerDataValues::GetCheckPointRealStage(), _unlockAtCheckpointNumber);
    // Used without a null test, so a slot that can be tapped must sit under a SlotSystem.
    SlotSystem& position = *GetAttachedSlotSystem();
    SlotController& slots = *TableManager::GetSlotsInPlay();

    if (!slots.GetRentedSlot()) slots.ShowAvailableRentableSlotEvent();
    if (!isFree) Pay(price);
    position.ChangeSlotType(SlotType::SlotOpened, true, false);
    Raise(AudioEnum::PlaySlotPurchase);
    Raise(EventTypes::SLOTCONTROLLER_RESUBSCRIBE);
    slots.HandleNextSlotAfterPurchase(&position);
    Raise(EventTypes::SLOT_OPENED, SlotOpenedEventParameters{SlotIndex, openType});
    // Comes last, so that the level data is written after the payment and the change of type.
    OnSlotSave();
}

void SlotLocked::RefuseOpening() {
    Raise(EventTypes::NOT_ENOUGH_MONEY_TO_OPEN_NEW_SLOT,
          OpenShopEParams{ShopOpenType::Coins, ShopOpenFrom::NotEnoughMoneyToOpenNewSlot});
    if (auto* money = MoneyVirtualController::Instance())
        money->SpawnNotEnoughMoneyVirtualAndSet(Transform().Position() - vec3(0, 1.7f, 0), 1, 2, false);
    slotLockedDecorator->OnPlayNotEnoughMoneySequence();
}

void SlotLocked::Pay(int price) {
    MProductData spending;
    spending.ProcessType = ProcessType::Spent;
    spending.ProcessName = ProcessName::InGame;
    // The record takes the price as a positive amount, while the balance change below takes it
    // negated.
    spending.SpentList.push_back({ItemType::currency, ItemName::money, price, 0, "", "", ""});
    ReportEconomy("slot_opened", spending, "Slot");
    MoneyManager::Instance()->ChangeMoneyAmount(static_cast<float>(-price));
}

void SlotLocked::OnCheckAndFetchLockedSlotOpenableIndicators() {
    if (!IsEnabled()) return;  // it is done again when the slot shows up
    if (IsFree()) {
        IsFreeByCheckpointNumber = true;
        slotLockedCheckpointVersion->SetWithChekpoint();
    } else {
        // The price is shown even when the money falls short; the second argument tells the two
        // cases apart.
        slotLockedCheckpointVersion->SetWithPrice(std::to_string(SlotAdaptedPrice()), CheckHasAmountMoneyToOpenSlot());
    }
}

void SlotLocked::TutorialHandActivation(bool value, float delayTime) {
    ActivateTutorialHand(_tutorialHand, TutorialHandParent, value, delayTime);
}

void SlotLocked::OnOpenedSlotsFullness(const OpenedSlotsFullnessEventParameters& parameters) {
    // Takes the tutorial hand away without delay once the opened slots are less than almost full;
    // nothing here brings it up again.
    if (parameters.fullnessPercentage < ControlAndCheckManager::AlmostFull) TutorialHandActivation(false, 0);
}

}  // namespace game

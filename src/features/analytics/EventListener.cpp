/*
 * Reports what happens on the board and keeps some of the player's counts. `Listen` ties events
 * that carry no details to rows of `kPlainEvents`, and the others to handlers of their own. Most
 * reports go through `Send`, which adds the common parameters. Handlers that count something send
 * their event first and raise the count afterwards. A bought slot also raises a booster event,
 * which `FeatureEventListener` reports in turn.
 */
#include "features/analytics/EventListener.h"

#include "core/GetSetPlayerDataValues.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "reports/analytics/EventFunctions.h"
#include "reports/analytics/EventManager.h"
#include "table/board/CurrentTable.h"

namespace game {

namespace {

using Player = GetSetPlayerDataValues;

// The event name that most board reports share; their "Type" tells them apart.
constexpr const char* kGamePlay = "GamePlay_ES";

/// An event of which there is nothing to say but that it happened.
struct PlainEvent {
    // A null `type` sends the event without a "Type", for events whose name says enough.
    EventTypes event;
    const char* name;
    const char* type;
};

// A new row is all a further plain event needs: `Listen` walks the whole table and makes a handler
// for each row. The table has to stay `constexpr`, because the rows are read while compiling.
constexpr PlainEvent kPlainEvents[] = {
    {EventTypes::SLOTS_ARE_FULL, kGamePlay, "SlotsAreFull"},
    {EventTypes::TUTORIAL_STARTED, kGamePlay, "TutorialStarted"},
    {EventTypes::TUTORIAL_COMPLETED, kGamePlay, "TutorialCompleted"},
    {EventTypes::EXTRA_COIN_OFFERED, kGamePlay, "RVExtraCoinsOffered"},
    {EventTypes::RENT_SLOT_AVAILABLE, kGamePlay, "RentSlotAvailable"},
    {EventTypes::RENT_SLOT_CLOSED, kGamePlay, "RentSlotClosed"},
    {EventTypes::ExitLevelButtonClicked, kGamePlay, "ExitButtonClicked"},
    {EventTypes::HomePagePlayLevel, kGamePlay, "HomePagePlayLevel"},
    {EventTypes::HomePagePlayNotEnoughHeart, kGamePlay, "HomePagePlayNotEnoughHeart"},
    {EventTypes::RESTART_BUTTON_CLICKED, kGamePlay, "RestartButtonClicked"},
    {EventTypes::MONEY_2X_ACTIVATED, kGamePlay, "2XIncome"},
    {EventTypes::SKIPIT_OFFER_SHOP_CLICKED, "SkipItOffer_ES", "ShopClicked"},
    {EventTypes::SKIPIT_OFFER_IAP_CLICKED, "SkipItOffer_ES", "IAPClicked"},
    {EventTypes::SHUFFLE_SHOWED_UP, "ShuffleShowedUp", nullptr},
    {EventTypes::IAP_PANEL_OPENED, "IAPShopOpened", nullptr},
};

// Opening and closing the panel share these fields, so the two events can be compared: a changed
// count shows what was used in between.
EventData NoMoreMoves(const char* type) {
    return {{"Type", type},
            {"PlayOnCount", Player::GetPlayOnUsedCount()},
            {"ReviveCount", Player::GetReviveUsedCount()},
            {"ElementCount", GlobalVariables::SpawnedIngameElementCount}};
}

/// What blocks a player who can't nearly afford the next slot; null when nothing does.
const char* FindBlocker() {
    constexpr float kNearlyEnough = 0.9f;
    // At a price of 1000, having 950 is nearly enough and ends the search, while 800 goes on to
    // compare coin types with slots.
    if (CurrentTable::GetNextSlotPrice() * kNearlyEnough <= static_cast<float>(Player::GetMoney())) return nullptr;
    const int types = CurrentTable::GetCoinTypesCount(), slots = CurrentTable::GetOpenedSlotCount();
    if (types < slots) return nullptr;
    // With 5 open slots, 4 coin types block nothing, 5 give "BlockerLowSlot" and 6 give
    // "BlockerLowSlotExtra". Fewer types than slots were already sorted out above.
    return types == slots ? "BlockerLowSlot" : "BlockerLowSlotExtra";
}

}  // namespace

void EventListener::Listen() {
    // Expands to one `Hear` call per row. Each row gets its own instance of `OnPlainEvent`, and
    // the same instances are named again when the component is disabled, which is what lets the
    // subscriptions be found and removed.
    [this]<std::size_t... Row>(std::index_sequence<Row...>) {
        (Hear<&EventListener::OnPlainEvent<Row>>(kPlainEvents[Row].event), ...);
    }
    (std::make_index_sequence<std::size(kPlainEvents)>());
    Hear<&EventListener::CustomEventDeal>(EventTypes::DEAL);
    Hear<&EventListener::CustomMergeButtonClicked>(EventTypes::MERGE_BUTTON_CLICKED_EVENT);
    Hear<&EventListener::CustomMerge>(EventTypes::MERGE);
    Hear<&EventListener::CustomExtraCoinClaimed>(EventTypes::EXTRA_COIN_ADDED);
    Hear<&EventListener::CustomRentSlotOpened>(EventTypes::RENT_SLOT_OPENED);
    Hear<&EventListener::CustomSlotOpened>(EventTypes::SLOT_OPENED);
    Hear<&EventListener::CustomTableChanged>(EventTypes::TABLE_CHANGED);
    Hear<&EventListener::CustomLevelInitializationComplete>(EventTypes::LEVEL_INITIALIZATION_COMPLETE);
    Hear<&EventListener::CustomEventNoMoreMovesPanelOpened>(EventTypes::NOMOREMOVESPANELOPENED);
    Hear<&EventListener::CustomEventNoMoreMovesPanelClosed>(EventTypes::NOMOREMOVESPANELCLOSED);
    Hear<&EventListener::CustomEventOnApplicationQuit>(EventTypes::ONQUIT);
    Hear<&EventListener::OnCheckPointReached>(EventTypes::CHECKPOINT_REACHED);
}

// The row is a template argument because the handler receives nothing that tells which event
// called it.
template <std::size_t Row>
void EventListener::OnPlainEvent() {
    constexpr const PlainEvent& event = kPlainEvents[Row];
    Send(event.name, event.type ? EventData{{"Type", event.type}} : EventData());
}

void EventListener::CustomEventDeal(const DealEventParameters& deal) {
    Send(kGamePlay, {{"SpawnCoinCount", deal.SpawnableCoinCount}, {"Type", "Deal"}});
    // The deal is counted after its own report and before the check for a blocker.
    Player::SetDealCount(Player::GetDealCount() + 1);
    // A blocker goes out as an event of its own, so a deal can lead to two "GamePlay_ES" events.
    if (const char* blocker = FindBlocker()) Send(kGamePlay, {{"Type", blocker}});
}

// Sums up one press of the button; `CustomMerge` reports a single coin under the same event name,
// and "Type" separates the two.
void EventListener::CustomMergeButtonClicked(const MergeButtonClickedEventParameters& merge) {
    Send("Merge_ES", {{"IsCombo", merge.IsCombo},
                      {"ComboCount", merge.ComboCount},
                      {"CoinMoved", merge.CoinMoved},
                      {"CoinWrongMoved", merge.CoinWrongMoved},
                      {"Type", "MergeButtonClicked"}});
}

void EventListener::CustomMerge(const MergeEventParameters& merge) {
    Send("Merge_ES", {{"IsCombo", merge.IsCombo},
                      {"CoinNumber", merge.CoinIndex},
                      {"CoinBaseLevel", Player::GetCoinBaseLevel(merge.CoinIndex)},
                      {"Type", "MergedEach"}});
}

void EventListener::CustomExtraCoinClaimed() {
    Send(kGamePlay, {{"Type", "RVExtraCoinsClaimed"}});
    // Counts claimed coins only; the offer is a plain event and leaves the count alone.
    Player::SetExtraCoinCount(Player::GetExtraCoinCount() + 1);
}

void EventListener::CustomRentSlotOpened(const RentSlotOpenedEventParameters& rent) {
    Send(kGamePlay, {{"IsRewardedWatched", rent.IsRewardedAdWatched},
                     {"RentFromWhere", rent.RentFromWhere},
                     {"Type", "RentSlotOpened"}});
    Player::SetRentedCount(Player::GetRentedCount() + 1);
}

void EventListener::CustomSlotOpened(const SlotOpenedEventParameters& slot) {
    Send(kGamePlay, {{"SlotIndex", slot.SlotIndex},
                     {"Type", "SlotOpened"},
                     {"SlotStage", static_cast<int>(slot.lockedOpenType)},
                     {"ElementCount", GlobalVariables::SpawnedIngameElementCount}});
    // A slot that came with a checkpoint wasn't bought, so it is reported above but doesn't count
    // as a used booster.
    if (slot.lockedOpenType == LockedOpenType::WithCheckpoint) return;
    // Counted before the event is raised, so whoever hears it finds the new count.
    Player::SetBoosterUsedCount(BoosterTypes::SLOT_BUY, Player::GetBoosterUsedCount(BoosterTypes::SLOT_BUY) + 1);
    // `FeatureEventListener` answers this with "Boosters_ES" and, outside challenge mode, with a
    // "GamePlay_ES" event of the type "SlotBought". One purchase thus shows up there besides the
    // "SlotOpened" sent above.
    Raise(EventTypesBooster::BOOSTER_CUSTOM_EVENT,
          BoostersCustomParameters{BoosterTypes::SLOT_BUY, BoosterSubTypes::USED, BoosterPurchasedSubTypes::NONE, 1});
}

// Goes around `Send` to pass its own flag to `AddFixedEvents`. Without an event manager nothing is
// sent.
void EventListener::CustomTableChanged() {
    // The target that led here still counts.
    if (auto* events = EventManager::Instance())
        events->SendCustomEvent("TableChanged", EventFunctions::AddFixedEvents({}, true));
}

void EventListener::CustomLevelInitializationComplete() {
    // Goes on when either number is 1: level 7 as the first in its table sends the event, level 7
    // as the third doesn't.
    if (Player::GetLevel() != 1 && Player::GetLevelInTable() != 1) return;
    // The zeros are only fields of this event; the counts stored for the player aren't touched
    // here.
    EventData counters;
    for (const char* name : {"RentedCount", "DealCount", "MergeCount", "ComboCount", "ShuffleCount", "2XIncomeCount",
                             "ExtraCoinCount", "Free100CoinsCount", "CoinMoved", "CoinWrongMove"})
        counters.Set(name, 0);
    Send("NewTarget", counters);
}

void EventListener::CustomEventNoMoreMovesPanelOpened() { Send(kGamePlay, NoMoreMoves("NoMoreMovesPanelOpened")); }
void EventListener::CustomEventNoMoreMovesPanelClosed() { Send(kGamePlay, NoMoreMoves("NoMoreMovesPanelClosed")); }

void EventListener::CustomEventOnApplicationQuit(const OnQuitEventParameters& quit) {
    Send("Game_ES", {{"QuitType", quit.QuitType}, {"Type", "OnQuit"}});
}

void EventListener::OnCheckPointReached(const LevelUpEParams& stage) {
    // "Type" depends on whether the checkpoint is a real one, but both stages are sent either way.
    Send(kGamePlay, {{"Type", stage.IsRealCheckPoint ? "CheckPointRealReached" : "CheckPointReached"},
                     {"CheckPointStage", stage.CheckPointStage},
                     {"CheckPointRealStage", stage.CheckPointRealStage}});
}

}  // namespace game

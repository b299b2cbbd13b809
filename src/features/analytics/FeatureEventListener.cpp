/*
 * Reports purchases, ads, boosters, hearts, races, notifications and opened screens. `Listen` ties
 * each event to a handler, and the events for changed ad caps to one template that takes its word
 * from `kCaps`. Handlers with a single event build its fields from the record and call `Send`.
 * Boosters and ads work with the event manager directly, since they reach several services or need
 * parameters that depend on the game's mode.
 */
#include "features/analytics/FeatureEventListener.h"

#include <cstdlib>

#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "features/analytics/ProgressParameters.h"
#include "features/shop/ShopController.h"
#include "reports/analytics/EventFunctions.h"
#include "reports/analytics/EventManager.h"

namespace game {

namespace {

// Pairs an event with the word it is reported under.
struct Cap {
    RVCapEventTypes event;
    const char* word;
};

// The position of a row selects its handler, so the rows can be reordered freely, and a new one is
// subscribed without further changes.
constexpr Cap kCaps[] = {
    {RVCapEventTypes::BOOSTER_SHUFFLE_RVCAP_COUNT_CHANGED, "Shuffle"},
    {RVCapEventTypes::BOOSTER_HAMMER_RVCAP_COUNT_CHANGED, "Hammer"},
    {RVCapEventTypes::BOOSTER_FREEMOVE_RVCAP_COUNT_CHANGED, "FreeMove"},
    {RVCapEventTypes::BOOSTER_UNDO_RVCAP_COUNT_CHANGED, "Undo"},
    {RVCapEventTypes::BOOSTER_REVERSE_RVCAP_COUNT_CHANGED, "Reverse"},
    {RVCapEventTypes::RENT_RVCAP_COUNT_CHANGED, "Rent"},
    {RVCapEventTypes::REVIVE_RVCAP_COUNT_CHANGED, "Revive"},
    {RVCapEventTypes::HEART_RVCAP_COUNT_CHANGED, "Heart"},
    {RVCapEventTypes::SPIN_RVCAP_COUNT_CHANGED, "Spin"},
};

/// Null for the kinds whose use goes without a type.
const char* TypeOfUse(BoosterTypes booster) {
    // There is no `default`, so a compiler that checks switches can point out a kind that was
    // added to the enum but not here.
    switch (booster) {
        case BoosterTypes::UNDO: return "UndoBoosterUsed";
        case BoosterTypes::FREE_MOVE: return "FreeMoveBoosterUsed";
        case BoosterTypes::SHUFFLE: return "ShuffleBoosterUsed";
        case BoosterTypes::REVERSE: return "ReverseBoosterUsed";
        case BoosterTypes::HAMMER: return "HammerBoosterUsed";
        case BoosterTypes::SLOT_BUY: return "SlotBought";
        // Listed to show they are left out on purpose; both reach the null below.
        case BoosterTypes::RENT:
        case BoosterTypes::TIME_FREEZE: break;
    }
    return nullptr;
}

}  // namespace

void FeatureEventListener::Listen() {
    using Listener = FeatureEventListener;
    // Keys of different enums can stand side by side, since `Hear` takes the type of the key as a
    // template parameter.
    Hear<&Listener::CustomIAPPurchase>(IAPResultType::PURCHASE_SUCCEED);
    Hear<&Listener::CustomEventInterstitialShowed>(EventTypes::INTERSTITIAL_SHOWED);
    Hear<&Listener::CustomRewardedAdReceived>(EventTypes::REWARDED_AD_RECEIVED);
    Hear<&Listener::CustomInsterstitial>(EventTypes::INTERSTITIAL);
    Hear<&Listener::CustomRewarded>(EventTypes::REWARDED);
    Hear<&Listener::OnUIActivation>(EventTypes::UI_ACTIVATION);
    Hear<&Listener::OnShopClickedManually>(EventTypes::SHOP_OPENED_MANUALLY);
    Hear<&Listener::OnHeartCountChanged>(EventTypes::HEART_COUNT_CHANGED);
    Hear<&Listener::OnNotificationClick>(EventTypes::CHECK_NOTIFICATION_CLICK);
    Hear<&Listener::OnRaceStarted>(EventTypes::RaceStarted);
    Hear<&Listener::OnRaceCompleted>(EventTypes::RaceCompleted);
    Hear<&Listener::OnBoosterCustomEvents>(EventTypesBooster::BOOSTER_CUSTOM_EVENT);
    // Makes one handler per row of `kCaps`, the same ones on enabling and disabling, so that each
    // subscription can be removed again.
    [this]<std::size_t... Row>(std::index_sequence<Row...>) {
        (Hear<&Listener::OnRVCapChanged<Row>>(kCaps[Row].event), ...);
    }
    (std::make_index_sequence<std::size(kCaps)>());
}

void FeatureEventListener::CustomIAPPurchase(const IAPPurchaseEventParameters& purchase) {
    EventData data{{"IAPType", purchase.IAPProductType}};
    const auto* shop = ShopController::Instance();
    // "From" is left out when no shop is selected, as a purchase may happen without one.
    if (shop && shop->SelectedShop) data.Set("From", shop->SelectedShop->shopOpenFrom);
    Send("IAP_ES", data);
}

// Takes no record and builds no data here; the event manager does the reporting.
void FeatureEventListener::OnShopClickedManually() { EventManager::Instance()->ShopOpened(); }

// Reports a booster that was used, bought or refused. A hammer used in normal play sends
// "Boosters_ES" through `BoosterUsedEvents`, with "IsCalendar" 0 and the element count, and then
// "GamePlay_ES" with "HammerBoosterUsed". Used in a challenge, it has "IsCalendar" 1, the level's
// parameters and no element count, and the second event is dropped.
void FeatureEventListener::OnBoosterCustomEvents(const BoostersCustomParameters& booster) {
    const bool isChallenge = GameStateManager::Instance()->CheckGameState(GameStates::CHALLENGE_MODE);
    const bool isUsed = booster.BoosterSubType == BoosterSubTypes::USED;
    // Built by hand because these events go straight to the event manager and not through `Send`,
    // which would add the common parameters.
    EventData data = EventFunctions::AddFixedEvents({});
    data.Add({{"Type", booster.BoosterType},
              {"SubType", booster.BoosterSubType},
              {"PurchasedSubType", booster.BoosterPurchasedSubType},
              {"Count", std::to_string(booster.Count)}});
    // Moving hands the fields over and takes back the extended set, so the lines below go on with
    // the same variable.
    if (isChallenge) data = AddFixedEventsForChallengeLevels(std::move(data));
    data.Set("IsCalendar", isChallenge ? 1 : 0);
    // The element count describes the normal board, so a challenge leaves it out, and so does an
    // attempt that failed for lack of money.
    if (!isChallenge && booster.BoosterSubType != BoosterSubTypes::NOT_ENOUGH_MONEY)
        data.Set("ElementCount", GlobalVariables::SpawnedIngameElementCount);
    // Whatever isn't a use ends here with a single event.
    if (!isUsed) return EventManager::Instance()->SendCustomEvent("Boosters_ES", data);
    EventManager::Instance()->BoosterUsedEvents("Boosters_ES", booster.BoosterType, data);
    // A challenge has no part in "GamePlay_ES", so its report is complete at this point.
    if (isChallenge) return;
    const char* type = TypeOfUse(booster.BoosterType);
    Send("GamePlay_ES", type ? EventData{{"Type", type}} : EventData());
}

// Reports to "AdWatch_ES" that an ad was shown; the separate `INTERSTITIAL` event, handled further
// down, follows its stages for the other services.
void FeatureEventListener::CustomEventInterstitialShowed(const InterstitialShowedEventParameters& ad) {
    Send("AdWatch_ES", {{"InterType", ad.InterType}, {"Inter_Count", ad.InterCount}, {"Type", "InterstitialShowed"}});
}

void FeatureEventListener::CustomRewardedAdReceived(const RewardedAdReceivedEventParameters& video) {
    Send("AdWatch_ES",
         {{"RewardedType", video.RewardedType}, {"RV_Count", video.RewardedCount}, {"Type", "RewardedReceived"}});
}

void FeatureEventListener::CustomInsterstitial(const InterstitialEventParameters& ad) {
    EventManager& events = *EventManager::Instance();
    // Only an ad that reached its end counts as watched for Adjust and Firebase. The two calls
    // below get every stage and pass the whole record on.
    if (ad.InterstitalEventType == InterstitialEventParameters::InterstitialEventTypes::END)
        events.SendCustomEventsForAdjustAndFirebase("watch_interstitial", ad.InterCount);
    events.SendInterstitialEventKestrune(ad);
    events.SendInterstitialEventByteBrew(ad);
}

void FeatureEventListener::CustomRewarded(const RewardedEventParameters& video) {
    EventManager& events = *EventManager::Instance();
    // A video counts as watched only when its reward is collected, so one that was merely started
    // or closed early doesn't raise this event.
    if (video.RewardedEventType == RewardedEventParameters::RewardedEventTypes::COLLECT)
        events.SendCustomEventsForAdjustAndFirebase("watch_rewarded", video.RewardedCount);
    events.SendRewardedEventKestrune(video);
    events.SendRewardedEventByteBrew(video);
}

// `Row` tells which cap changed, so the record only has to supply the numbers.
template <std::size_t Row>
void FeatureEventListener::OnRVCapChanged(const RVCapEParams& cap) {
    Send("GamePlay_ES", {{"Type", "RVCap"},
                         {"SubType", kCaps[Row].word},
                         {"RVCapMaxCount", std::to_string(cap.RVCap)},
                         {"RVCapCount", std::to_string(cap.RVCount)}});
}

// One change makes two reports. "Amount" drops the sign, so losing a heart sends 1 there, with the
// kind of change in "SubType"; "PurchaseLevel" in "Heart_ES" keeps the sign and sends -1.
void FeatureEventListener::OnHeartCountChanged(const HeartCountChangedEventParameters& hearts) {
    Send("GamePlay_ES", {{"Type", "HeartCountChanged"},
                         {"Amount", std::abs(hearts.ChangeAmount)},
                         {"SubType", hearts.HeartCountChangeType}});
    Send("Heart_ES", {{"Type", hearts.HeartCountChangeType},
                      {"GainedType", hearts.GainedType},
                      {"PurchaseStep", GetSetPlayerDataValues::GetHeartPurchaseStepCount()},
                      {"PurchaseLevel", hearts.ChangeAmount},
                      {"EndlessHeartActive", hearts.IsEndlessHeartActive}});
}

// Passes on the text of the notification that was clicked, not an id.
void FeatureEventListener::OnNotificationClick(const CheckNotificationEParams& notification) {
    Send("Notification_ES", {{"Title", notification.Title}, {"Description", notification.Description}});
}

// "State" holds the game state from the record, not the one at the time of the report.
void FeatureEventListener::OnUIActivation(const UIActivationEventParameters& screen) {
    Send("UIActivation_ES", {{"Type", screen.UIActivation}, {"UI", screen.ClassName}, {"State", screen.GameState}});
}

void FeatureEventListener::OnRaceStarted(const RaceStartEParams& race) {
    Send("RaceStart", {{"RaceStartCoin", race.RaceStartCoin},
                       {"RaceTargetCoin", race.RaceTargetCoin},
                       {"RaceOfferType", race.RaceOfferType},
                       {"RaceType", race.RaceType}});
}

// The coins use the same keys as in "RaceStart", although the record names them differently, so
// both ends of a race can be compared. Rank and percentage exist only here, the offer type only at
// the start.
void FeatureEventListener::OnRaceCompleted(const RaceCompletedEParams& race) {
    Send("RaceFinish", {{"Rank", race.Rank},
                        {"CompletePercent", race.CompletePercentage},
                        {"RaceStartCoin", race.StartCoin},
                        {"RaceTargetCoin", race.TargetCoin},
                        {"RaceType", race.RaceType}});
}

}  // namespace game

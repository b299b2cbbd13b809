/*
 * Turns what happens in the game into JSON and queues it separately for each analytics tool. Each
 * queued entry is a function that hands the finished text to the analytics service when the queue
 * runs it. Custom events go through the queue's AddEvent, while economy and advertising events go
 * through AddEventNow. The queue may be absent, and then the event is dropped without a word.
 */
#include "analytics/EventManager.h"

#include "analytics/EconomyRecord.h"
#include "analytics/EventQueue.h"
#include "core/events/GameEvents.h"
#include "services/Analytics.h"
#include "services/Services.h"

namespace game {

namespace {

using Tool = EventQueue::EventToolTypes;

// What is sent is settled at the call; the delivery may come much later.
std::function<void()> Delivery(Tool tool, const std::string& event, std::string parameters) {
    // Captures copies of the event's name and parameters, because the caller's strings may be gone
    // by the time of delivery. The service is looked up only then.
    return [tool, event, parameters = std::move(parameters)] {
        services::Services::Current().analytics->Send(EnumName(tool), event, parameters);
    };
}

void Queue(Tool tool, const std::string& event, std::string parameters) {
    if (auto* queue = EventQueue::Instance()) queue->AddEvent(Delivery(tool, event, std::move(parameters)), tool);
}

void QueueNow(Tool tool, const std::string& event, std::string parameters) {
    if (auto* queue = EventQueue::Instance()) queue->AddEventNow(Delivery(tool, event, std::move(parameters)), tool);
}

std::string JsonOf(const EventParameters& parameters) {
    std::string json;
    parameters.WriteTo(json);
    return json;
}

}  // namespace

void EventManager::SendCustomEvent(const std::string& eventName, const EventData& additionalData, bool sendKestrune) {
    Queue(Tool::gameanalytics, eventName, additionalData.Json());
    // The flag decides about this tool alone; the other two get every custom event.
    if (sendKestrune) Queue(Tool::kestrune, eventName, additionalData.Json());
    Queue(Tool::bytebrew, eventName, additionalData.Json());
}

void EventManager::SendEconomyEventToByteBrew(const std::string& purchaseName, const MProductData& economyProductData) {
    bool isBought = economyProductData.ProcessName == ProcessName::IAP;
    // Sends one event per item, so a purchase with two received items and one spent makes three
    // events that share the purchase name.
    auto send = [&](const std::vector<MProduct>& items, ProcessType accrual) {
        for (const MProduct& item : items) {
            EventData data{{"PurchaseName", purchaseName},
                           {"ItemName", item.ItemName},
                           {"ItemType", item.ItemType},
                           {"ItemAmount", item.Amount},
                           {"AccrualType", accrual}};
            // Only the spent side of a real purchase has a price in money; its amount is written
            // both as ItemAmount above and as LocalizedPriceAmount.
            if (isBought && accrual == ProcessType::Spent) {
                data.Set("LocalizedPrice", item.LocalizedPrice);
                data.Set("LocalizedPriceAmount", item.Amount);
            }
            QueueNow(Tool::bytebrew, "Economy_ES", data.Json());
        }
    };
    // Received items are marked as bought for an in-app purchase and as earned otherwise. This
    // label comes from ProcessName, not from the record's ProcessType.
    send(economyProductData.ReceivedList, isBought ? ProcessType::IAPBought : ProcessType::Earned);
    send(economyProductData.SpentList, ProcessType::Spent);
}

void EventManager::SendEconomyEventToKestrune(const std::string& purchaseName, const MProductData& economyProductData,
                                              const std::string& placement) {
    // Here the whole purchase is a single event: both lists go in as they are, and the purchase
    // name becomes the event's name rather than a parameter.
    EventData data{{"Placement", placement},
                   {"Received", economyProductData.ReceivedList},
                   {"Spent", economyProductData.SpentList}};
    QueueNow(Tool::kestrune, purchaseName, data.Json());
}

void EventManager::SendInterstitialEventKestrune(const InterstitialEventParameters& interParam) {
    QueueNow(Tool::kestrune, "Interstitial", JsonOf(interParam));
}

void EventManager::SendInterstitialEventByteBrew(const InterstitialEventParameters& interParam) {
    QueueNow(Tool::bytebrew, "Interstitial", JsonOf(interParam));
}

void EventManager::SendRewardedEventKestrune(const RewardedEventParameters& rewardedParam) {
    QueueNow(Tool::kestrune, "Rewarded", JsonOf(rewardedParam));
}

void EventManager::SendRewardedEventByteBrew(const RewardedEventParameters& rewardedParam) {
    QueueNow(Tool::bytebrew, "Rewarded", JsonOf(rewardedParam));
}

// These events have no parameters, so an empty JSON object keeps the text valid JSON like the
// others.
void EventManager::SendBannerShowRequestedEventKestrune() { QueueNow(Tool::kestrune, "BannerShowRequested", "{}"); }
void EventManager::SendBannerShowRequestedEventByteBrew() { QueueNow(Tool::bytebrew, "BannerShowRequested", "{}"); }

void EventManager::SendCustomEventsForAdjustAndFirebase(const std::string& eventName, int value) {
    // Both tools get the same text; a value of 3 is sent as {"Value":3}.
    for (Tool tool : {Tool::adjust, Tool::firebase}) Queue(tool, eventName, EventData{{"Value", value}}.Json());
}

}  // namespace game

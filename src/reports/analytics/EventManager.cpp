/*
 * Wraps the delivery of each report in an action and gives it to the EventQueue under the tool it
 * is meant for. Event data is copied into the action when the report is made, and so are most
 * snapshots, so a later delivery still describes the moment of the event. Queue and QueueNow are
 * the usual ways in, cohorts have their own, and abandoned missions and the end of the game go to
 * the publisher directly. Without an EventQueue, queued reports are dropped.
 */
#include "reports/analytics/EventManager.h"

#include "core/CustomLogger.h"
#include "core/GameManager.h"
#include "core/events/GameEvents.h"
#include "reports/ads/AdsController.h"
#include "reports/ads/AdsManager.h"
#include "reports/analytics/AdjustCutomEvent.h"
#include "reports/analytics/AdjustIntegration.h"
#include "reports/analytics/Containment.h"
#include "reports/analytics/EconomyRecord.h"
#include "reports/analytics/EventFunctions.h"
#include "reports/analytics/FireBaseCustomEvent.h"
#include "reports/analytics/GameAnalyticsCustomEvent.h"

namespace game {

namespace {

EventData Block() { return EventFunctions::AddFixedEvents({}); }
EventData PublisherBlock() { return EventFunctions::AddFixedEventsForKestrune(); }

/// What the video that was just watched gives.
PublisherProducts TakeVideoReward() {
    PublisherProducts products;
    auto* ads = AdsManager::Instance();
    // The exchange empties the slot, so a reward is reported with one video and not again with the
    // next. Without a record the list stays empty.
    const auto record = ads ? std::exchange(ads->currentMProductdata, nullptr) : nullptr;
    if (record)
        for (const MProduct& product : record->ReceivedList) products.push_back(PublisherProduct::Of(product));
    return products;
}

}  // namespace

EventManager::Action EventManager::Logged(Tool tool, std::string what, Action delivery) const {
    // Without debug output the action is returned as it came. Otherwise the log line follows the
    // delivery, so a delivery that throws writes none.
    if (!ShowDebugInfo) return delivery;
    return [tool, what = std::move(what), delivery = std::move(delivery)] {
        delivery();
        CustomLogger::Log(std::string(EnumName(tool)) + ": " + what, CustomLogger::Yellow);
    };
}

void EventManager::Queue(Tool tool, const std::string& what, Action delivery) const {
    if (auto* queue = EventQueue::Instance()) queue->AddEvent(Logged(tool, what, std::move(delivery)), tool);
}

void EventManager::QueueNow(Tool tool, const std::string& what, Action delivery) const {
    if (auto* queue = EventQueue::Instance()) queue->AddEventNow(Logged(tool, what, std::move(delivery)), tool);
}

void EventManager::SendCustomEvent(const std::string& eventName, const EventData& additionalData, bool sendKestrune) {
    // The actions share one copy of the parameters and hold just a pointer to it. It's const, so
    // no tool can change what another one sends.
    const auto data = std::make_shared<const EventData>(additionalData);
    // Formatting builds and parses the whole JSON, so it's done for debug output alone.
    const std::string what = ShowDebugInfo ? eventName + ": " + data->ToFormattedString() : eventName;
    Queue(Tool::gameanalytics, what, [=] { GameAnalyticsCustomEvent::SendCustomEvent(eventName, *data); });
    // This action delivers nothing, yet it takes its turn in the queue and shows in the debug log.
    if (sendKestrune) Queue(Tool::kestrune, what, [] {});
    Queue(Tool::bytebrew, what, [=] { ByteBrewCustomEvent::SendCustomEvent(eventName, *data); });
}

void EventManager::SendEventName(const std::string& eventName) {
    Queue(Tool::bytebrew, eventName, [=] { ByteBrewCustomEvent::SendCustomEvent(eventName); });
}

void EventManager::BoosterUsedEvents(const std::string& eventName, BoosterTypes boosterType,
                                     const EventData& additionalData) {
    SendCustomEvent(eventName, additionalData);
    // The publisher gets the booster's name as an argument of its own, copied into a string that
    // the action owns.
    Queue(Tool::kestrune, eventName, [=, booster = std::string(EnumName(boosterType))] {
        KestruneCustomEvent::SendBoosterUsedEvent(booster, additionalData);
    });
}

void EventManager::SendCustomEventsForAdjustAndFirebase(const std::string& eventName, int value) {
    // Both services get the same name and value. A value without a token still queues an adjust
    // action, which then sends nothing.
    Queue(Tool::adjust, eventName, [=] { AdjustCutomEvent::SendEvent(eventName, value); });
    Queue(Tool::firebase, eventName, [=] { FireBaseCustomEvent::SendCustomEventsForFirebase(eventName, value); });
}

void EventManager::SendEconomyEventToByteBrew(const std::string& purchaseName, const MProductData& economyProductData) {
    // Block() runs while the lambda is created, so the snapshot belongs to this moment and not to
    // the delivery.
    QueueNow(Tool::bytebrew, purchaseName,
             [=, block = Block()] { ByteBrewCustomEvent::SendEconomyEvent(purchaseName, economyProductData, block); });
}

void EventManager::SendEconomyEventToKestrune(const std::string& purchaseName, const MProductData& economyProductData,
                                              const std::string& placement) {
    QueueNow(Tool::kestrune, purchaseName, [=, block = PublisherBlock()] {
        KestruneCustomEvent::SendEconomyEvent(purchaseName, economyProductData, placement, block);
    });
}

void EventManager::SendInterstitialEventKestrune(const InterstitialEventParameters& interParam) {
    QueueNow(Tool::kestrune, "Interstitial",
             [=, block = PublisherBlock()] { KestruneCustomEvent::SendInterstitialEvent(interParam, block); });
}

void EventManager::SendInterstitialEventByteBrew(const InterstitialEventParameters& interParam) {
    QueueNow(Tool::bytebrew, "Interstitial",
             [=, block = Block()] { ByteBrewCustomEvent::SendInterstitialEvent(interParam, block); });
}

void EventManager::SendRewardedEventKestrune(const RewardedEventParameters& rewardedParam) {
    const bool isCollected = rewardedParam.RewardedEventType == RewardedEventParameters::RewardedEventTypes::COLLECT;
    // Taking the reward empties the slot in AdsManager, so a collected video must be reported here
    // once. It's taken before queueing, as another video could have changed the slot by the time
    // of delivery. Other types leave it alone.
    const PublisherProducts reward = isCollected ? TakeVideoReward() : PublisherProducts();
    QueueNow(Tool::kestrune, "Rewarded",
             [=, block = PublisherBlock()] { KestruneCustomEvent::SendRewardedEvent(rewardedParam, reward, block); });
}

void EventManager::SendRewardedEventByteBrew(const RewardedEventParameters& rewardedParam) {
    QueueNow(Tool::bytebrew, "Rewarded",
             [=, block = Block()] { ByteBrewCustomEvent::SendRewardedEvent(rewardedParam, block); });
}

// Like custom events, banners are nothing that the publisher takes.
void EventManager::SendBannerShowRequestedEventKestrune() {
    QueueNow(Tool::kestrune, "Banner", [] {});
}

void EventManager::SendBannerShowRequestedEventByteBrew() {
    // The snapshot is taken now, but the network is read on delivery and is the last one known by
    // then.
    QueueNow(Tool::bytebrew, "Banner",
             [block = Block()] { ByteBrewCustomEvent::SendBannerEvent(AdsController::LastBannerNetwork, block); });
}

void EventManager::SendProgressionEvent_GA(ProgressionTypes type, const Mission& mission) {
    Queue(Tool::gameanalytics, "Progression",
          [=] { GameAnalyticsCustomEvent::SendProgressionEvent(type, mission.Type, mission.Id); });
}

void EventManager::SendProgressionEvent_ByteBrew(ProgressionTypes type, const Mission& mission,
                                                 const EventData& additionalData) {
    // One call queues two events: the short Progression with status, environment and stage, then
    // Progression_ES with the caller's parameters.
    QueueProgression(type, mission.Type, mission.Id);
    // Indexed by ProgressionTypes, so FAIL, the value 3, gives Fail. The short event has its own
    // wording, such as Failed, so the two lists aren't interchangeable.
    constexpr const char* kNames[] = {"", "Start", "Complete", "Fail"};
    // The lambda is mutable because it sets Type in its own copy; the caller's parameters stay
    // unchanged.
    Queue(Tool::bytebrew, "Progression",
          [=, data = additionalData, name = kNames[static_cast<std::size_t>(type)]]() mutable {
              data.Set("Type", name);
              ByteBrewCustomEvent::SendCustomEvent("Progression_ES", data);
          });
}

void EventManager::SendAbandonedEvent_ByteBrew(const RestartEventParameters& eParams, const EventData& additionalData) {
    EventData data = additionalData;
    // Added last, so a Type that came with the caller's parameters gives way to Abandoned.
    data.Add({{"RestartType", eParams.RestartType}, {"Location", eParams.RestartLocation}, {"Type", "Abandoned"}});
    Queue(Tool::bytebrew, "Abandoned", [data] { ByteBrewCustomEvent::SendCustomEvent("Progression_ES", data); });
}

void EventManager::SendMission_Kestrune(MissionReport report, const Mission& mission, const EventData& additionalData,
                                        const EventData& details) {
    QueueNow(Tool::kestrune, mission.Name, [=] {
        // Sent within the same action, so partners hear of the mission just ahead of the
        // publisher. The call contains its own std::exception, which therefore can't keep the
        // mission's report from going out.
        if (report == MissionReport::MissionCompleted) AdjustIntegration::CompleteLevelPartnerEvent(mission.Id);
        KestruneCustomEvent::SendMission(report, mission, additionalData, details);
    });
}

void EventManager::SendAbandonedEvent_Kestrune(const Mission& mission, const EventData& additionalData) {
    // Sent at once instead of queued. As Contain ends a std::exception, the trigger below is
    // cleared even when sending fails, and the same abandonment doesn't stay marked.
    Contain([&] { KestruneCustomEvent::SendMission(MissionReport::MissionAbandoned, mission, additionalData); });
    GameManager::SetAbandonedEventTrigger(false);
}

void EventManager::QueueProgression(ProgressionTypes type, const std::string& environment, int stage) const {
    // The environment is also the label in the debug log. Completing level 4 of TimerLevel is sent
    // as Status=Completed;Environment=TimerLevel;Stage=4; in flat form.
    Queue(Tool::bytebrew, environment, [=] { ByteBrewCustomEvent::SendProgressionEvent(type, environment, stage); });
}

void EventManager::SendProgressionEventForTimerLevel(ProgressionTypes eventType, int levelNumber) {
    QueueProgression(eventType, "TimerLevel", levelNumber);
}

void EventManager::SendProgressionEventForTimerTableLevel(ProgressionTypes eventType, int levelNumber) {
    QueueProgression(eventType, "TimerTableLevel", levelNumber);
}

void EventManager::SendProgressionEventForChallengeLevels(ProgressionTypes eventType, const std::string& eventName,
                                                          int levelNumber) {
    QueueProgression(eventType, eventName, levelNumber);
}

void EventManager::ABCohort(const std::string& experimentName, const std::string& experimentCohort) {
    auto* queue = EventQueue::Instance();
    if (!queue) return;
    // Cohorts go to the queue without Logged, so ShowDebugInfo writes no line for them. Each
    // action holds its own copies of both names, as the references may be gone by the time it
    // runs.
    queue->AddCohortEvent([=] { KestruneCustomEvent::AbCohort(experimentName, experimentCohort); }, Tool::kestrune);
    queue->AddCohortEvent(
        [=] {
            ByteBrewCustomEvent::SendCustomEvent(
                "AB_Tests_ES", {{"experimentName", experimentName}, {"experimentCohort", experimentCohort}});
        },
        Tool::bytebrew);
}

void EventManager::ShopOpened() {
    // Here the snapshot is taken inside the action, so it shows the state on delivery rather than
    // on opening the shop.
    Queue(Tool::kestrune, "shop_entered", [] { KestruneCustomEvent::ShopOpened(PublisherBlock()); });
}

void EventManager::OnQuit() {
    // Called directly, as an action that still waits in the queue might not run before the game
    // ends. Contain keeps a std::exception from disturbing the exit.
    Contain([] { KestruneCustomEvent::SendGameEnded(); });
}

}  // namespace game

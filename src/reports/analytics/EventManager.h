#pragma once

#include <functional>
#include <string>

#include "core/Engine.h"
#include "reports/analytics/ByteBrewCustomEvent.h"
#include "reports/analytics/EventQueue.h"
#include "reports/analytics/KestruneCustomEvent.h"

namespace game {

struct RestartEventParameters;

/// The one entry through which the game reports what happens in it. Values are those of the moment of the call; the services
/// get them when they are ready.
class EventManager : public Singleton<EventManager> {
public:
    /// Logs each delivery.
    bool ShowDebugInfo = false;

    /// With `sendKestrune`, the publisher has its turn too; it takes no custom events today.
    void SendCustomEvent(const std::string& eventName, const EventData& additionalData, bool sendKestrune = false);
    /// An event that is only a name.
    void SendEventName(const std::string& eventName);
    void BoosterUsedEvents(const std::string& eventName, BoosterTypes boosterType, const EventData& additionalData);
    /// Counts a milestone.
    void SendCustomEventsForAdjustAndFirebase(const std::string& eventName, int value);

    void SendEconomyEventToByteBrew(const std::string& purchaseName, const MProductData& economyProductData);
    void SendEconomyEventToKestrune(const std::string& purchaseName, const MProductData& economyProductData,
                                    const std::string& placement);

    void SendInterstitialEventKestrune(const InterstitialEventParameters& interParam);
    void SendInterstitialEventByteBrew(const InterstitialEventParameters& interParam);
    void SendRewardedEventKestrune(const RewardedEventParameters& rewardedParam);
    void SendRewardedEventByteBrew(const RewardedEventParameters& rewardedParam);
    void SendBannerShowRequestedEventKestrune();
    void SendBannerShowRequestedEventByteBrew();

    void SendProgressionEvent_GA(ProgressionTypes type, const Mission& mission);
    void SendProgressionEvent_ByteBrew(ProgressionTypes type, const Mission& mission, const EventData& additionalData);
    void SendAbandonedEvent_ByteBrew(const RestartEventParameters& eParams, const EventData& additionalData);
    /// `details` as in `KestruneCustomEvent::SendMission`.
    void SendMission_Kestrune(MissionReport report, const Mission& mission, const EventData& additionalData,
                              const EventData& details = {});
    /// Doesn't wait for the service, as the game may be about to end.
    void SendAbandonedEvent_Kestrune(const Mission& mission, const EventData& additionalData);

    void SendProgressionEventForTimerLevel(ProgressionTypes eventType, int levelNumber);
    void SendProgressionEventForTimerTableLevel(ProgressionTypes eventType, int levelNumber);
    void SendProgressionEventForChallengeLevels(ProgressionTypes eventType, const std::string& eventName,
                                                int levelNumber);

    void ABCohort(const std::string& experimentName, const std::string& experimentCohort);
    void ShopOpened();

    void OnQuit() override;

private:
    using Tool = EventQueue::EventToolTypes;
    using Action = std::function<void()>;

    Action Logged(Tool tool, std::string what, Action delivery) const;
    void Queue(Tool tool, const std::string& what, Action delivery) const;
    void QueueNow(Tool tool, const std::string& what, Action delivery) const;
    void QueueProgression(ProgressionTypes type, const std::string& environment, int stage) const;
};

}  // namespace game

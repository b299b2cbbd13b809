#pragma once

#include "reports/analytics/EventData.h"
#include "reports/analytics/PublisherProduct.h"

namespace game {

enum class ItemName : uint8_t;
struct InterstitialEventParameters;
struct MProductData;
struct RewardedEventParameters;

/// A stretch of play with an aim, as the publisher counts them.
struct Mission {
    std::string Type;
    std::string Name;
    int Id = 0;
    int Attempt = 1;
    FIELDS(Type, Name, Id, Attempt)
};

/// What can be told of a mission.
enum class MissionReport : uint8_t { MissionStarted, MissionStep, MissionCompleted, MissionFailed, MissionAbandoned };

/// Makes the publisher's reports, at once. `data` travels with each as it is.
struct KestruneCustomEvent {
    static void AbCohort(const std::string& experimentName, const std::string& experimentCohort);
    static void SendBoosterUsedEvent(const std::string& booster, const EventData& data);
    static void ShopOpened(const EventData& data);
    /// Failures of interstitials aren't reported.
    static void SendInterstitialEvent(const InterstitialEventParameters& interParam, const EventData& data);
    /// `reward` is what a collected video gave.
    static void SendRewardedEvent(const RewardedEventParameters& rewardedParam, const PublisherProducts& reward,
                                  const EventData& data);
    /// `details` belong to the report itself, such as a reward or a step's name.
    static void SendMission(MissionReport report, const Mission& mission, const EventData& data,
                            const EventData& details = {});
    static void SendEconomyEvent(const std::string& purchaseName, const MProductData& economyProductData,
                                 const std::string& placement, const EventData& data);
    static void SendGameEnded();

    static std::string GetEconomyObjectName(ItemName itemName);
    static std::string GetEconomyObjectItemType(ItemName itemName);
};

}  // namespace game

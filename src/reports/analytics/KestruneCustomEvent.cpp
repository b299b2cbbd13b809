/*
 * Builds the publisher's reports and sends them at once; holding them back until the service is
 * ready is up to the caller. Each report method gathers its own fields into an EventData and ends
 * in Report, which puts the caller's common data under AdditionalData and sends the whole as JSON.
 * Economy reports also translate products through PublisherProduct::Of, which in turn calls the
 * two naming methods at the end.
 */
#include "reports/analytics/KestruneCustomEvent.h"

#include <algorithm>

#include "core/GetSetPlayerDataValues.h"
#include "core/events/GameEvents.h"
#include "reports/analytics/EconomyRecord.h"
#include "reports/analytics/EventFunctions.h"
#include "reports/analytics/EventQueue.h"

namespace game {

namespace {

using Player = GetSetPlayerDataValues;

// `report` is taken by value because the nested data is added to it. Nesting keeps the names in
// `data` from clashing with the report's own.
void Report(const std::string& name, EventData report, const EventData& data) {
    report.Set("AdditionalData", data);
    EventQueue::Send(EventQueue::EventToolTypes::kestrune, name, report.Json());
}

// Works for both kinds of ad parameters because they share these three field names.
template <class Parameters>
EventData AdRecord(const Parameters& ad) {
    return {{"Level", ad.Level}, {"Network", ad.Network}, {"Placement", ad.Placement}};
}

/// Money changes hands: the publisher hears how much the player has now.
void AddBalance(EventData& report, const PublisherProducts& products) {
    // Without a currency among the products the key is left out altogether, rather than sent as 0.
    if (std::ranges::any_of(products, &PublisherProduct::IsCurrency)) report.Set("SoftBalance", Player::GetMoney());
}

// Both ends are included and compared by enum value, so a row covers whatever is declared between
// them: `revive` to `time_freeze` are all "power_up". An ItemName inserted inside such a span
// takes on its type unnoticed; one outside all rows ends in Undefined.
struct NamedType {
    ItemName first, last;
    const char* type;
};

// In the order of the names.
constexpr NamedType kItemTypes[] = {
    {ItemName::none, ItemName::none, "None"},
    {ItemName::rent, ItemName::reverse, "power_up"},
    {ItemName::money, ItemName::money, "soft"},
    {ItemName::skipit, ItemName::skipit, "skip_it"},
    {ItemName::heart, ItemName::heart, "live"},
    {ItemName::move, ItemName::time, "calendar"},
    {ItemName::real_money, ItemName::real_money, ""},
    {ItemName::heart_with_second, ItemName::heart_with_second, "live"},
    {ItemName::noads, ItemName::all_challenges, "iap"},
    {ItemName::energy, ItemName::energy, "energy"},
    {ItemName::play_calendar, ItemName::play_calendar, "calendar"},
    {ItemName::race_start, ItemName::race_start, "race"},
    {ItemName::retry, ItemName::retry, "restart"},
    {ItemName::play_on, ItemName::play_on, "power_up"},
    {ItemName::coin_offer, ItemName::coin_offer, "rv"},
    {ItemName::revive, ItemName::time_freeze, "power_up"},
    {ItemName::spin, ItemName::double_money, "rv"},
    {ItemName::no_more_moves, ItemName::no_more_moves, "nmm"},
    {ItemName::noads_with_time, ItemName::noads_with_time, "iap"},
    {ItemName::hammer, ItemName::hammer, "power_up"},
    {ItemName::daily_bonus, ItemName::daily_bonus, "rv"},
    {ItemName::free_spin, ItemName::free_spin, "reward"},
};

// Logs the gap and falls back on the enum's number as text, so that the report can still go out.
std::string Undefined(ItemName itemName) {
    LogError("Undefined ItemName");
    return std::to_string(static_cast<int>(itemName));
}

}  // namespace

void KestruneCustomEvent::AbCohort(const std::string& experimentName, const std::string& experimentCohort) {
    Report("AbCohort", {{"ExperimentName", experimentName}, {"ExperimentCohort", experimentCohort}},
           EventFunctions::AddFixedEventsForKestrune());
}

// Stage 12 gives MissionId "12" and MissionName "main_12". The id is text here, while SendMission
// passes it as a number.
void KestruneCustomEvent::SendBoosterUsedEvent(const std::string& booster, const EventData& data) {
    const int mission = Player::GetCheckPointRealStage();
    Report("PowerUpUsed",
           {{"MissionId", std::to_string(mission)},
            {"MissionType", "main"},
            {"MissionName", "main_" + std::to_string(mission)},
            {"Attempt", Player::GetAttemptId(Player::LevelAttemptTypes::level_up)},
            {"PowerUpName", booster}},
           data);
}

void KestruneCustomEvent::ShopOpened(const EventData& data) { Report("ShopEntered", {{"ShopName", "shop"}}, data); }

void KestruneCustomEvent::SendInterstitialEvent(const InterstitialEventParameters& interParam, const EventData& data) {
    using Types = InterstitialEventParameters::InterstitialEventTypes;
    const Types type = interParam.InterstitalEventType;
    if (type == Types::FAILED_TO_LOAD || type == Types::FAILED_TO_DISPLAY) return;
    EventData report = AdRecord(interParam);
    if (type == Types::PAID) report.Set("Revenue", interParam.Revenue);
    // EnumName supplies the rest of the event's name, here and in the rewarded and mission
    // reports, so renaming an enumerator changes what the publisher receives.
    Report("Interstitial_" + std::string(EnumName(type)), std::move(report), data);
}

void KestruneCustomEvent::SendRewardedEvent(const RewardedEventParameters& rewardedParam,
                                            const PublisherProducts& reward, const EventData& data) {
    using Types = RewardedEventParameters::RewardedEventTypes;
    const Types type = rewardedParam.RewardedEventType;
    // Loading isn't reported, but FAIL is, together with its reason, unlike the failures of
    // interstitials.
    if (type == Types::LOAD || type == Types::FAIL_TO_LOAD) return;
    EventData report = AdRecord(rewardedParam);
    if (type == Types::PAID) report.Set("Revenue", rewardedParam.Revenue);
    if (type == Types::FAIL) report.Set("Reason", rewardedParam.ErrorType);
    if (type == Types::COLLECT) report.Set("Reward", reward);
    Report("Rewarded_" + std::string(EnumName(type)), std::move(report), data);
}

void KestruneCustomEvent::SendMission(MissionReport report, const Mission& mission, const EventData& data,
                                      const EventData& details) {
    EventData parameters{
        {"Type", mission.Type}, {"Name", mission.Name}, {"Id", mission.Id}, {"Attempt", mission.Attempt}};
    // There is no other way to lose a mission.
    if (report == MissionReport::MissionFailed) parameters.Set("Reason", RestartLocation::NoMoreMoves);
    // `details` join the top level beside Type and Name, whereas `data` ends up under
    // AdditionalData.
    parameters.Add(details);
    Report(std::string(EnumName(report)), std::move(parameters), data);
}

// `purchaseName` serves as product and transaction id too. For example, 500 coins of
// ItemType::currency bought with real money give one entry in Received, the price under
// RealCurrency, nothing in Spent, and a SoftBalance because Received holds a currency.
void KestruneCustomEvent::SendEconomyEvent(const std::string& purchaseName, const MProductData& economyProductData,
                                           const std::string& placement, const EventData& data) {
    PublisherProducts received, spent;
    for (const MProduct& product : economyProductData.ReceivedList) received.push_back(PublisherProduct::Of(product));
    EventData report{{"PurchaseName", purchaseName},
                     {"Placement", placement},
                     {"ProductId", purchaseName},
                     {"TransactionId", purchaseName},
                     {"Received", received}};
    for (const MProduct& product : economyProductData.SpentList) {
        if (product.ItemType == ItemType::real_money)
            report.Set("RealCurrency",
                       EventData{{"Code", product.IsoCurrencyCode}, {"Amount", product.LocalizedPrice}});
        else
            spent.push_back(PublisherProduct::Of(product));
    }
    report.Set("Spent", spent);
    // Either side may hold the currency, so both are looked at.
    AddBalance(report, received);
    AddBalance(report, spent);
    Report("Economy", std::move(report), data);
}

void KestruneCustomEvent::SendGameEnded() { Report("GameEnded", {}, {}); }

std::string KestruneCustomEvent::GetEconomyObjectName(ItemName itemName) {
    // Coins go by a name other than their enumerator's. Further down, Undefined covers values that
    // have no name.
    if (itemName == ItemName::money) return "coin";
    const std::string_view name = EnumName(itemName);
    return name.empty() ? Undefined(itemName) : std::string(name);
}

std::string KestruneCustomEvent::GetEconomyObjectItemType(ItemName itemName) {
    // The first row whose span holds the name decides: `heart_with_second` gives "live" and `spin`
    // gives "rv".
    auto found = std::ranges::find_if(
        kItemTypes, [itemName](const NamedType& one) { return itemName >= one.first && itemName <= one.last; });
    return found == std::end(kItemTypes) ? Undefined(itemName) : found->type;
}

}  // namespace game

/*
 * Builds the parameters of advertising, economy and progression events and gives them to the
 * queue's Send as flat text. The public senders all end in SendCustomEvent. The three kinds of
 * advertising share the name AdWatch_ES and are told apart by Type and SubType. The caller's data
 * is copied first, and a parameter whose name is there already is replaced in its place rather
 * than repeated.
 */
#include "reports/analytics/ByteBrewCustomEvent.h"

#include <array>

#include "core/events/GameEvents.h"
#include "reports/analytics/EconomyRecord.h"
#include "reports/analytics/EventQueue.h"

namespace game {

namespace {

using InterstitialTypes = InterstitialEventParameters::InterstitialEventTypes;
using RewardedTypes = RewardedEventParameters::RewardedEventTypes;

// In the order of their event types. What was paid has none.
constexpr std::array kInterstitialSubTypes{"InterstitialLoad",         "InterstitialShow",
                                           "InterstitialClick",        "InterstitialEnd",
                                           "InterstitialFailedToLoad", "InterstitialFailedToDisplay",
                                           "InterstitialStart"};
constexpr std::array kRewardedSubTypes{"RewardVideoLoad",         "RewardVideoShow",    "RewardVideoClick",
                                       "RewardVideoEnd",          "RewardVideoCollect", "RewardVideoShowFail",
                                       "RewardVideoFailedToLoad", "RewardVideoStart"};

// Serves both kinds of parameters, as it needs just their Placement and Network. `data` is taken
// by value, so the caller's parameters stay as they were.
template <class Parameters>
EventData WithAd(EventData data, const Parameters& ad, const char* type) {
    data.Add({{"Placement", ad.Placement}, {"Network", ad.Network}, {"Type", type}});
    return data;
}

template <class Type, std::size_t Count>
void SendAdWatch(EventData data, Type type, const std::array<const char*, Count>& subTypes) {
    const auto index = static_cast<std::size_t>(type);
    // The number of the type is the position in the array, so both must keep the same order. A
    // type past the end is sent without a SubType from here instead of reading beyond the array.
    if (index < Count) data.Set("SubType", subTypes[index]);
    ByteBrewCustomEvent::SendCustomEvent("AdWatch_ES", data);
}

}  // namespace

void ByteBrewCustomEvent::SendCustomEvent(const std::string& eventName, const EventData& data) {
    EventQueue::Send(EventQueue::EventToolTypes::bytebrew, eventName, data.Flat());
}

void ByteBrewCustomEvent::SendBannerEvent(const std::string& network, const EventData& data) {
    EventData banner = data;
    banner.Add({{"Network", network}, {"Type", "Banner"}, {"SubType", "ShowRequested"}});
    SendCustomEvent("AdWatch_ES", banner);
}

void ByteBrewCustomEvent::SendRewardedEvent(const RewardedEventParameters& rewardedParam, const EventData& data) {
    const RewardedTypes type = rewardedParam.RewardedEventType;
    EventData video = WithAd(data, rewardedParam, "Rewarded");
    // A collected reward carries an amount of currency: 100 for the placement Free100Coins, 0 for
    // others.
    if (type == RewardedTypes::COLLECT)
        video.Set("VirtualCurrency", rewardedParam.Placement == "Free100Coins" ? 100 : 0);
    // ErrorType is set for the two failures alone, so other types don't get it here.
    if (type == RewardedTypes::FAIL || type == RewardedTypes::FAIL_TO_LOAD)
        video.Set("ErrorType", rewardedParam.ErrorType);
    SendAdWatch(std::move(video), type, kRewardedSubTypes);
}

void ByteBrewCustomEvent::SendInterstitialEvent(const InterstitialEventParameters& interParam, const EventData& data) {
    const InterstitialTypes type = interParam.InterstitalEventType;
    EventData ad = WithAd(data, interParam, "Interstitial");
    if (type == InterstitialTypes::FAILED_TO_LOAD || type == InterstitialTypes::FAILED_TO_DISPLAY)
        ad.Set("ErrorCode", interParam.ErrorCode);
    SendAdWatch(std::move(ad), type, kInterstitialSubTypes);
}

void ByteBrewCustomEvent::SendEconomyEvent(const std::string& purchaseName, const MProductData& economyProductData,
                                           const EventData& data) {
    // Real money is told from in-game money by the process name; the record's own ProcessType
    // isn't read here.
    const bool isBought = economyProductData.ProcessName == ProcessName::IAP;
    auto send = [&](const std::vector<MProduct>& items, ProcessType accrual) {
        for (const MProduct& item : items) {
            EventData economy = data;
            economy.Add({{"PurchaseName", purchaseName},
                         {"ItemName", item.ItemName},
                         {"ItemType", item.ItemType},
                         {"ItemAmount", item.Amount},
                         {"AccrualType", accrual}});
            // The price goes with what was paid in a real purchase, not with what was received for
            // it, and in-game spending gets none.
            if (isBought && accrual == ProcessType::Spent)
                economy.Add({{"LocalizedPrice", item.LocalizedPrice}, {"LocalizedPriceAmount", item.Amount}});
            SendCustomEvent("Economy_ES", economy);
        }
    };
    // Received items go out before spent ones, and an empty list sends nothing. A real purchase of
    // two items for one payment gives three events: IAPBought twice, then Spent.
    send(economyProductData.ReceivedList, isBought ? ProcessType::IAPBought : ProcessType::Earned);
    send(economyProductData.SpentList, ProcessType::Spent);
}

void ByteBrewCustomEvent::SendProgressionEvent(ProgressionTypes type, const std::string& environment, int stage) {
    // Indexed by ProgressionTypes, so UNDIFINED gives an empty status and COMPLETE, the value 2,
    // gives Completed. A new member needs a name here too, or the index runs past the array.
    constexpr const char* kStatus[] = {"", "Started", "Completed", "Failed"};
    SendCustomEvent(
        "Progression",
        {{"Status", kStatus[static_cast<std::size_t>(type)]}, {"Environment", environment}, {"Stage", stage}});
}

}  // namespace game

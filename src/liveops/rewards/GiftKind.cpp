/*
 * Turns a gift into something the player owns, and tells how to display it. A table joins a gift
 * type to its icon, its economy record and, for boosters, the booster type; GiveGift finds the
 * row, credits the amount, reports it and raises a booster event where one applies. IconOf and
 * AmountText give the picture and the text for the same types. GiveGift doesn't call KeepRewards,
 * so writing the save is a separate step.
 */
#include "liveops/rewards/GiftKind.h"

#include <algorithm>

#include "analytics/EventManager.h"
#include "core/GlobalVariables.h"
#include "core/SaveLoadController.h"
#include "core/events/FeatureEvents.h"
#include "core/events/GameEvents.h"
#include "flow/HeartController.h"
#include "flow/MoneyManager.h"
#include "remoteconfig/RemoteConfigData.h"

namespace game {

namespace {

// Gold and the two heart rows leave the booster out, and GiveGift tells boosters from the rest by
// that. A type without a row can't be given and gets the plain gift icon.
constexpr GiftKind kKinds[] = {
    {GiftTypes::undo, "undo", ItemType::booster, ItemName::undo, BoosterTypes::UNDO},
    {GiftTypes::free_move, "feather", ItemType::booster, ItemName::free_move, BoosterTypes::FREE_MOVE},
    {GiftTypes::reverse, "reverse", ItemType::booster, ItemName::reverse, BoosterTypes::REVERSE},
    {GiftTypes::gold, "coin", ItemType::currency, ItemName::money},
    {GiftTypes::shuffle, "shuffle", ItemType::booster, ItemName::shuffle, BoosterTypes::SHUFFLE},
    {GiftTypes::heart, "heart", ItemType::heart, ItemName::heart},
    {GiftTypes::rent, "hourglass", ItemType::booster, ItemName::rent, BoosterTypes::RENT},
    {GiftTypes::heart_with_second, "heart", ItemType::heart, ItemName::heart_with_second},
    {GiftTypes::hammer, "hammer", ItemType::booster, ItemName::hammer, BoosterTypes::HAMMER},
};

// Returns a pointer to the member rather than a value, so that GiveBoosters can add to the field
// itself. RENT has no case of its own and takes the default; a new booster type without a case
// would be counted as rent too.
int PlayerData::* CountOf(BoosterTypes type) {
    switch (type) {
        case BoosterTypes::UNDO: return &PlayerData::UndoCount;
        case BoosterTypes::FREE_MOVE: return &PlayerData::FreeMoveCount;
        case BoosterTypes::REVERSE: return &PlayerData::ReverseCount;
        case BoosterTypes::SHUFFLE: return &PlayerData::ShuffleCountBooster;
        case BoosterTypes::HAMMER: return &PlayerData::HammerCount;
        default: return &PlayerData::RentCount;
    }
}

void GiveBoosters(BoosterTypes type, int amount) {
    // The count changes before the event is raised, so a button that refreshes on it reads the new
    // number.
    GlobalVariables::GameData->Player.*CountOf(type) += amount;
    Raise(EventTypesBooster::BOOSTER_UPDATE_BUTTONS);
}

void GiveHearts(int amount, bool canExceedFullHearts) {
    HeartController& hearts = *HeartController::Instance();
    // The second argument is the negation of canExceedFullHearts: a source that may go beyond full
    // hearts passes false.
    hearts.ChangeCurrentHeartAmount(amount, !canExceedFullHearts, false);
    Raise(EventTypes::HEART_COUNT_CHANGED, HeartCountChangedEventParameters(amount, HeartCountChangeType::Reward, GainedType::GiftBox,
                                                                            hearts.isEndlessHeartActive));
}

void Report(const GiftKind& kind, int amount, const GiftSource& source) {
    auto* events = EventManager::Instance();
    // Without an event manager the player still has the gift, since GiveGift credits it before it
    // reports.
    if (!events) return;
    auto record = EarnedRecord(kind.itemType, kind.itemName, amount);
    events->SendEconomyEventToByteBrew(source.purchaseName, *record);
    // A source with an empty placement is reported to the first service alone.
    if (!source.placement.empty()) events->SendEconomyEventToKestrune(source.purchaseName, *record, source.placement);
}

}  // namespace

const GiftKind* GiftKind::Of(GiftTypes type) {
    // The result points into the constant table, so it stays valid and the caller must not free
    // it.
    const auto* found = std::ranges::find(kKinds, type, &GiftKind::type);
    return found == std::end(kKinds) ? nullptr : found;
}

const char* IconOf(GiftTypes type) {
    // The remote switch changes the picture alone: the gift keeps its type, and GiveGift still
    // adds to the reverse count.
    if (type == GiftTypes::reverse && GlobalVariables::FirebaseRemoteConfigData->IsTimeFreezeBoosterActive) return "stopwatch";
    const GiftKind* kind = GiftKind::Of(type);
    return kind ? kind->icon : "gift";
}

std::string AmountText(const GiftInfos& gift) {
    constexpr int kMinute = 60, kHour = 3600;
    if (gift.GiftType != GiftTypes::heart_with_second) return std::to_string(gift.GiftAmount);
    // The amount counts seconds here and is cut to one whole unit: 7200 gives 2h, 5400 gives 1h
    // and 1800 gives 30m.
    return gift.GiftAmount >= kHour ? std::to_string(gift.GiftAmount / kHour) + "h" : std::to_string(gift.GiftAmount / kMinute) + "m";
}

void GiveGift(const GiftInfos& gift, const GiftSource& source) {
    const GiftKind* kind = GiftKind::Of(gift.GiftType);
    if (!kind) {
        Log(LogKind::Warning, "a gift of this kind can't be given: " + std::string(EnumName(gift.GiftType)));
        return;
    }
    const int amount = gift.GiftAmount;
    // The last branch takes whatever is no booster, gold or heart. In the present table that is
    // heart_with_second alone, whose amount is a number of seconds, so a new row of another kind
    // needs its own branch before it.
    if (kind->booster)
        GiveBoosters(*kind->booster, amount);
    else if (gift.GiftType == GiftTypes::gold)
        MoneyManager::Instance()->ChangeMoneyAmount(static_cast<float>(amount));
    else if (gift.GiftType == GiftTypes::heart)
        GiveHearts(amount, source.canExceedFullHearts);
    else
        HeartController::Instance()->GiveEndlessHeartForXSecond(amount);
    Report(*kind, amount, source);
    // An amount of zero raises no custom event, though the button update and the report have gone
    // out by then.
    if (kind->booster && amount != 0)
        Raise(EventTypesBooster::BOOSTER_CUSTOM_EVENT,
              BoostersCustomParameters{*kind->booster, BoosterSubTypes::PURCHASED, BoosterPurchasedSubTypes::REWARD, amount});
}

void KeepRewards() {
    if (auto* save = SaveLoadController::Instance()) save->SaveGameData(SaveLoadController::kMainFile);
}

}  // namespace game

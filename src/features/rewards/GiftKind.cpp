/*
 * Holds one table of the gifts that can be given, and answers from it which icon a gift has, how
 * its amount reads and how it reaches the player. `GiveGift` looks the kind up, hands the amount
 * to the booster stock, the money or the hearts, and then reports it to the economy records. A
 * kind that isn't in the table gets a general icon and is refused with a warning.
 */
#include "features/rewards/GiftKind.h"

#include <algorithm>

#include "core/CurrentGame.h"
#include "core/events/GameEvents.h"
#include "core/remote/RemoteConfigData.h"
#include "features/boosters/BoosterStock.h"
#include "reports/analytics/EconomyRecord.h"
#include "table/flow/HeartController.h"
#include "table/flow/MoneyManager.h"

namespace game {

namespace {

GiftKind Booster(GiftTypes type, BoosterTypes booster) {
    const BoosterKind& kind = BoosterKind::Of(booster);
    return {type, kind.icon, ItemType::booster, kind.itemName, booster};
}

// Built at the first call and never changed afterwards, so the pointers that `GiftKind::Of`
// returns into it stay valid.
const std::vector<GiftKind>& Kinds() {
    static const std::vector<GiftKind> kinds{
        {GiftTypes::gold, "coin", ItemType::currency, ItemName::money},
        {GiftTypes::heart, "heart", ItemType::heart, ItemName::heart},
        {GiftTypes::heart_with_second, "heart", ItemType::heart, ItemName::heart_with_second},
        Booster(GiftTypes::undo, BoosterTypes::UNDO),
        Booster(GiftTypes::free_move, BoosterTypes::FREE_MOVE),
        Booster(GiftTypes::reverse, BoosterTypes::REVERSE),
        Booster(GiftTypes::shuffle, BoosterTypes::SHUFFLE),
        Booster(GiftTypes::rent, BoosterTypes::RENT),
        Booster(GiftTypes::hammer, BoosterTypes::HAMMER),
    };
    return kinds;
}

// `canExceedFullHearts` is passed on turned round, as the heart controller is told whether to keep
// to the limit. The event carries the amount that was asked for.
void GiveHearts(int amount, bool canExceedFullHearts) {
    HeartController& hearts = *HeartController::Instance();
    hearts.ChangeCurrentHeartAmount(amount, !canExceedFullHearts, false);
    Raise(EventTypes::HEART_COUNT_CHANGED,
          HeartCountChangedEventParameters(amount, HeartCountChangeType::Reward, GainedType::GiftBox,
                                           hearts.isEndlessHeartActive));
}

void Report(const GiftKind& kind, int amount, const GiftSource& source) {
    ReportEconomy(source.purchaseName, *EarnedRecord(kind.itemType, kind.itemName, amount), source.placement);
}

}  // namespace

const GiftKind* GiftKind::Of(GiftTypes type) {
    const auto found = std::ranges::find(Kinds(), type, &GiftKind::type);
    return found == Kinds().end() ? nullptr : &*found;
}

const char* IconOf(GiftTypes type) {
    // Asked before the table, because the table is built once and this picture depends on a remote
    // setting.
    if (type == GiftTypes::reverse && Remote().IsTimeFreezeBoosterActive) return "stopwatch";
    const GiftKind* kind = GiftKind::Of(type);
    return kind ? kind->icon : "gift";
}

std::string AmountText(const GiftInfos& gift) {
    // Timed hearts count in seconds, and the division drops the rest: 900 reads "15m", 7200 "2h"
    // and 5400 "1h".
    constexpr int kMinute = 60, kHour = 3600;
    if (gift.GiftType != GiftTypes::heart_with_second) return std::to_string(gift.GiftAmount);
    return gift.GiftAmount >= kHour ? std::to_string(gift.GiftAmount / kHour) + "h"
                                    : std::to_string(gift.GiftAmount / kMinute) + "m";
}

void GiveGift(const GiftInfos& gift, const GiftSource& source) {
    const GiftKind* kind = GiftKind::Of(gift.GiftType);
    // Leaves before the report, so that nothing is recorded as earned that wasn't given.
    if (!kind) {
        Log(LogKind::Warning, "a gift of this kind can't be given: " + std::string(EnumName(gift.GiftType)));
        return;
    }
    const int amount = gift.GiftAmount;
    // Boosters are told by their table entry, the others by type. The last branch is left to
    // `heart_with_second` alone; a new kind without a booster needs its own branch, or its amount
    // would be given as seconds of endless hearts.
    if (kind->booster)
        BoosterStock(*kind->booster).ObtainBooster(amount, BoosterPurchasedSubTypes::REWARD);
    else if (gift.GiftType == GiftTypes::gold)
        MoneyManager::Instance()->ChangeMoneyAmount(static_cast<float>(amount));
    else if (gift.GiftType == GiftTypes::heart)
        GiveHearts(amount, source.canExceedFullHearts);
    else
        HeartController::Instance()->GiveEndlessHeartForXSecond(amount);
    Report(*kind, amount, source);
}

}  // namespace game

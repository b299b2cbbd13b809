#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "engine/Record.h"

// What the player gained or spent. The members' names are the values that are sent.
namespace game {

enum class ProcessType : uint8_t { Bought, IAPBought, Earned, Spent };

enum class ProcessName : uint8_t { InGame, IAP };

enum class ItemType : uint8_t {
    currency,
    booster,
    move,
    time,
    real_money,
    heart,
    noads,
    break_piggy_bank,
    all_challenges,
    energy,
    calendar,
    race,
    no_more_moves,
    soft,
    coin_offer,
    skipit,
    time_consumed,
    move_consumed,
    shuffle,
    power_up,
    noads_with_time,
    spin
};

enum class ItemName : uint8_t {
    none,
    rent,
    undo,
    free_move,
    shuffle,
    reverse,
    money,
    skipit,
    heart,
    move,
    time,
    real_money,
    heart_with_second,
    noads,
    break_piggy_bank,
    all_challenges,
    energy,
    play_calendar,
    race_start,
    retry,
    play_on,
    coin_offer,
    revive,
    time_revive,
    move_revive,
    time_freeze,
    spin,
    double_money,
    no_more_moves,
    noads_with_time,
    hammer,
    daily_bonus,
    free_spin
};

struct MProduct {
    game::ItemType ItemType{};
    game::ItemName ItemName{};
    int Amount = 0;
    double LocalizedPrice = 0;
    std::string IsoCurrencyCode;
    std::string OrderId;
    std::string ProductId;

    FIELDS(ItemType, ItemName, Amount, LocalizedPrice, IsoCurrencyCode, OrderId, ProductId)
};

struct MProductData {
    game::ProcessType ProcessType{};
    game::ProcessName ProcessName{};
    std::vector<MProduct> ReceivedList;
    std::vector<MProduct> SpentList;

    FIELDS(ProcessType, ProcessName, ReceivedList, SpentList)
};

/// Money that the player earned in the game or spent there.
inline MProductData MoneyRecord(ProcessType type, int amount) {
    MProduct money;
    money.ItemType = ItemType::currency;
    money.ItemName = ItemName::money;
    money.Amount = amount;
    MProductData record{type, ProcessName::InGame, {}, {}};
    (type == ProcessType::Spent ? record.SpentList : record.ReceivedList).push_back(money);
    return record;
}

/// One thing that the player earned in the game.
inline std::shared_ptr<MProductData> EarnedRecord(ItemType type, ItemName name, int amount = 1) {
    auto record = std::make_shared<MProductData>();
    record->ProcessType = ProcessType::Earned;
    record->ReceivedList.push_back({type, name, amount, 0, "", "", ""});
    return record;
}

/// Tells the analytics what the player gained or spent. The publisher hears only of what has a placement.
void ReportEconomy(const std::string& purchaseName, const MProductData& record, const std::string& placement);

}  // namespace game

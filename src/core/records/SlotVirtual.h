#pragma once

#include <string>
#include <vector>

#include "core/Enumerations.h"
#include "engine/Record.h"

namespace game {

/// One wooden cover of a slot.
struct SlotWoodData {
    int WoodPlacesCount = 3;  ///< places that it spans
    int DamageCount = 3;      ///< hits still needed
    FIELDS(WoodPlacesCount, DamageCount)
};

/// The coins of a slot, from the bottom place upward. The three lists have one entry for each coin.
struct SlotCoinInfo {
    std::vector<int> PlacedCoinIndexes;
    std::vector<CoinUsageType> CoinUsageTypes;
    std::vector<std::string> GUUIDList;
    FIELDS(PlacedCoinIndexes, CoinUsageTypes, GUUIDList)
};

/// The saved state of one slot position. The three coin lists have one entry for each coin, from the bottom upward.
struct SlotVirtual {
    SlotType slotType = SlotType::SlotInactive;
    RentableSlotState rentableSlotState = RentableSlotState::Buy;
    float SlotOpenPrice = 0;
    float SlotCurrentPrice = 0;          ///< what is asked now, after discounts
    std::vector<int> PlacedCoinIndexes;  ///< coin values; -1 for a rainbow coin
    std::vector<CoinUsageType> CoinUsageTypes;
    std::vector<std::string> GUIDList;  ///< the group of each coin; "Null" for a plain one
    std::vector<SlotWoodData> SlotWoodList;
    std::vector<int> BombCoinMoveCounts;  ///< moves left of each bomb, bottom to top
    std::vector<int> IcedCoinMoveCounts;  ///< merges left of each ice cover, bottom to top
    float RentRemainingTimeToClose = 60;  ///< seconds

    FIELDS(slotType, rentableSlotState, SlotOpenPrice, SlotCurrentPrice, PlacedCoinIndexes, CoinUsageTypes, GUIDList,
           SlotWoodList, BombCoinMoveCounts, IcedCoinMoveCounts, RentRemainingTimeToClose)
};

}  // namespace game

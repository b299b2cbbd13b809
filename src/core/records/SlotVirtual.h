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

    SlotType GetSlotType() const { return slotType; }
    void SetSlotType(SlotType value) { slotType = value; }
    RentableSlotState GetRentableSlotState() const { return rentableSlotState; }
    void SetRentableSlotState(RentableSlotState value) { rentableSlotState = value; }
    float GetSlotOpenPrice() const { return SlotOpenPrice; }
    void SetSlotOpenPrice(float value) { SlotOpenPrice = value; }
    float GetSlotCurrentPrice() const { return SlotCurrentPrice; }
    void SetSlotCurrentPrice(float value) { SlotCurrentPrice = value; }
    float GetRentRemainingTimeToClose() const { return RentRemainingTimeToClose; }
    void SetRentRemainingTimeToClose(float value) { RentRemainingTimeToClose = value; }

    void SetPlacedCoinIndexes(std::vector<int> values) { PlacedCoinIndexes = std::move(values); }
    void SetCoinUsageTypes(std::vector<CoinUsageType> values) { CoinUsageTypes = std::move(values); }
    void SetGUIDList(std::vector<std::string> values) { GUIDList = std::move(values); }
    void AddPlacedCoinIndex(int value) { PlacedCoinIndexes.push_back(value); }
    void AddCoinUsageTypes(CoinUsageType value) { CoinUsageTypes.push_back(value); }
    void AddGUID(std::string value) { GUIDList.push_back(std::move(value)); }
    void AddBombedCoinsMoveCount(int value) { BombCoinMoveCounts.push_back(value); }
    void AddIceCoinsMoveCount(int value) { IcedCoinMoveCounts.push_back(value); }
    void SetPlacedCoinIndexValue(int position, int value) { PlacedCoinIndexes.at(position) = value; }
    void SetCoinUsageTypeValue(int position, CoinUsageType value) { CoinUsageTypes.at(position) = value; }
    void SetGUIID(int position, std::string value) { GUIDList.at(position) = std::move(value); }
    int GetPlacedCoinIndexValue(int position) const { return PlacedCoinIndexes.at(position); }
    const std::string& GetGUIID(int position) const { return GUIDList.at(position); }
    void ClearPlacedCoinIndexes() { PlacedCoinIndexes.clear(); }
    void ClearCoinUsageTypes() { CoinUsageTypes.clear(); }
    void ClearGUIDList() { GUIDList.clear(); }
    /// Replaces the covers.
    void AddSlotWoodList(std::vector<SlotWoodData> covers) { SlotWoodList = std::move(covers); }

    FIELDS(slotType, rentableSlotState, SlotOpenPrice, SlotCurrentPrice, PlacedCoinIndexes, CoinUsageTypes, GUIDList,
           SlotWoodList, BombCoinMoveCounts, IcedCoinMoveCounts, RentRemainingTimeToClose)
};

}  // namespace game

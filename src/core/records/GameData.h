#pragma once

#include "core/records/PlayerData.h"
#include "core/records/SettingsData.h"

namespace game {

/// One completed purchase.
struct IAPPlayerData {
    std::string ProductID;
    game::IAPProductType IAPProductType{};
    StoreProductType ProductType{};
    float price = 0;
    std::string TransactionID{};  ///< by which the store's second delivery is known
    FIELDS(ProductID, IAPProductType, ProductType, price, TransactionID)
};

/// Everything that the save file holds.
struct GameData {
    SettingsData Settings;
    PlayerData Player;
    game::GameSettingsData GameSettingsData;
    game::QualityData QualityData;
    std::string ReleaseVersion = "V1.1.0_31";
    std::vector<IAPPlayerData> IAPPlayerDataList;
    int LevelNumber = 1;

    int PiggyBankPreviousMoneyAmount = 0;
    int PiggyBankMoneyAmount = 0;
    int PiggyBankBorrowedMoney = 0;  ///< granted on a panel and not yet added
    bool PiggyBankStarted = false;
    bool SpinStarted = false;
    bool IsMigrateCompletedFromOldToNewControl = false;

    /// As an old save is completed.
    GameData() = default;
    /// As a new player starts.
    explicit GameData(const CameraValues& cameras);

    FIELDS(Settings, Player, GameSettingsData, QualityData, ReleaseVersion, IAPPlayerDataList, LevelNumber,
           PiggyBankPreviousMoneyAmount, PiggyBankMoneyAmount, PiggyBankBorrowedMoney, PiggyBankStarted, SpinStarted,
           IsMigrateCompletedFromOldToNewControl)
};

}  // namespace game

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

    int GetPiggyBankPreviousMoneyAmount() const { return PiggyBankPreviousMoneyAmount; }
    void SetPiggyBankPreviousMoneyAmount(int value) { PiggyBankPreviousMoneyAmount = value; }
    int GetPiggyBankMoneyAmount() const { return PiggyBankMoneyAmount; }
    void SetPiggyBankMoneyAmount(int value) { PiggyBankMoneyAmount = value; }
    int GetPiggyBankBorrowedMoney() const { return PiggyBankBorrowedMoney; }
    void SetPiggyBankBorrowedMoney(int value) { PiggyBankBorrowedMoney = value; }
    bool GetPiggyBankStarted() const { return PiggyBankStarted; }
    void SetPiggyBankStarted(bool value) { PiggyBankStarted = value; }
    bool GetSpinStarted() const { return SpinStarted; }
    void SetSpinStarted(bool value) { SpinStarted = value; }
    bool GetIsMigrateCompletedFromOldToNewControl() const { return IsMigrateCompletedFromOldToNewControl; }
    void SetIsMigrateCompletedFromOldToNewControl(bool value) { IsMigrateCompletedFromOldToNewControl = value; }

    FIELDS(Settings, Player, GameSettingsData, QualityData, ReleaseVersion, IAPPlayerDataList, LevelNumber,
           PiggyBankPreviousMoneyAmount, PiggyBankMoneyAmount, PiggyBankBorrowedMoney, PiggyBankStarted, SpinStarted,
           IsMigrateCompletedFromOldToNewControl)
};

}  // namespace game

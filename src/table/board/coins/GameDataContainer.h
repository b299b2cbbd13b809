#pragma once

#include <vector>

#include "core/Engine.h"
#include "core/records/LevelValuesVirtual.h"
#include "table/board/coins/CoinHold2.h"

namespace game {

/// The looks of the coins, and the rules by which coin values open and retire on the current table.
class GameDataContainer : public Singleton<GameDataContainer> {
public:
    /// The record of a value that is produced now. `HasOpened` is true only when this call opened the value; a first
    /// opening raises the level events and may retire the lowest live value.
    CoinInfo GetCoinByEnum(int value);
    bool HasCoinOpenedWhileGetCoin(int value);
    /// The value to retire after `value` opened, or -1.
    int GetFirstClosableCoin(int value) const;
    void SetCloseCoin(int value, bool deletePhysically);
    /// Opens every value up to the highest one placed on a newly built table.
    void SetCoinInfosFromScratch(int maxCoinIndexInTable);

    void IncreaseLastOpenedCoinNumber();
    void SendStartCompleteAndTargetEvents();
    void SendLevelCompleteEvent();
    void SendLevelStartEvent();

    /// Copies of the live records (opened and not closed), lowest value first.
    std::vector<CoinInfo> GetNotClosedOpenedCoins() const;
    int GetNotClosedOpenedCoinsCount() const;
    /// Whether the value no longer comes onto the table.
    bool IsRetired(int value) const;
    /// The lowest live value; a default record when none is live.
    CoinInfo GetNotClosedOpenedFirstCoin() const;

    /// Looks repeat once the values pass the end of the catalogue.
    const CoinHold2& GetCalculatedAndSelectedCoinInfo(int value) const;
    const CoinMaterial& GetHiddenCoinMaterial(int index) const;
    const CoinMaterial& GetRainbowCoinMaterial() const;
    /// One of the colours that tell lock and key pairs apart, drawn at random.
    const CoinMaterial& GetLockAndKeyMaterial() const;

    void OnCreated() override;

private:
    std::vector<CoinHold2> _coins;
    std::vector<CoinMaterial> _hiddenCoinMaterials, _lockAndKeyMaterials;
    CoinMaterial _rainbowCoinMaterial;
};

/// What the retirement rule looks at: thresholds, retirements so far and the table's number.
struct RetirementState {
    int startDeleteCoinAfterLevelX = 0;
    int deleteCoinEveryXLevel = 0;
    int closedCoinCount = 0;
    int tableIndex = 1;
};
/// Whether opening the face number retires a value.
bool RetiresValue(int openedNumber, const RetirementState& state);

}  // namespace game

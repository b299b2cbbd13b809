#pragma once

#include <array>
#include <string>
#include <vector>

#include "core/Engine.h"
#include "core/Enumerations.h"
#include "core/records/CoinInfo.h"
#include "core/records/SlotVirtual.h"

namespace game {

class SlotSystem;

/// The developers' cheats. A cheat that finds no fitting slot does nothing.
class GameHackController : public Singleton<GameHackController> {
public:
    /// How many sticked coins come at once; a rope ties two or more.
    int emptySlotCountForSticked = 3;

    void OnClickChangeMoneyAmountButton(float value);
    void OnClickCoinOfferButton();
    void OnClickSpawnLastOpenedCoinButton(int spawnCount);
    void OnClickSpawnLastOpenedCoinMinus1Button(int spawnCount);
    void OnClickDeal();
    void OnClickMergeButton();
    void OnClickHeartButton(int value);
    // Of the running challenge level; without one they do nothing.
    void OnClickCompleteChallengeLevel();
    void OnClickFailChallengeLevel();
    /// It lasts until the next start.
    void OnclickChangeLanguage();
    /// Until the game is started again.
    void StopInterstitial();
    void SpawnCoinRainbow();
    void SpawnStickedCoin();
    void SpawnIcedCoin();
    void SpawnBombCoin();
    void SpawnLockedCoinsAndKeyCoin();
    void OnClickCreateWoodCoveredSlot();
    void OnClickDeleteAllCoins();
    void OnChangeAppTargetFrameRateChanged();
    void PauseUnPauseGame();
    void OnClikNextDay();

    /// Opened slots of the table in play without an offer on them.
    std::vector<SlotSystem*> GetNotCoinOfferedSlotSystemOnSlotOpened() const;
    CoinInfo GetNotClosedOpenedFirstCoin() const;

private:
    SlotSystem* FirstSlotWithRoom(int places = 1) const;
    void Spawn(SlotSystem& slot, CoinUsageType kind, int value, int count, const std::string& groupId,
               const struct CoinMaterial* material = nullptr);
    void SpawnOpened(int value, int count);
    StepSequence SpawnPlainCoins(Ref<SlotSystem> slot, int value, int count);
    void PlaceLockedGroup(Ref<SlotSystem> lockSlot, Ref<SlotSystem> keySlot);
};

/// Where locked coins and their key go, as positions in a list of free places; -1 and -1 when there is no room.
struct LockAndKeySlots {
    int lockSlot = -1, keySlot = -1;
    friend bool operator==(const LockAndKeySlots&, const LockAndKeySlots&) = default;
};
LockAndKeySlots ChooseLockAndKeySlots(const std::vector<int>& freePlaces);

/// Of three drawn covers, the first and those after it that still fit on a slot.
std::vector<SlotWoodData> ChooseCovers(const std::array<SlotWoodData, 3>& drawn);

}  // namespace game

#pragma once

#include <array>
#include <vector>

#include "core/Engine.h"
#include "core/Enumerations.h"
#include "table/levels/DealCalculations.h"
#include "table/levels/DealGetSpawnableCoinInfo.h"

namespace game {

class SlotController;
class SlotSystem;
struct CoinInfo;

/// Brings new coins onto the table: a group for each of the chosen slots, now and then a special one.
class DealController : public Singleton<DealController> {
public:
    /// A new deal for the caller to start. It ends at once while another one runs.
    StepSequence Deal();
    /// Special groups that the current deal has brought.
    int SpawnedIngameElementCount() const;
    /// Frees the way for the next deal when a table is built over one that was cut short.
    void ForgetRunningDeal();

    /// Slots chosen for the current deal, in dealing order.
    std::vector<Ref<SlotSystem>> availableSlots;
    int totalSpawnedCoinCount = 0;
    DealCalculations dealCalculations;
    DealGetSpawnableCoinInfo dealGetSpawnableCoinInfo;

private:
    /// What the current deal may do with one special kind.
    struct Special {
        CoinUsageType kind{};
        bool isActivated = false;
        bool hasEnoughSlots = false;
        bool hasWonDraw = false;
        int maxGroups = 0;
        int maxCoins = 0;
        int smallestGroup = 0;
        int triedGroups = 0;
        int spawnedGroups = 0;
    };

    void ChooseSlots(const SlotController& controller);
    void StartDeal();
    /// Draws the slot's coin count and the special kind that it gets; null for plain coins.
    Special* BeginSlot(int order, int groupLimit);
    bool CanDeal(Special& special, int freePlaces);
    void DealSpecial(Special& special, int order, Ref<SlotController> controller);
    /// What follows once the coins of the group lie there: ice, a rope, or coins that cover hidden ones.
    void FinishSpecial(const Special& special, int order, SlotController& controller);
    void SpawnGroup(CoinUsageType kind, int order, const CoinInfo& coin);
    void DeleteCoinOffersInSlot(int order);
    void FinishDeal(Ref<SlotController> controller);

    /// In the order in which they are tried.
    std::array<Special, 4> _specials;
    Steps _runningSpawn;
    bool _isRunning = false;
    bool _isEnding = false;  ///< all coins are made, and the last ones still on their way
    bool _canDealInGameElement = false;
    int _coinGiveableSlotCount = 0;
    int _spawnableCoinCount = 0;
    int _maxIcedCounter = 0;
};

}  // namespace game

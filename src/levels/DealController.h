#pragma once

#include <vector>

#include "core/Engine.h"
#include "levels/DealCalculations.h"
#include "levels/DealGetSpawnableCoinInfo.h"

namespace game {

class SlotController;
class SlotOpened;
class SlotSystem;

/// Brings new coins onto the table: a group for each of the chosen slots, now and then a special one.
class DealController : public Singleton<DealController> {
public:
    /// A new deal for the caller to start. It ends at once while another one runs.
    StepSequence Deal();
    bool HasAnyDealableSlot() const { return !availableSlots.empty(); }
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
    enum Special { Iced, Sticked, Hidden, Rainbow, SpecialCount };
    /// What the current deal may do with one special kind.
    struct SpecialDeal {
        bool isAllowed = false;
        bool hasWon = false;
        int maxGroups = 0;
        int maxCoins = 0;
        int tried = 0;
        int spawned = 0;
    };

    void ChooseSlots(SlotController& controller);
    void StartDeal();
    StepSequence DealSlot(int order, int slotIndex, int groupLimit);
    bool CanDealSpecial(Special kind, int freePlaces);
    StepSequence DealSpecial(Special kind, int order, int slotIndex);
    void SpawnGroup(CoinUsageType kind, int order, const CoinInfo& coin);
    void DeleteCoinOffersInSlot(int order);

    Steps _runningSpawn;
    bool _isRunning = false;
    SpecialDeal _special[SpecialCount];
    bool _canDealInGameElement = false;
    int _coinGiveableSlotCount = 0;
    int _spawnableCoinCount = 0;
    int _maxIcedCounter = 0;
};

}  // namespace game

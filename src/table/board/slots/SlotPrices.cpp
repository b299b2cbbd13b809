/*
 * Pure arithmetic for slot prices, without any state.
 */
#include "table/board/slots/SlotPrices.h"

#include <cmath>

#include "core/Engine.h"

namespace game {

// For a slot that unlocks at 10, stage 6 is 4 ahead and pays the base price, stage 4 is 6 ahead
// and pays plus 1, stage 3 is 7 ahead and pays plus 2.
LockedOpenType PriceBand(int checkpointStage, int unlockAtCheckpoint) {
    int ahead = unlockAtCheckpoint - checkpointStage;
    if (ahead <= 4) return LockedOpenType::WithBasePrice;
    return ahead <= 6 ? LockedOpenType::WithBasePricePlus1 : LockedOpenType::WithBasePricePlus2;
}

bool OpensForFree(int checkpointStage, int unlockAtCheckpoint) {
    return unlockAtCheckpoint != 0 && checkpointStage >= unlockAtCheckpoint;
}

int RoundedToTens(float amount) { return static_cast<int>(amount) / 10 * 10; }

// 1250 halves to 625 and is cut to 620.
int HalvedPrice(float openPrice) { return RoundedToTens(std::trunc(openPrice) * 0.5f); }

int AdaptivePrice(float money, float giveableMoney) {
    float price = (money + giveableMoney) * 0.9f;
    // 1200 in all gives 1080, then 1100. An exact hundred still moves up a whole step: 900 becomes
    // 1000.
    price += 100 - std::fmod(price, 100.0f);
    return static_cast<int>(Clamp(price, 500.0f, 2500.0f));
}

}  // namespace game

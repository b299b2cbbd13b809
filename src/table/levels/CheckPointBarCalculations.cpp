/*
 * Turns the highest coin and its count into a fill share between two real checkpoints and sends it
 * to the bar. Calculate is pure; CalculateAndSetFillBarValue adds a creeping extra that it keeps
 * between calls.
 */
#include "table/levels/CheckPointBarCalculations.h"

#include <algorithm>

#include "engine/Random.h"
#include "table/levels/CheckPointBarUIController.h"

namespace game {

namespace {
// A coin number counts as that many points of progress.
constexpr int kPointsPerCoinNumber = 10;
}  // namespace

CheckPointBarCalculations::Fill CheckPointBarCalculations::Calculate(const CheckPointInfo& nextReal,
                                                                     const CheckPointInfo& previousReal,
                                                                     int lastOpenedCoinNumber,
                                                                     int lastOpenedCoinCount) {
    // From face 5 with 3 coins to face 6 with 4, total is 10 + 4 - 3 = 11. With 8 coins of face 5,
    // remaining is 10 + 4 - 8 = 6, value 5/11 and cap 6/11, one coin further. The two checkpoints
    // must differ in points, or total is 0 and divides.
    Fill fill{};
    fill.remaining =
        static_cast<float>((nextReal.CoinNumber - lastOpenedCoinNumber) * kPointsPerCoinNumber + nextReal.PointNumber -
                           engine::Clamp(lastOpenedCoinCount, 0, kPointsPerCoinNumber));
    fill.total = static_cast<float>((nextReal.CoinNumber - previousReal.CoinNumber) * kPointsPerCoinNumber +
                                    nextReal.PointNumber - previousReal.PointNumber);
    fill.value = 1 - fill.remaining / fill.total;
    float afterNextCoin = (fill.remaining - 1) / fill.total;
    fill.cap = afterNextCoin >= 0 ? 1 - std::min(afterNextCoin, 1.0f) : 1;
    // A cap of 0 would hold the bar empty, so it is lifted to 1.
    if (fill.cap == 0) fill.cap = 1;
    return fill;
}

void CheckPointBarCalculations::CalculateAndSetFillBarValue(const CheckPointInfo& nextReal,
                                                            const CheckPointInfo& previousReal,
                                                            int lastOpenedCoinNumber, int lastOpenedCoinCount,
                                                            bool realUpdate) {
    auto* bar = CheckPointBarUIController::Instance();
    if (!bar) return;
    Fill fill = Calculate(nextReal, previousReal, lastOpenedCoinNumber, lastOpenedCoinCount);
    if (realUpdate) {
        _additive = 0;
    } else {
        // Each call adds a tenth of the gap between the shown fill and the cap: 0.45 under a cap
        // of 0.55 adds 0.01. The clamp keeps the bar from passing the cap, and a real update drops
        // the extra.
        _additive += (fill.cap - bar->GetFillBarAmount()) * 0.1f;
        fill.value = engine::Clamp(fill.value + _additive, 0.0f, fill.cap);
    }
    bar->SetFillBarValue(fill.value);
}

}  // namespace game

/*
 * Supplies the random coin count and the slot count of a deal, passing the tutorial state on to
 * the deal rules.
 */
#include "levels/DealCalculations.h"

#include "core/GlobalVariables.h"
#include "core/records/LevelValuesVirtual.h"
#include "engine/Random.h"
#include "levels/DealRules.h"
#include "ui/tutorial/TutorialController.h"

namespace game {

bool IsDealTutorial() {
    // Without a tutorial controller the deal counts as a normal one.
    auto* tutorial = TutorialController::Instance();
    return tutorial && tutorial->IsCurrentStateValid({TutorialSectionType::TutorialSectionDeal});
}

int DealCalculations::CalculateSpawnableCoinCount(int freePlaces) const {
    DealRange range = FindDealRange(*GlobalVariables::CurrentLevelData, freePlaces, IsDealTutorial());
    // The upper bound is exclusive, so a range of 2 to 4 draws from Range(2, 5).
    return engine::Random::Range(range.lowest, range.highest + 1);
}

int DealCalculations::CalculateAndGetCoinGiveableSlotCount(int availableSlots) const {
    return CountDealtSlots(availableSlots, IsDealTutorial());
}

}  // namespace game

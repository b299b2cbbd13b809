#include "levels/DealCalculations.h"

#include "core/GlobalVariables.h"
#include "core/records/LevelValuesVirtual.h"
#include "engine/Random.h"
#include "ui/tutorial/TutorialController.h"

namespace game {

namespace {

using engine::Clamp;

bool IsDealTutorial() {
    auto* tutorial = TutorialController::Instance();
    return tutorial && tutorial->IsCurrentStateValid({TutorialSectionType::TutorialSectionDeal});
}

}  // namespace

int DealCalculations::CalculateLowerBound(int freePlaces) const {
    const auto& level = *GlobalVariables::CurrentLevelData;
    int share = freePlaces / (IsDealTutorial() ? 2 : 4);
    return Clamp(Clamp(share, level.MinLowBoundForDealSystem, level.MaxLowBoundForDealSystem),
                 Clamp(freePlaces, 1, level.MaxLowBoundForDealSystem), freePlaces);
}

int DealCalculations::CalculateHigherBound(int freePlaces) const {
    const auto& level = *GlobalVariables::CurrentLevelData;
    int threeQuarters = (3 * freePlaces + 3) / 4;
    return Clamp(threeQuarters, IsDealTutorial() ? 4 : level.MinHighBoundForDealSystem, level.MaxHighBoundForDealSystem);
}

int DealCalculations::CalculateSpawnableCoinCount(int freePlaces) const {
    return engine::Random::Range(CalculateLowerBound(freePlaces), CalculateHigherBound(freePlaces) + 1);
}

int DealCalculations::CalculateAndGetCoinGiveableSlotCount(int availableSlots) const {
    return IsDealTutorial() || availableSlots == 1 ? availableSlots : availableSlots - 1;
}

}  // namespace game

#pragma once

#include "features/boosters/BoosterController.h"
#include "features/boosters/UndoBase.h"

namespace game {

struct RentSlotClosedEventParameters;

/// Takes the table back to how it stood before the last action.
class UndoBoosterController : public Singleton<UndoBoosterController, BoosterController> {
public:
    UndoBoosterController() : Singleton(BoosterTypes::UNDO) {}

    void Use() override { Undo(); }
    bool IsUsable() const override { return GetUndoStepCount() >= 2; }

    /// Nothing is spent when there is nothing to take back, or while coins are on their way.
    void Undo();
    int GetUndoCount() const { return Count(); }
    int GetUndoStepCount() const { return static_cast<int>(currentUndo.Steps.size()); }
    void AddLastStep();
    void ClearAllSteps();

    void OnEnabled() override;
    void OnDisabled() override;
    void OnFrame() override;

private:
    void OnRentSlotClosed(const RentSlotClosedEventParameters& parameters);
    void CompleteDealSteps();

    UndoBase currentUndo{10};
    int _dealSteps = 0;
    float _quietSeconds = 0;
};

}  // namespace game

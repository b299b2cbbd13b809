#pragma once

#include "core/Engine.h"
#include "features/boosters/BoosterStock.h"
#include "features/boosters/UndoBase.h"

namespace game {

/// The undo of challenge levels. It takes from the same boosters as the normal game's, and remembers every move.
class UndoControllerChallenge : public Singleton<UndoControllerChallenge> {
public:
    int RewardCountForSkipItOrReward = 3;  ///< how many a watched video gives

    int GetUndoCount() const { return _stock.Count(); }
    int GetUndoStepCount() const { return static_cast<int>(currentUndo.Steps.size()); }
    void ChangeAmount(int value) { _stock.ChangeAmountUncounted(value); }
    /// Takes the last move back. Nothing is spent when there is none, or while coins are on their way.
    void OnClickUndo();

    void OnCreated() override;
    void OnEnabled() override;
    void OnDisabled() override;

private:
    void OnLevelInitialized();
    void OnLevelClosed() { currentUndo.ClearAllSteps(); }
    void AddLastStep();

    BoosterStock _stock{BoosterTypes::UNDO};
    UndoBase currentUndo{SIZE_MAX};
};

}  // namespace game

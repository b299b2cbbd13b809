#pragma once

#include "core/CurrentGame.h"
#include "core/records/LevelValuesVirtual.h"

namespace game {

/// Money that is won but not paid yet. It stands in the saved level record beside that of other rewards, so that the next
/// start of the game pays whatever was left open.
class PendingReward {
public:
    /// Takes the place of what was promised here before.
    void Promise(float amount) {
        Level().BorrowedMoneyFromUser += amount - _amount;
        _amount = amount;
    }
    /// Ask for it right where the money is paid.
    void Settle() { Promise(0); }

private:
    float _amount = 0;
};

}  // namespace game

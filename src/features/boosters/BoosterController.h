#pragma once

#include "core/Engine.h"
#include "features/boosters/BoosterStock.h"

namespace game {

/// Base of the boosters' controllers: each keeps the stock of its kind and does what the booster does.
class BoosterController : public Component, public BoosterStock {
public:
    using BoosterStock::BoosterStock;

    /// Does the booster's work, or begins to wait for the slot that it shall be done to. One is spent when it is done.
    virtual void Use() = 0;
    /// Ends the waiting; nothing is spent.
    virtual void Cancel() {}
    /// Whether there is anything to use it on.
    virtual bool IsUsable() const { return true; }

    void GiveReward() { ChangeAmount(1, true); }

protected:
    void Spend() {
        ChangeAmount(-1, true);
        ReportUse();
    }
};

}  // namespace game

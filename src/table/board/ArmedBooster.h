#pragma once

#include "engine/Listed.h"
#include "table/board/SlotInterfaces.h"

namespace game {

class CoinSlot;
class SlotBase;

/// A booster that the player can arm: from then on it waits for a tap on a slot with coins.
class ArmedBooster : public engine::Listed<ArmedBooster> {
public:
    /// Hands a tap to the booster that waits for one. False: none does, the slot lifts its coins as usual.
    static bool GiveTap(CoinSlot& slot) {
        bool isTaken = false;
        ForEach([&](ArmedBooster& booster) { isTaken = isTaken || booster.TakeTap(slot); });
        return isTaken;
    }

protected:
    ~ArmedBooster() = default;

private:
    /// False when it isn't armed, or has no use for this slot.
    virtual bool TakeTap(CoinSlot& slot) = 0;
};

/// Judges and makes the moves in place of the usual rule while `IsFreeMoveActive`.
class FreeMoveRule : public Component {
public:
    /// The coins of that slot which the player has picked, bottom first.
    virtual CoinList HeldRun(SlotBase* from) const = 0;
    virtual bool CanTransfer(SlotBase* from, SlotBase* to) const = 0;
    virtual void StartTransfer(SlotBase* from, SlotBase* to) = 0;
    /// The move was made: the mode is over.
    virtual void EndFreeMove() = 0;
};

}  // namespace game

#pragma once

#include <optional>
#include <string>

#include "table/board/ArmedBooster.h"

namespace game {

/// The free move: the player picks any run of equal coins, wherever it lies in its slot, and puts it onto any slot with
/// room. In challenge levels it is started here too, and takes from the same boosters.
class FreeMoveControllerChallenge : public Singleton<FreeMoveControllerChallenge, FreeMoveRule>, public ArmedBooster {
public:
    void StartFreeMove();
    void ChangeAmount(int value);

    /// Picks the run of the coin under the pointer.
    void RaiseClickedBundleCoinsPositions(SlotBase* slot);
    /// The run of that slot which contains the picked place, bottom first.
    CoinList GetCoinBundleByGivenCoinIndex(CoinUsageType kind, int value, const std::string& groupId,
                                           SlotBase* slot) const;
    CoinList HeldRun(SlotBase* from) const override;
    bool CanTransfer(SlotBase* from, SlotBase* to) const override;
    void StartTransfer(SlotBase* from, SlotBase* to) override;
    void EndFreeMove() override;
    void FreeMoveWarning();
    /// The mode is over; nothing is spent.
    void ResetMoveCount();

    void OnEnabled() override;
    void OnDisabled() override;

private:
    template <class Visit>
    void ForEachSubscription(Visit visit);
    bool TakeTap(CoinSlot& slot) override;
};

}  // namespace game

#pragma once

#include "table/board/coins/CoinBase.h"

namespace game {

class FreeMoveRule;
class RainbowTransferController;
class SlotBase;
class SlotPlacePoint;
class SlotSystem;

/// Moves coins between slots: judges a move, changes the slots at once, flies the coins, and announces every stage.
class TransferController : public Singleton<TransferController> {
public:
    engine::Ease CoinTransitionEaseType = Ease::InOutQuad;
    Ref<RainbowTransferController> rainbowTransferController;
    Ref<FreeMoveRule> freeMove;

    /// A tap on a target while a group is held. True when the move started.
    bool CheckAndStartTransfer(SlotBase* from, SlotBase* to);
    /// The move rule, with its signs to the player (haptics and `TRANSFER_FAIL`).
    bool CanTransfer(SlotBase* from, SlotBase* to);
    void StartTransfer(SlotBase* from, SlotBase* to);
    /// The coins lie on their new places when this returns, though they still fly.
    void Transfer(CoinList group, PointList places, SlotBase* from, SlotBase* to);
    StepSequence CoinsTransfering(CoinMovementType movementType, CoinList group, PointList places,
                                  float additionalDuration, FlipType flipType, Ref<SlotBase> from, Ref<SlotBase> to);
    /// The hop and flip of a freshly spawned coin into its place.
    Tween MoveSpawnedCoin(SlotSystem* slotSystem, CoinBase* coin);

    static FlipType GetFlipType(SlotBase* from, SlotBase* to);
    static FlipType GetFlipType(SlotBase* to);
    static bool IsSameRow(int indexA, int indexB) { return indexA / 5 == indexB / 5; }

private:
    StepSequence PlaceCoinToTarget(Ref<CoinBase> coin, Ref<SlotPlacePoint> place, float additionalDuration,
                                   FlipType flipType, float delay);
    /// Bombs and ice covers go with their coins.
    static void CarryDecorations(CoinBase* first, SlotBase* from, SlotBase* to);
};

}  // namespace game

#pragma once

#include "core/records/SlotVirtual.h"
#include "table/board/slots/CoinSlot.h"

namespace game {

class SlotWood;

/// The slot in which the player plays.
class SlotOpened : public CoinSlot, public ICoinOffer, public ILockInSlot {
public:
    Ref<game::SlotWood> SlotWood;             ///< builds and breaks the wooden covers of this slot
    std::vector<SlotWoodData> SlotWoodList;   ///< the wooden covers, bottom first
    Ref<Component> ExtraColliderForFreeMove;  ///< a larger tap area for while the free move is armed
    Ref<GameObject> TutorialHandParent;

    void OnEnabled() override;
    void OnDisabled() override;
    void ClickOnSlot() override;

    /// Every place is under a cover: the slot ignores taps.
    bool GetIsFullWoodSlot() const { return slots.empty(); }
    void AddNewSlot(SlotPlacePoint* point, bool InsertFirst);
    void RemoveSlot(SlotPlacePoint* point);

    /// Shows or hides the pointing hand after a delay of unscaled time; a later call replaces a pending one.
    void TutorialHandActivation(bool value, float delayTime);

    void AddLockToList(LockController* lockIcon) override;
    void RemoveLockFromList(LockController* lockIcon) override;
    std::vector<Ref<LockController>>& GetLockList() override { return _locks; }
    LockController* GetLastLock() const override;
    void RemoveAllLockFromList() { _locks.clear(); }
    /// A key on top flies to its lock, if that is on the table.
    void OpenKey();

    void CoinOfferActivationAfterXSameCoin(int coinIndex, int coinCount, bool lastOpenedCoinOffer) override;
    void DeleteVirtualCoinOfferReward() override;
    /// The video for the offered coins was watched: they become the player's.
    void GiveClaimedCoinRewardFrozen(int value, int count);

protected:
    bool HasWoodenCovers() const override { return !SlotWoodList.empty(); }

private:
    void OnCheckKeyCoin(const TransferCompletedParameters* parameters);
    void OnCheckKeyCoinFromShuffle(const EventParameters* parameters);
    void OnKeyOpenToLock();
    void FreeMoveStarted();
    void FreeMoveEnded();

    StepSequence ClaimOfferedCoins(int value, int count);

    std::vector<Ref<LockController>> _locks;
    Tween _tutorialHand;
};

}  // namespace game

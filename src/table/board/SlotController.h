#pragma once

#include <initializer_list>
#include <optional>
#include <string>
#include <vector>

#include "core/Enumerations.h"
#include "table/board/coins/CoinBase.h"

namespace game {

class CoinOfferWithRewardedAd;
class LockController;
class SlotBase;
class SlotOpened;
class SlotRentable;
class SlotSystem;
struct PlacedCoinsOnSlot;

/// The slots of one table: answers questions about all of them, merges them, offers the rentable one and decides which
/// slot comes next. Reach the one of the table in play through `TableManager::GetTableInPlay`.
class SlotController : public Component {
public:
    /// In index order, five to a row.
    std::vector<Ref<SlotSystem>> SlotSystems;
    /// The positions that may serve as the rentable slot, in order of preference.
    std::vector<Ref<SlotSystem>> RentableSlotSystems;
    Ref<SlotRentable> rentedSlot;

    /// Tells the game whether any slot can merge (`HAS_MERGEABLE_SLOT`).
    bool HasAnyMergeableSlotSystems();
    /// Repeats every slot's own merge test; raises nothing about the whole table.
    void ReSetAllSlotsIsMergeable();
    /// Puts the table-wide merge test behind all slots' own handlers again.
    void Resubscribe();
    void MergeAllMergeableSlots();

    SlotRentable* GetRentedSlot() const { return rentedSlot.Get(); }
    void SetRentedSlot(SlotRentable* slot);
    SlotSystem* GetAvailableRentableSlot() const;
    /// Offers the next rentable slot, unless there is one already.
    void ShowAvailableRentableSlotEvent();
    /// Moves the rented slot's top group to a fitting opened slot; returns that slot, or null.
    SlotOpened* OnThrowOutCoinsFromRentSlotIfPossible();

    /// After a locked slot was opened: the next one becomes the locked slot.
    void HandleNextSlotAfterPurchase(SlotSystem* clickedSlotSystem);

    /// Removes every coin of a retired value from the table.
    void DeleteAllGivenCoinTypeEvent(int deleteableCoinIndex);
    void OnDeleteGivenCoinTypeInGivenSlot(SlotBase* slot, int deleteableCoinIndex);
    /// The slot with the fewest coins of that value, at least one; null when there is none.
    SlotBase* GetSlotBySpesificCoinIndexSum(int deleteableCoinIndex) const;
    void DeleteAllCoinOffers();

    /// Points the player at the slot if it is the first locked one and he can open it.
    void DiscountAndIndicateGivenFirstLockedSlotEvent(int slotIndex);

    // Prices that are only noted: see SlotPrices.h.
    void SetClosedSlotPriceAfterCoinOpened();
    void FetchAndSetClosedSlotPriceAfterSlotOpened();
    void DiscountingSlotPrice();
    void AdaptiveSetFirstLockedSlotPrice(float giveableMoneyAmount);
    void AdaptiveIncreaseSecondSlotPrice(float priceIncreaseAmount);

    /// Copies the whole board into the level record.
    void FetchSaveableSlotsList();
    void SendTutorialCompletedEvent();

    SlotSystem* GetFirstLockedSlot() const;
    SlotSystem* GetFirstInactiveSlot() const;
    SlotSystem* GetLastOpenedSlotSystem() const;
    /// Two places after the last opened slot.
    SlotSystem* GetTwoNextSlot() const;
    int GetSlotSystemIndexByGivenSlotSystem(const SlotSystem* slotSystem) const;
    bool IsGivenSlotLastSlotOnSystem(const SlotSystem* slotSystem) const;
    SlotSystem* GetSlotSystemByGivenIndex(int slotIndex) const;
    int GetGivenSpesificTypeSlotCount(std::initializer_list<SlotType> slotTypes) const;
    bool HasAnyEmptySlotByGivenSlotType(std::initializer_list<SlotType> slotTypes) const;
    /// Misnamed for good: true when no other opened slot has room.
    bool HasAnyEmptyPointOnOpenedSlotExceptThis(int index) const;
    bool IsThisIndexNotFullAndAnotherOpenedSlotsAreFull(int index) const;
    std::vector<SlotSystem*> GetAllOpenedSlots() const;
    std::vector<SlotSystem*> DetectEmptySlotPointsOnSlotOpened() const;
    std::vector<SlotSystem*> DetectEmptyAndNotCoinOfferedSlotSystemOnSlotOpened() const;
    std::vector<SlotSystem*> DetectNotCoinOfferedSlotSystemOnSlotOpened() const;
    CoinOfferWithRewardedAd* CheckAndGetActiveCoinOffer() const;
    CoinList GetAllCoinsInTheGame() const;
    /// `coinNumber` is the number on the face, one more than the value.
    int GetSpesificCoinCountInTable(CoinUsageType kind, int coinNumber) const;
    std::vector<PlacedCoinsOnSlot> GetCoinBundleValuesOnAllSlots() const;
    LockController* GetLockControllerByGivenGUIID(const std::string& id) const;
    SlotOpened* GetSlotOpenedByGivenLockControllerGUIID(const std::string& id) const;

    void OnEnabled() override;
    void OnDisabled() override;

private:
    void CheckMergeable() { HasAnyMergeableSlotSystems(); }
    void LevelInitializationComplete();
    void OnRentSlotThrown();
    bool IsNormalTable() const;
    SlotOpened* ThrowOutCoinsFromRentSlot(SlotOpened& target);
    void LockNextSlot(int openedIndex);
    StepSequence LockRentableSlot(Ref<SlotSystem> slot);
    bool DeleteCoinsOfValue(SlotBase* slot, int value);
    SlotSystem* FirstOfType(SlotType type) const;
    /// Visits the current variants that offer an interface.
    template <class Interface, class Visit>
    void ForEach(Visit visit) const;
};

/// What happens to the slots behind one that was bought.
struct NextSlot {
    enum class Change { None, LockRentable, LockInactive } change = Change::None;
    int index = -1;
};
/// The last slot of a table never becomes the locked one.
NextSlot FindNextSlot(const std::vector<SlotType>& types, int openedIndex);

}  // namespace game

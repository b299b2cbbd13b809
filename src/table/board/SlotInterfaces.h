#pragma once

#include <optional>
#include <span>
#include <string>
#include <vector>

#include "core/Engine.h"
#include "core/Enumerations.h"

namespace game {

class BombController;
class CoinBase;
class IcedCoinMesh;
class LockController;
class SlotPlacePoint;
struct PlacedCoinsOnSlot;

/// Coins or places of one slot, bottom first. Safe to keep across frames: what is gone reads as none.
using CoinList = std::vector<Ref<CoinBase>>;
using PointList = std::vector<Ref<SlotPlacePoint>>;

// What a slot can be asked for, whatever state it is in: `slot.As<IPointsInSlot>()` is null when the slot doesn't offer it.

class ISlotSave {
public:
    virtual ~ISlotSave() = default;
    /// Mirrors the slot into the level record.
    virtual void OnSlotSave() = 0;
};

struct GridIndex {
    int y = 0;  ///< row
    int x = 0;  ///< column, 0 in the middle
    friend bool operator==(const GridIndex&, const GridIndex&) = default;
};

class IClickSlot {
public:
    virtual ~IClickSlot() = default;
    virtual void ClickOnSlot() = 0;
    virtual bool GetIsClickable() const = 0;
    virtual void SetIsClickable(bool value) = 0;
    virtual GridIndex GetGridIndex() const = 0;
    virtual int GetClickedSlotIndex() const = 0;
};

class ICoinTransfer {
public:
    virtual ~ICoinTransfer() = default;
    /// The top group. None when the slot holds no coin; an empty list when its top coin cannot be seen through (hidden).
    virtual std::optional<CoinList> GetLastOrderCoinBundle() const = 0;
    virtual std::optional<CoinList> GetLastOrderCoinBundleIfHiddenCoins() const = 0;
    /// All runs of equal coins; empty when the slot holds no coin.
    virtual std::vector<CoinList> GetAllCoinBundles() const = 0;
    virtual void RaiseLastBundleCoinsPositions() = 0;
    virtual void ResetLastBundleCoinsPositions(float waitForDelay) = 0;
    /// Turns the hidden group on top into plain coins.
    virtual StepSequence CheckHiddenCoins() = 0;
    virtual CoinList GetCoinBundleByGuid(const std::string& guid, CoinUsageType coinUsageType) const = 0;
    virtual int SpesificCoinCount(CoinUsageType coinUsageType, int index) const = 0;
    virtual int SpesificCoinCount(std::span<const CoinUsageType> coinUsageTypes) const = 0;
};

class IPointsInSlot {
public:
    virtual ~IPointsInSlot() = default;
    virtual bool IsEmptyAllSlots() const = 0;
    virtual bool IsFullAllSlots() const = 0;
    virtual PointList GetEmptySlotPlacePoints(int count, bool isReverse) const = 0;
    virtual int GetEmptySlotPlacePointCount() const = 0;
    virtual int GetFullSlotPlacePointsCount() const = 0;
    virtual int GetSlotPlacePointsCount() const = 0;
    virtual PointList GetEmptySlotPlacePoints() const = 0;
    /// The slot's own list, not a copy.
    virtual PointList& GetSlotPlacePoints() = 0;
    virtual SlotPlacePoint* GetLastFullSlotPlacePoint() const = 0;
    virtual SlotPlacePoint* GetSpesificSlotPlacePointByGivenIndex(int index) const = 0;
    virtual int GetIndexOfSlotPlacePoint(const SlotPlacePoint* point) const = 0;
    /// The lowest free place, or the highest when `reverse`; null when all are taken.
    virtual SlotPlacePoint* GetAvailableSlotPlacePoint(bool reverse) const = 0;
    virtual CoinList GetAllAttachedCoins() const = 0;
    virtual CoinList GetAllSpesificCoins(CoinUsageType coinUsageType) const = 0;
    virtual std::vector<PlacedCoinsOnSlot> GetAllCoinBundleInfos() const = 0;
    virtual int GetSpesificCoinCountByGivenIndex(int index) const = 0;
    virtual void DeleteCoinReference() = 0;
};

class ISlideCoinInSlot {
public:
    virtual ~ISlideCoinInSlot() = default;
    /// Closes the gaps below the coins and saves the slot.
    virtual void SlideAllCoinsToBack() = 0;
};

class IMerge {
public:
    virtual ~IMerge() = default;
    /// Tests the slot, lights it or puts its light out, and notes the result in `IsMergeable`.
    virtual bool IsMergeableSlot() = 0;
    virtual bool GetIsMerging() const = 0;
    virtual void SetIsMerging(bool value) = 0;
    virtual void Merge(float rewardCoinAmountForMerge, bool IsCombo) = 0;
    virtual void PlayMergeableParticle() = 0;
    virtual void StopMergeableParticle() = 0;
    virtual void DestroyAllAttachedCoins() = 0;
    /// Also takes coins off that lie below the places without being noted there.
    virtual void DestroyCoinsWithoutReference() = 0;
};

class IIcedInSlot {
public:
    virtual ~IIcedInSlot() = default;
    virtual void AddIceToList(IcedCoinMesh* icedCoinMesh) = 0;
    virtual void RemoveIceFromList(IcedCoinMesh* icedCoinMesh) = 0;
    virtual std::vector<Ref<IcedCoinMesh>>& GetIcedCoinMeshList() = 0;
    virtual void ClearIcedCoinMeshList() = 0;
    /// Counts one merge down on every ice cover.
    virtual void DecreaseCounter() = 0;
};

class IBombInSlot {
public:
    virtual ~IBombInSlot() = default;
    virtual void AddBombToList(BombController* bomb) = 0;
    virtual void RemoveBombFromList(BombController* bomb) = 0;
    virtual std::vector<Ref<BombController>>& GetBombList() = 0;
    virtual BombController* GetLastBomb() const = 0;
    /// Counts one move down on every bomb.
    virtual void CheckBomb() = 0;
    virtual void RemoveAllBombsFromList() = 0;
};

class ILockInSlot {
public:
    virtual ~ILockInSlot() = default;
    virtual void AddLockToList(LockController* lockIcon) = 0;
    virtual void RemoveLockFromList(LockController* lockIcon) = 0;
    virtual std::vector<Ref<LockController>>& GetLockList() = 0;
    virtual LockController* GetLastLock() const = 0;
};

/// Marks a slot whose coins may be tied together with ropes.
class IStickedOnSlot {
public:
    virtual ~IStickedOnSlot() = default;
};

class ICoinOffer {
public:
    virtual ~ICoinOffer() = default;
    virtual void CoinOfferActivationAfterXSameCoin(int coinIndex, int coinCount, bool lastOpenedCoinOffer) = 0;
    /// Takes the rewarded coin offer off this slot, if it has one.
    virtual void DeleteVirtualCoinOfferReward() = 0;
};

}  // namespace game

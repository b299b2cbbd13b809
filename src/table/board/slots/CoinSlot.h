#pragma once

#include <memory>

#include "table/board/slots/SlotBase.h"

namespace game {

class SlotDecorator;
struct BombExplodedEventParameters;
struct CoinInfo;
struct MergeEventParameters;
struct SlotCoinInfo;
struct TransferCompletedParameters;

/// Coins of one group that are still to come.
struct AwaitedCoins {
    CoinUsageType kind;
    int value;
    std::string group;
    int count;
    int counter = 0;  ///< what the group's ice will count
};

/// A slot that holds coins: lifts its top group, takes groups in, merges when full, and keeps the decorations of its special
/// coins. The opened and the rentable variant are this, each with its own rules added.
class CoinSlot : public SlotBase,
                 public ICoinTransfer,
                 public IPointsInSlot,
                 public ISlideCoinInSlot,
                 public IMerge,
                 public IIcedInSlot,
                 public IBombInSlot,
                 public IStickedOnSlot {
public:
    Ref<SlotSystem> parentSlotSystem;
    Ref<SlotDecorator> decorator;
    PointList slots;  ///< the usable places, bottom first; those under wooden covers are taken out
    Ref<GameObject> moneyVirtualSpawnPoint;
    Ref<GameObject> moneyIndicatorSpawnPoint;

    void OnEnabled() override;
    void OnDisabled() override;

    void OnSlotSave() override;
    bool GetIsClickable() const override { return IsClickable; }
    void SetIsClickable(bool value) override { IsClickable = value; }

    std::optional<CoinList> GetLastOrderCoinBundle() const override;
    std::optional<CoinList> GetLastOrderCoinBundleIfHiddenCoins() const override;
    std::vector<CoinList> GetAllCoinBundles() const override;
    void RaiseLastBundleCoinsPositions() override;
    void ResetLastBundleCoinsPositions(float waitForDelay) override;
    StepSequence CheckHiddenCoins() override;
    CoinList GetCoinBundleByGuid(const std::string& guid, CoinUsageType coinUsageType) const override;
    int SpesificCoinCount(CoinUsageType coinUsageType, int index) const override;
    int SpesificCoinCount(std::span<const CoinUsageType> coinUsageTypes) const override;

    bool IsEmptyAllSlots() const override;
    bool IsFullAllSlots() const override;
    PointList GetEmptySlotPlacePoints(int count, bool isReverse) const override;
    int GetEmptySlotPlacePointCount() const override;
    int GetFullSlotPlacePointsCount() const override;
    int GetSlotPlacePointsCount() const override { return static_cast<int>(slots.size()); }
    PointList GetEmptySlotPlacePoints() const override;
    PointList& GetSlotPlacePoints() override { return slots; }
    SlotPlacePoint* GetLastFullSlotPlacePoint() const override;
    SlotPlacePoint* GetSpesificSlotPlacePointByGivenIndex(int index) const override;
    int GetIndexOfSlotPlacePoint(const SlotPlacePoint* point) const override;
    SlotPlacePoint* GetAvailableSlotPlacePoint(bool reverse) const override;
    CoinList GetAllAttachedCoins() const override;
    CoinList GetAllSpesificCoins(CoinUsageType coinUsageType) const override;
    std::vector<PlacedCoinsOnSlot> GetAllCoinBundleInfos() const override;
    int GetSpesificCoinCountByGivenIndex(int index) const override;
    void DeleteCoinReference() override;

    void SlideAllCoinsToBack() override;

    bool IsMergeableSlot() override;
    bool GetIsMerging() const override { return _isMerging; }
    void SetIsMerging(bool value) override { _isMerging = value; }
    void Merge(float rewardCoinAmountForMerge, bool IsCombo) override;
    void PlayMergeableParticle() override;
    void StopMergeableParticle() override;
    void DestroyAllAttachedCoins() override;
    void DestroyCoinsWithoutReference() override;

    void AddIceToList(IcedCoinMesh* icedCoinMesh) override;
    void RemoveIceFromList(IcedCoinMesh* icedCoinMesh) override;
    std::vector<Ref<IcedCoinMesh>>& GetIcedCoinMeshList() override { return _iceCovers; }
    void ClearIcedCoinMeshList() override { _iceCovers.clear(); }
    void DecreaseCounter() override;

    void AddBombToList(BombController* bomb) override;
    void RemoveBombFromList(BombController* bomb) override;
    std::vector<Ref<BombController>>& GetBombList() override { return _bombs; }
    BombController* GetLastBomb() const override;
    void CheckBomb() override;
    void RemoveAllBombsFromList() override { _bombs.clear(); }

    /// Values, kinds and group ids of the coins, bottom first, with those that are still to come on top.
    SlotCoinInfo GetOpenedSlotInfo() const;

    /// Coins that come one by one count as the slot's own from the first moment on, for as long as the caller keeps the
    /// result. He counts down those that have come.
    std::shared_ptr<AwaitedCoins> Await(AwaitedCoins coins);
    std::vector<AwaitedCoins> GetAwaitedCoins() const;

protected:
    void OnMergeTest() { IsMergeableSlot(); }
    void OnMergeCountIce() { DecreaseCounter(); }
    void OnTransferCountBombs();
    void OnCoinsExploded(const BombExplodedEventParameters& parameters);

    /// Puts the held group down: onto this slot when it takes coins, else back where it was.
    void DropHeldCoins(bool takesCoins);
    virtual bool IsRentable() const { return false; }
    virtual bool HasWoodenCovers() const { return false; }

private:
    CoinList CoinsAt(uint32_t places) const;

    std::vector<std::weak_ptr<AwaitedCoins>> _awaited;
    std::vector<Ref<IcedCoinMesh>> _iceCovers;
    std::vector<Ref<BombController>> _bombs;
    bool _isMerging = false;
};

}  // namespace game

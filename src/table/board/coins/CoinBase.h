#pragma once

#include <string>

#include "core/Engine.h"
#include "core/Enumerations.h"
#include "core/PoolingManager.h"
#include "table/board/SlotInterfaces.h"

namespace engine {
class MeshRenderer;
}

namespace game {

struct CoinMaterial;
class CoinMovement;
class SlotPlacePoint;
struct CoinHold2;

/// What is decided about a coin that still lies there as it was, for the player to see it happen.
enum class CoinFate : uint8_t { Stays, TurnsPlain, Vanishes };

/// A coin on the table. Its value counts from 0, the number on its face is one more; its kind decides which rules it
/// follows, and coins of one special group share a group id. References to a pooled coin read as none from the moment in
/// which it leaves the table.
class CoinBase : public Component, public IPoolingItem {
public:
    explicit CoinBase(CoinUsageType kind) : coinUsageType(kind) {}

    CoinUsageType coinUsageType;
    int coinIndex = 0;
    std::string guiid = "Null";
    Ref<SlotPlacePoint> MemberOfSlotPlacePoint;
    /// What the bomb or the ice will count that comes a moment after its coins.
    int AwaitedCounter = 0;
    /// The coin is saved as what it is about to be.
    CoinFate Fate = CoinFate::Stays;
    /// While the transfer flies the coin: lowering a held group then leaves it alone.
    bool isMoving = false;
    Ref<game::CoinMovement> CoinMovement;
    Tween PickupTween;

    SlotPlacePoint* GetMemberOfSlotPlacePoint() const { return MemberOfSlotPlacePoint.Get(); }
    void SetMemberOfSlotPlacePoint(SlotPlacePoint* point);
    bool GetIsMoving() const { return isMoving; }
    int GetCoinIndex() const { return coinIndex; }
    CoinUsageType GetCoinUsageType() const { return coinUsageType; }
    void SetCoinUsageType(CoinUsageType kind) { coinUsageType = kind; }
    const std::string& GetGuiid() const { return guiid; }
    void SetGuiid(std::string id) { guiid = std::move(id); }

    /// Dresses the coin for a value.
    virtual void SetAllValuesOfCoin(int value) = 0;
    /// Frees the place that the coin lies on; the coin stays where it is on screen.
    void RemoveFromSlot(bool setParentNull);
    /// Takes the coin off the table: back to its pool, or destroyed when its kind has none.
    void DestroySequence();

    void MoveToZeroPoint();
    void SequenceScaleToNormal();
    void ResetRotation();
    void ResetLocalScale();
    /// Settles a coin that was made right in its slot.
    void SetCoinLocation();
    void SpawnedCoinInSlotCoinSequence();
    const CoinHold2& GetCoinCalculatedInfo() const;
    void ChangeTransferMaterial();

    /// A newly opened coin flies to the middle of the screen, and on to the target display when it reached the target.
    StepSequence MoveCoinToCenterOfScreen(bool spawnVirtualMoney, bool targetChange, bool collectCoins,
                                          bool rotateAround);
    void MoveCoinToTargetImage(bool spawnVirtualMoney, bool isUITargetChange, bool collectCoins, bool rotateAround);
    void MoveCoinToChallengeTargetImage();
    void DestroyLastOpenedNotReachedTargetCoin(float duration);
    /// Pops and leaves the table when the table ends; `addMoney` pays one coin.
    void CoinSequenceInLevelEnd(float delay, bool addMoney);
    Tween CoinSequenceForSlotComplete(float delay, bool addMoney, bool spawnVirtualMoney);

    void Reset() override {}
    void PushToPool() override;
    void PullFromPool() override;
    void OnInstantiate() override {}
    void OnDestroyItem() override {}

    void OnCreated() override { Bind(); }

protected:
    /// Shows the value's colour and number.
    void ShowValue(int value);
    void ShowPlain(const CoinMaterial& material);
    /// Decorations that leave the table with the coin.
    virtual void DropDecorations() {}

private:
    void Bind();
    Tween Pop(float delay);

    Tween _scaleToNormalTween, _moveToZeroPointTween, _spawnInSlotSequenceTween;
};

}  // namespace game

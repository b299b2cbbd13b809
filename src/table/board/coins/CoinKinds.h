/*
 * Gives each kind of coin a final class that fixes its usage type on construction, and gives the
 * special kinds an interface for what they alone can do. The interfaces don't derive from
 * CoinBase, so code holding a plain CoinBase reaches them by a dynamic cast, and a failed cast
 * means the coin lacks that ability. Values are set through the common SetAllValuesOfCoin, while
 * attachments come through the interfaces. Kinds that own a decoration destroy it in
 * DropDecorations when the coin returns to its pool.
 */
#pragma once

#include "table/board/coins/CoinBase.h"

namespace game {

struct CoinMaterial;
class BombController;
class IcedCoinMesh;
class LockController;
class QuestionMark;
class SlotBase;
class StickRopeController;

// For a coin that doesn't show its value. Setting another question mark replaces the reference
// without destroying the former mark.
class IHiddenCoin {
public:
    virtual ~IHiddenCoin() = default;
    virtual bool HasAttachedQuestionMark() const = 0;
    virtual void DeleteAttachedQuestionMark() = 0;
    virtual QuestionMark* GetAttachedQuestionMark() const = 0;
    virtual void SetAttachedQuestionMark(QuestionMark* questionMark) = 0;
    // Takes an index into the hidden surfaces, not the coin's value.
    virtual void SetHiddenCoinMaterial(int value) = 0;
};

// The farewell is an effect only: it neither frees the place nor removes the coin. Call it while
// the coin still stands where the burst should appear.
class IRainbowCoin {
public:
    virtual ~IRainbowCoin() = default;
    /// Plays the coin's farewell, which outlives it.
    virtual void Destroying() = 0;
};

class IBombedCoin {
public:
    virtual ~IBombedCoin() = default;
    virtual bool HasAttachedBombCoinIcon() const = 0;
    // Despite the name, CoinBombed only lets go of the bomb here; the bomb itself is not
    // destroyed.
    virtual void DeleteAttachedBombCoinIcon() = 0;
    virtual BombController* GetAttachedBombIcon() const = 0;
    virtual void SetAttachedBombIcon(BombController* bombIcon) = 0;
};

class ILockedCoin {
public:
    virtual ~ILockedCoin() = default;
    virtual bool HasAttachedLockedCoinIcon() const = 0;
    // Lets go of the lock without destroying it, as with the bomb.
    virtual void DeleteAttachedLockedCoinIcon() = 0;
    virtual LockController* GetAttachedLockedIcon() const = 0;
    virtual void SetAttachedLockedIcon(LockController* lockIcon) = 0;
};

// A key finds its lock either by a direct reference or by the group id that both share.
class ICoinKey {
public:
    virtual ~ICoinKey() = default;
    // A lock set here goes before the search by group id; null brings the search back.
    virtual void SetTargetLock(LockController* targetLock) = 0;
    /// The lock set directly, else the one on the table in play with the key's group id, or null.
    virtual LockController* GetTargetLock() const = 0;
    // The lock must exist when the flight begins. Both slots are merely passed on in the opening
    // event: the coin is not moved between them. `time` is the length of the flight in seconds.
    virtual StepSequence MoveToTargetLock(Ref<SlotBase> from, Ref<SlotBase> to, Ref<LockController> targetLock,
                                          float time) = 0;
    virtual void SetKeyMaterial(const CoinMaterial* material) = 0;
};

// For a coin under a cover. Removing the cover and turning the coin into a plain one are separate
// steps, and neither does the other.
class IIcedCoin {
public:
    virtual ~IIcedCoin() = default;
    virtual bool HasAttachedIcedMesh() const = 0;
    /// Turns the coin into a plain one of the same value.
    virtual void ConvertCoinsToInGameCoins() = 0;
    // Destroys the cover itself; the coin keeps its kind and its place.
    virtual void DeleteAttachedIcedMesh() = 0;
    virtual IcedCoinMesh* GetAttachedIcedMesh() const = 0;
    // More than a setter: a cover that isn't null is also told of the coin.
    virtual void SetAttachedIcedMesh(IcedCoinMesh* icedCoinMesh) = 0;
};

class IStickedCoin {
public:
    virtual ~IStickedCoin() = default;
    virtual StickRopeController* GetAttachedRope() const = 0;
    virtual bool HasAttachedRope() const = 0;
    virtual void SetAttachedRope(StickRopeController* rope) = 0;
    // Destroys the rope itself, not just this coin's hold on it.
    virtual void DeleteAttachedRope() = 0;
};

// The plain coin: colour and number follow from its value, and it has nothing attached.
class CoinIngame final : public CoinBase {
public:
    CoinIngame() : CoinBase(CoinUsageType::InGameCoin) {}
    void SetAllValuesOfCoin(int value) override { ShowValue(value); }
};

class CoinHidden final : public CoinBase, public IHiddenCoin {
public:
    CoinHidden() : CoinBase(CoinUsageType::HiddenCoin) {}
    void SetAllValuesOfCoin(int value) override;
    bool HasAttachedQuestionMark() const override { return bool(_questionMark); }
    void DeleteAttachedQuestionMark() override;
    QuestionMark* GetAttachedQuestionMark() const override { return _questionMark.Get(); }
    void SetAttachedQuestionMark(QuestionMark* questionMark) override;
    void SetHiddenCoinMaterial(int value) override;

protected:
    // Without this, a coin pulled from the pool could still carry the mark of its last use.
    void DropDecorations() override { DeleteAttachedQuestionMark(); }

private:
    Ref<QuestionMark> _questionMark;
};

class CoinRainbow final : public CoinBase, public IRainbowCoin {
public:
    CoinRainbow() : CoinBase(CoinUsageType::Rainbow) {}
    /// A rainbow coin has no value of its own: it always keeps -1.
    void SetAllValuesOfCoin(int value) override;
    void Destroying() override;
};

class CoinBombed final : public CoinBase, public IBombedCoin {
public:
    CoinBombed() : CoinBase(CoinUsageType::BombedCoin) {}
    void SetAllValuesOfCoin(int value) override { ShowValue(value); }
    bool HasAttachedBombCoinIcon() const override { return bool(_bomb); }
    void DeleteAttachedBombCoinIcon() override { _bomb = nullptr; }
    BombController* GetAttachedBombIcon() const override { return _bomb.Get(); }
    void SetAttachedBombIcon(BombController* bombIcon) override;

private:
    // A reference only: this class doesn't destroy the bomb.
    Ref<BombController> _bomb;
};

class CoinLocked final : public CoinBase, public ILockedCoin {
public:
    CoinLocked() : CoinBase(CoinUsageType::LockedCoin) {}
    void SetAllValuesOfCoin(int value) override { ShowValue(value); }
    bool HasAttachedLockedCoinIcon() const override { return bool(_lock); }
    void DeleteAttachedLockedCoinIcon() override { _lock = nullptr; }
    LockController* GetAttachedLockedIcon() const override { return _lock.Get(); }
    void SetAttachedLockedIcon(LockController* lockIcon) override;

private:
    // A reference only, which reads as none when no lock is attached.
    Ref<LockController> _lock;
};

class CoinKey final : public CoinBase, public ICoinKey {
public:
    CoinKey() : CoinBase(CoinUsageType::KeyCoin) {}
    // Stores the value without changing the look; a key's colour comes through SetKeyMaterial.
    void SetAllValuesOfCoin(int value) override;
    void SetTargetLock(LockController* targetLock) override;
    LockController* GetTargetLock() const override;
    StepSequence MoveToTargetLock(Ref<SlotBase> from, Ref<SlotBase> to, Ref<LockController> targetLock,
                                  float time) override;
    void SetKeyMaterial(const CoinMaterial* material) override;

private:
    // May be none, in which case GetTargetLock searches by group id.
    Ref<LockController> _lock;
};

// Shows its value's colour and number like a plain coin, so thawing changes its kind but not its
// face.
class CoinIced final : public CoinBase, public IIcedCoin {
public:
    CoinIced() : CoinBase(CoinUsageType::IcedCoin) {}
    void SetAllValuesOfCoin(int value) override { ShowValue(value); }
    bool HasAttachedIcedMesh() const override { return bool(_cover); }
    void ConvertCoinsToInGameCoins() override;
    void DeleteAttachedIcedMesh() override;
    IcedCoinMesh* GetAttachedIcedMesh() const override { return _cover.Get(); }
    void SetAttachedIcedMesh(IcedCoinMesh* icedCoinMesh) override;

protected:
    void DropDecorations() override {
        DeleteAttachedIcedMesh();
        // DeleteAttachedIcedMesh destroys the cover but keeps the reference, so it is cleared here
        // before the coin is used again.
        _cover = nullptr;
    }

private:
    Ref<IcedCoinMesh> _cover;
};

class CoinSticked final : public CoinBase, public IStickedCoin {
public:
    CoinSticked() : CoinBase(CoinUsageType::StickedCoin) {}
    void SetAllValuesOfCoin(int value) override { ShowValue(value); }
    StickRopeController* GetAttachedRope() const override { return _rope.Get(); }
    bool HasAttachedRope() const override { return bool(_rope); }
    void SetAttachedRope(StickRopeController* rope) override;
    void DeleteAttachedRope() override;

protected:
    // Pooling a single coin therefore destroys the whole rope that it refers to.
    void DropDecorations() override { DeleteAttachedRope(); }

private:
    Ref<StickRopeController> _rope;
};

}  // namespace game

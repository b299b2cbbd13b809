#pragma once

#include <initializer_list>

#include "core/Engine.h"
#include "core/Enumerations.h"

namespace engine {
class ParticleSystem;
}

namespace game {

class CoinOfferWithRewardedAd;
class SlotBase;
class SlotCompleted;
class SlotInactive;
class SlotLocked;
class SlotOpened;
class SlotRentable;
struct SlotVirtual;

/// One slot position of a table. It owns a variant for every state that a slot can be in and shows the one of its type.
class SlotSystem : public Component {
public:
    game::SlotType SlotType = game::SlotType::None;
    Ref<SlotBase> CurrentActiveSlot;  ///< answers for the slot; a completed slot keeps the variant before it
    Ref<GameObject> HammerPlacementPosition;
    Ref<game::SlotOpened> SlotOpened;
    Ref<game::SlotLocked> SlotLocked;
    Ref<game::SlotInactive> SlotInactive;
    Ref<game::SlotRentable> SlotRentable;
    Ref<game::SlotCompleted> SlotCompleted;
    Ref<CoinOfferWithRewardedAd> attachedCoinOfferWithRewardedAd;
    Ref<ParticleSystem> particlePlayer;

    /// `calledFromLoad`: the table is being built, so nobody has opened or locked anything.
    void ChangeSlotType(game::SlotType type, bool playOpenSequence, bool calledFromLoad);
    bool IsValidSlotType(std::initializer_list<game::SlotType> slotTypes) const;
    game::SlotType GetSlotType() const { return SlotType; }
    SlotBase* GetCurrentActiveSlot() const { return CurrentActiveSlot.Get(); }
    game::SlotOpened* GetSlotOpened() const { return SlotOpened.Get(); }
    game::SlotLocked* GetSlotLocked() const { return SlotLocked.Get(); }
    game::SlotRentable* GetSlotRentable() const { return SlotRentable.Get(); }

    bool IsMergeable();
    /// Tests the slot and merges it when it can and `canMerge`. Answers the test.
    bool MergeIfMergeable(float rewardCoinAmountForMerge, bool IsCombo, bool canMerge);
    void Merge(float rewardCoinAmountForMerge, bool IsCombo);

    void SetAttachedCoinOffer(CoinOfferWithRewardedAd* offer);
    CoinOfferWithRewardedAd* GetCoinOfferWithRewardedAd() const { return attachedCoinOfferWithRewardedAd.Get(); }
    bool GetIsOfferActive() const { return static_cast<bool>(attachedCoinOfferWithRewardedAd); }
    void ActivateSlotParticle();

    /// What opening the slot costs now.
    float GetSlotCurrentPrice() const;
    // Only noted, as the slot's open price also in the level record. Nobody sees or pays these prices.
    float GetSlotOpenPrice() const;
    void SetInitialSlotOpenPrice(float value);
    void SetSlotCurrentPrice(float value);
    void HalveThePriceOfClosedSlot();
    void DecreaseSlotPriceToCurrentMoneyAmount();
    void SetNormalPriceToClosedSlot();

    /// Writes the slot as it is now over an earlier record. What only other types of slot have stays.
    void WriteTo(SlotVirtual& record) const;
    /// A record that holds nothing else.
    SlotVirtual GetSlotValues() const;
    /// Replaces the slot's element in the level record by what is on the table. Not in challenge levels.
    void SetSlotValuesToCurrentLevelData();
    void OnRentableSlotTimerCompleteForDisable();

private:
    SlotBase* VariantOf(game::SlotType type) const;
    void PlayOpenSequence();
    int NumberInTable() const;
};

}  // namespace game

#pragma once

#include "core/Engine.h"

namespace game {

class CoinBase;

/// One place for a coin in a slot. Place 0 is the bottom of the stack.
class SlotPlacePoint : public Component {
public:
    Ref<CoinBase> attachedCoin;
    Ref<CoinBase> attachedFrozenOfferCoin;

    CoinBase* GetAttachedCoin() const { return attachedCoin.Get(); }
    void SetAttachedCoin(CoinBase* coin);
    void SetAttachedFrozenOfferCoin(CoinBase* coin);

    /// Frees the place without touching the coin.
    void DeleteCoinReference() { attachedCoin = nullptr; }
    /// Takes the coin with its decorations off the table.
    void DestroyCoinForMerge();
    /// The same for a coin that no place knows any more.
    static void TakeOffTable(CoinBase& coin);
    /// Takes a coin off that hangs below this place, noted or not; the note stays.
    void DestroyCoinsWithoutReference();
};

}  // namespace game

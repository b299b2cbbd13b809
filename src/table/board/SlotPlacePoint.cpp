/*
 * Notes which coin lies on a place and takes coins off the table, together with whatever is
 * attached to them.
 */
#include "table/board/SlotPlacePoint.h"

#include "table/board/CoinKinds.h"

namespace game {

void SlotPlacePoint::SetAttachedCoin(CoinBase* coin) { attachedCoin = coin; }

void SlotPlacePoint::SetAttachedFrozenOfferCoin(CoinBase* coin) { attachedFrozenOfferCoin = coin; }

// The place is emptied before the coin goes, so it already reads as free while the coin's
// DestroySequence runs.
void SlotPlacePoint::DestroyThisOldCoin(int destroyOrder) {
    CoinBase* coin = attachedCoin.Get();
    attachedCoin = nullptr;
    if (coin) TakeOffTable(*coin, destroyOrder);
}

// Question mark, ice and rope go first, while the coin that leads to them is still there.
void SlotPlacePoint::TakeOffTable(CoinBase& coin, int destroyOrder) {
    if (auto* hidden = dynamic_cast<IHiddenCoin*>(&coin)) hidden->DeleteAttachedQuestionMark();
    if (auto* iced = dynamic_cast<IIcedCoin*>(&coin)) iced->DeleteAttachedIcedMesh();
    if (auto* sticked = dynamic_cast<IStickedCoin*>(&coin)) sticked->DeleteAttachedRope();
    coin.DestroySequence(destroyOrder);
}

// Looks among the child objects instead of at `attachedCoin`, which stays as it is.
void SlotPlacePoint::DestroyCoinsWithoutReference() {
    if (auto* coin = Object().GetInChildren<CoinBase>()) TakeOffTable(*coin, 0);
}

}  // namespace game

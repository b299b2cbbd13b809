/*
 * Links a place in a slot with its coin and takes coins off the table. Setting or clearing the
 * link never touches the coin; the destroying methods go through TakeOffTable.
 */
#include "table/board/slots/SlotPlacePoint.h"

#include "table/board/coins/CoinKinds.h"

namespace game {

void SlotPlacePoint::SetAttachedCoin(CoinBase* coin) { attachedCoin = coin; }

void SlotPlacePoint::SetAttachedFrozenOfferCoin(CoinBase* coin) { attachedFrozenOfferCoin = coin; }

void SlotPlacePoint::DestroyCoinForMerge() {
    CoinBase* coin = attachedCoin.Get();
    attachedCoin = nullptr;
    if (coin) TakeOffTable(*coin);
}

void SlotPlacePoint::TakeOffTable(CoinBase& coin) {
    // A coin may have several of these traits, so each is tested on its own, and its decorations
    // go before the coin does.
    if (auto* hidden = dynamic_cast<IHiddenCoin*>(&coin)) hidden->DeleteAttachedQuestionMark();
    if (auto* iced = dynamic_cast<IIcedCoin*>(&coin)) iced->DeleteAttachedIcedMesh();
    if (auto* sticked = dynamic_cast<IStickedCoin*>(&coin)) sticked->DeleteAttachedRope();
    coin.DestroySequence();
}

void SlotPlacePoint::DestroyCoinsWithoutReference() {
    if (auto* coin = Object().GetInChildren<CoinBase>()) TakeOffTable(*coin);
}

}  // namespace game

#include "table/offers/CoinOfferController.h"

#include "core/CurrentGame.h"
#include "core/events/GameEvents.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteConfigData.h"
#include "reports/ads/AdsController.h"
#include "table/board/coins/CoinBase.h"
#include "table/board/slots/SlotBase.h"

namespace game {

namespace {

constexpr int kLastNumberWithoutOffers = 6;
constexpr int kOfferedCoins = 3;

}  // namespace

void CoinOfferController::OnEnabled() {
    Subscribe(EventTypes::CHECK_AND_OFFERCOIN, this, &CoinOfferController::OnCheckAndOfferCoin);
}

void CoinOfferController::OnDisabled() {
    Unsubscribe(EventTypes::CHECK_AND_OFFERCOIN, this, &CoinOfferController::OnCheckAndOfferCoin);
}

void CoinOfferController::OnCheckAndOfferCoin(const CheckAndOfferCoinEventParameters& move) {
    const int lastOpened = Level().LastOpenedCoinNumber;
    if (lastOpened <= kLastNumberWithoutOffers || !AdsController::Instance()->IsMaxCoinOfferTimerCompleted()) return;
    if (!move.to || move.selectedFromCoinBundle.empty() || !move.selectedFromCoinBundle.front()) return;
    auto* slot = move.to->As<ICoinOffer>();
    auto* places = move.to->As<IPointsInSlot>();
    if (!slot || !places) return;

    const int value = move.selectedFromCoinBundle.front()->GetCoinIndex();
    const bool isLastValue = lastOpened == value + 1;
    const bool isSecondValue = lastOpened == value + 2 && Remote().CoinOfferExtended;
    if (!isLastValue && !isSecondValue) return;
    slot->DeleteVirtualCoinOfferReward();
    if (places->GetEmptySlotPlacePointCount() >= kOfferedCoins)
        slot->CoinOfferActivationAfterXSameCoin(value, kOfferedCoins, isLastValue);
}

}  // namespace game

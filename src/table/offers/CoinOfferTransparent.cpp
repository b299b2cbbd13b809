/*
 * Flies an offered coin from the user interface to its place on the slot and then reports it as
 * settled, which lets the offer's button appear and its time run.
 */
#include "table/offers/CoinOfferTransparent.h"

#include "engine/render/MeshRenderer.h"
#include "table/board/coins/CoinHold2.h"
#include "table/board/look/CoinMovement.h"

namespace game {

void CoinOfferTransparent::SetAllValuesOfCoin(int value) {
    coinIndex = value;
    ShowPlain(GetCoinCalculatedInfo().newCoinOfferMaterial);
}

void CoinOfferTransparent::SettleDownSpawnedOfferCoin(Ref<GameObject> targetPoint, float delayToMove, float duration) {
    constexpr float kHighestPoint = 4;
    Transform().SetPosition(game::CoinMovement::PlaceInAir(targetPoint));
    // Read back as a local position, in which the coin's place is the origin and the flight's end.
    const vec3 start = Transform().LocalPosition();
    _flight.Kill();
    // The height is the start height at t = 0, 4 at t = 0.5 and 0 at t = 1, whatever the start.
    _flight = Tween::Drive(*this, duration,
                           [this, start](float t) {
                               // An arc that passes its highest point half way.
                               const float height = start.y * (1 - t) * (1 - 2 * t) + kHighestPoint * 4 * t * (1 - t);
                               Transform().SetLocalPosition({start.x * (1 - t), height, start.z * (1 - t)});
                           })
                  .Ease(Ease::InOutFlash)
                  .Delay(delayToMove)
                  .OnComplete([this] {
                      _hasSettled = true;
                      if (label) label->SetActive(true);
                      SequenceScaleToNormal();
                  });
    ResetRotation();
}

void CoinOfferTransparent::PullFromPool() {
    CoinBase::PullFromPool();
    // A reused coin would otherwise count as settled before its new flight.
    _hasSettled = false;
}

void CoinOfferTransparent::DropDecorations() {
    // Ends the flight first, so that it can't show the label or settle the coin afterwards.
    _flight.Kill();
    if (label) label->Destroy();
}

}  // namespace game

/*
 * Adds hearts to the player's amount, starts their icons flying and raises the event that lets
 * displays catch up. Purchased hearts are first entered in the purchase counts and then take the
 * same path.
 */
#include "table/flow/HeartRewards.h"

#include "core/GetSetPlayerDataValues.h"
#include "core/events/GameEvents.h"
#include "table/flow/HeartController.h"
#include "table/flow/MoneyVirtualController.h"

namespace game {

void GiveHearts(const Pose& from, int count, int iconCount, HeartCountChangeType changeType, GainedType gainedType) {
    HeartController& hearts = *HeartController::Instance();
    MoneyVirtualController::Instance()->SpawnHeartVirtualAndSetForCanvas(from, iconCount, nullptr, 1);
    // Comes before the event, because listeners such as the notification popup read the new amount
    // from HeartController.
    hearts.ChangeCurrentHeartAmount(count, false, false);
    Raise(EventTypes::HEART_COUNT_CHANGED,
          HeartCountChangedEventParameters(count, changeType, gainedType, hearts.isEndlessHeartActive));
}

void GivePurchasedHearts(const Pose& from, int count, HeartCountChangeType changeType, GainedType gainedType) {
    using Player = GetSetPlayerDataValues;
    // One counter grows by hearts, the other by one a call: getting 3 hearts adds 3 here and 1
    // below.
    Player::SetHeartPurchaseCount(Player::GetHeartPurchaseCount() + count);
    Player::SetHeartPurchaseStepCount(Player::GetHeartPurchaseStepCount() + 1);
    GiveHearts(from, count, count, changeType, gainedType);
}

}  // namespace game

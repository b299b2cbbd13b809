/*
 * Makes coins, ties them to places in a slot and starts them on their way. COR_Spawn registers the
 * coins with the slot through Await, and SpawnAwaited works that record off: it takes a free
 * place, builds the coin with SpawnCoin and passes it to SetCoinLocation. The record's count falls
 * with each coin, so it tells how many are still to come. Offer coins and coins claimed from an
 * offer have loops of their own.
 */
#include "table/levels/SpawnManager.h"

#include "core/GlobalVariables.h"
#include "core/PoolingManager.h"
#include "core/records/GameData.h"
#include "table/board/TransferController.h"
#include "table/board/coins/CoinKinds.h"
#include "table/board/coins/CoinTraits.h"
#include "table/board/look/BoardTemplates.h"
#include "table/board/look/CoinMovement.h"
#include "table/board/slots/SlotActivateController.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotPlacePoint.h"
#include "table/board/slots/SlotSystem.h"
#include "table/levels/DealController.h"
#include "table/levels/TargetController.h"
#include "table/levels/TargetItemUIBase.h"
#include "table/levels/TargetUIControllerBase.h"
#include "table/offers/CoinOfferTransparent.h"

namespace game {

namespace {

constexpr int kSmallestOffer = 3;

CoinBase& MakeCoin(CoinUsageType kind) {
    auto pool = PoolOfCoin(kind);
    // Kinds with a pool are pulled from it and may have been in use before, so callers must set
    // value, kind and guiid anew.
    GameObject& object = pool ? *PoolingManager::Instance()->Pull(*pool, 1).front() : CreateCoin(kind).Object();
    object.SetActive(true);
    return *object.Get<CoinBase>();
}

IPointsInSlot* PointsOf(const SlotSystem& slot) { return dynamic_cast<IPointsInSlot*>(slot.GetCurrentActiveSlot()); }

void Attach(CoinBase& coin, SlotPlacePoint& place) {
    coin.SetMemberOfSlotPlacePoint(&place);
    place.SetAttachedCoin(&coin);
    coin.Object().SetParent(&place.Object());
}

bool FliesFromDealButton() {
    return GlobalVariables::GameData->GameSettingsData.SpawnDecoratorType == SpawnDecoratorType::TransitionFromPoint;
}

}  // namespace

// Not a coroutine itself: it returns the steps of SpawnAwaited. So the slot awaits the coins as
// soon as this is called, before the first of them is made.
StepSequence SpawnManager::COR_Spawn(Ref<SlotSystem> slot, CoinUsageType kind, CoinSpawnReason reason, int value,
                                     int count, bool spawnInSlot, std::string guiid, const CoinMaterial* material) {
    auto* target = slot ? dynamic_cast<CoinSlot*>(slot->GetCurrentActiveSlot()) : nullptr;
    // Whatever value the caller passes, rainbow coins are awaited with -1.
    if (kind == CoinUsageType::Rainbow) value = -1;
    auto coins = target ? target->Await({kind, value, std::move(guiid), count}) : nullptr;
    return SpawnAwaited(slot, std::move(coins), reason, spawnInSlot, material);
}

StepSequence SpawnManager::SpawnAwaited(Ref<SlotSystem> slot, std::shared_ptr<AwaitedCoins> coins,
                                        CoinSpawnReason reason, bool spawnInSlot, const CoinMaterial* material) {
    // Checked again after each frame, since the slot may go while this waits. A null record, from
    // a slot that can't await coins, ends it at once.
    while (coins && coins->count > 0 && slot) {
        IPointsInSlot* points = PointsOf(*slot);
        SlotPlacePoint* place = points ? points->GetAvailableSlotPlacePoint(false) : nullptr;
        if (!place) co_return;
        CoinBase& coin = SpawnCoin(coins->kind, {coins->kind, reason, coins->value, coins->group, place}, material);
        coin.AwaitedCounter = coins->counter;
        // Lowered in the same step in which the place is taken, so the record and the slot agree
        // at each wait: of 5 coins, 2 are still awaited once 3 are attached.
        --coins->count;
        if (reason == CoinSpawnReason::ByDeal) ++DealController::Instance()->totalSpawnedCoinCount;
        SetCoinLocation(*slot, spawnInSlot, coin);
        // The wait follows the last coin too, so whoever awaits these steps goes on a frame after
        // it.
        if (!TraitsOf(coins->kind).staysTogether) co_await EndOfFrame();
    }
}

CoinBase& SpawnManager::SpawnCoin(CoinUsageType kind, const SpawnCoinParameters& parameters,
                                  const CoinMaterial* material) {
    CoinBase& coin = MakeCoin(kind);
    coin.SetAllValuesOfCoin(parameters.spawnableCoinIndex);
    coin.SetCoinUsageType(parameters.coinUsageType);
    coin.SetGuiid(parameters.guiid);
    // Clears what a pooled coin may still hold; SpawnAwaited sets the real counter after this
    // returns.
    coin.AwaitedCounter = 0;

    SlotPlacePoint& place = *parameters.slotPlacePoint;
    // An offer coin goes into the place's separate link for frozen offers, not into its attached
    // coin. It leaves here without a start position, rotation or key material.
    if (kind == CoinUsageType::TransparentForAdsCoin) {
        place.SetAttachedFrozenOfferCoin(&coin);
        coin.Object().SetParent(&place.Object());
        return coin;
    }
    coin.Transform().SetPosition(GetCoinSpawnPosition(place));
    coin.Transform().SetRotation(glm::quat(1, 0, 0, 0));
    if (auto* key = dynamic_cast<ICoinKey*>(&coin)) key->SetKeyMaterial(material);
    Attach(coin, place);
    return coin;
}

// Coins that fly start at one of two points under the deal button, depending on whether all slots
// are active; otherwise they start in their own place.
vec3 SpawnManager::GetCoinSpawnPosition(const SlotPlacePoint& place) const {
    if (!FliesFromDealButton()) return place.Transform().Position();
    bool hasAllSlots = SlotActivateController::Instance()->IsAllSlotActive();
    return (hasAllSlots ? underDealButtonPosition : underDealButton10SlotPosition)->Transform().Position();
}

// A coin flies only if the settings ask for it and spawnInSlot is false; in all other cases it
// settles directly.
void SpawnManager::SetCoinLocation(SlotSystem& slot, bool spawnInSlot, CoinBase& coin) {
    if (spawnInSlot || !FliesFromDealButton())
        coin.SetCoinLocation();
    else
        TransferController::Instance()->MoveSpawnedCoin(&slot, &coin);
}

std::vector<Ref<CoinBase>> SpawnManager::COR_SpawnOfferCoin(SlotSystem& slot, CoinSpawnReason reason, int value,
                                                            int count) {
    std::vector<Ref<CoinBase>> coins;
    if (count < kSmallestOffer) return coins;
    auto* display = TargetController::Instance()->GetAttachedTargetUISystem();
    // Without a target on display the offer coins are settled with a null target point.
    const auto* target = display ? display->GetCorrectTargetUI() : nullptr;
    for (const Ref<SlotPlacePoint>& place : slot.SlotOpened->GetEmptySlotPlacePoints(count, true)) {
        CoinBase& coin = SpawnCoin(CoinUsageType::TransparentForAdsCoin,
                                   {CoinUsageType::TransparentForAdsCoin, reason, value, "", place});
        if (auto* offered = dynamic_cast<CoinOfferTransparent*>(&coin))
            offered->SettleDownSpawnedOfferCoin(target ? target->CoinTargetPoint : nullptr, 0.25f, 1);
        coins.push_back(&coin);
    }
    return coins;
}

StepSequence SpawnManager::COR_SpawnClaimedCoinsFromFrozenOffer(Ref<SlotOpened> slot, int value, int count) {
    const auto awaited = slot->Await({CoinUsageType::InGameCoin, value, "Null", count});
    while (awaited->count > 0) {
        SlotPlacePoint* place = slot->GetAvailableSlotPlacePoint(false);
        if (!place) co_return;
        // Two places are looked up: the coin is attached to the first, while the second only gives
        // the position where it starts.
        CoinBase& coin = SpawnFrozenClaimedCoin(value, *place, *slot->GetAvailableSlotPlacePoint(true));
        --awaited->count;
        SetCoinLocation(*slot->parentSlotSystem, false, coin);
        co_await EndOfFrame();
    }
}

// Does the work of SpawnCoin for a claimed coin, but starts it at shownPlace, whatever the spawn
// decorator in the settings.
CoinBase& SpawnManager::SpawnFrozenClaimedCoin(int value, SlotPlacePoint& place, const SlotPlacePoint& shownPlace) {
    CoinBase& coin = MakeCoin(CoinUsageType::InGameCoin);
    coin.Transform().SetPosition(shownPlace.Transform().Position());
    coin.Transform().SetRotation(glm::quat(1, 0, 0, 0));
    coin.SetAllValuesOfCoin(value);
    coin.SetCoinUsageType(CoinUsageType::InGameCoin);
    coin.SetGuiid("Null");
    Attach(coin, place);
    return coin;
}

}  // namespace game

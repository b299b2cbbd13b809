/*
 * Queues gift payouts and grants them one by one as GiftBoxUI has them claimed. The front of the
 * queue is what the panel shows, and it leaves the queue when claimed.
 */
#include "features/rewards/GiftBoxManager.h"

#include "core/events/FeatureEvents.h"
#include "features/rewards/GiftBoxUI.h"
#include "kit/UIShowController.h"

namespace game {

void GiftBoxManager::GiveGifts(std::vector<GiftInfos> giftList, GiftSource source,
                               Ref<GameObject> giftBoxFirstSpawnPosition, Action GiftClaimCallBack) {
    // The picture is fixed now, so a later change of LastGiftIndex doesn't alter a waiting box.
    _payouts.push_back({std::move(giftList), std::move(source), giftBoxFirstSpawnPosition, std::move(GiftClaimCallBack),
                        GetGiftIndex(LastGiftIndex)});
    // The panel is offered just for the first payout. It picks up later ones itself after each
    // claim.
    if (_payouts.size() == 1) UIShowController::Instance()->AddOffer(GiftBoxUI::Instance(), 1000, true);
}

// The queue must not be empty. The payout is moved out first, so a pointer taken from Current
// before this call is no longer valid.
void GiftBoxManager::ClaimCurrent() {
    Payout payout = std::move(_payouts.front());
    _payouts.pop_front();
    if (payout.onClaimed) payout.onClaimed();
    for (const GiftInfos& gift : payout.gifts) GiveGift(gift, payout.source);
    Raise(EventTypesGifts::GIFTS_CLAIMED, GiftsCalimedParamaters{payout.gifts, payout.source.purchaseName});
}

int GiftBoxManager::GetGiftIndex(int level) {
    constexpr int kLast = 12;
    // The first level after which each following box appears.
    constexpr int kLimits[kLast] = {2, 5, 8, 11, 14, 17, 20, 25, 30, 35, 40, 45};
    if (level == 0) return kLast;
    // Counts the limits that the level has passed. Level 6 is above 2 and 5 but not 8, so it gets
    // box 2; level 2 still gets box 0. Levels above 45 get box 12, as level 0 does.
    int index = 0;
    while (index < kLast && level > kLimits[index]) ++index;
    return index;
}

}  // namespace game

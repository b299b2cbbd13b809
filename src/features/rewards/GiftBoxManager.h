#pragma once

#include <deque>
#include <string>
#include <vector>

#include "core/Engine.h"
#include "core/records/Gifts.h"
#include "features/rewards/GiftKind.h"

namespace game {

/// Hands gifts to the player in a box that he opens. They are his only when he claims them: a feature that must not lose
/// them keeps them in mind until its callback runs.
class GiftBoxManager : public Singleton<GiftBoxManager> {
public:
    /// Shows the box at once, or after those that are still open. It flies in from `giftBoxFirstSpawnPosition`, if there is
    /// one. `GiftClaimCallBack` runs once, right before the gifts are granted.
    void GiveGifts(std::vector<GiftInfos> giftList, GiftSource source,
                   Ref<GameObject> giftBoxFirstSpawnPosition = nullptr, Action GiftClaimCallBack = {});

    /// The level whose box the next payouts show.
    int LastGiftIndex = 0;
    /// Which of the 13 boxes belongs to a level: draw it with `GiftBoxPicture`.
    static int GetGiftIndex(int level);

    // For the screen
    struct Payout {
        std::vector<GiftInfos> gifts;
        GiftSource source;
        Ref<GameObject> from;
        Action onClaimed;
        int picture = 0;
    };
    /// The one that the player sees, or null.
    const Payout* Current() const { return _payouts.empty() ? nullptr : &_payouts.front(); }
    /// Grants it; the next one is then the current one.
    void ClaimCurrent();

private:
    std::deque<Payout> _payouts;
};

}  // namespace game

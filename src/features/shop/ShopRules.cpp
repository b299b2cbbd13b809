/*
 * Decides which packs the shop shows and after which interstitials it makes an offer. Both
 * functions depend on their arguments alone, so the callers gather the remote values and ownership
 * first.
 */
#include "features/shop/ShopRules.h"

#include <algorithm>
#include <charconv>
#include <sstream>
#include <vector>

namespace game {

bool IsPackShown(IAPProductType product, const ShopSituation& now) {
    using enum IAPProductType;
    // 0 means the old packs: an inactive switch with type 2 gives 0, not 2.
    const int generation = now.newCoinPacksActive ? now.coinPacksType : 0;
    switch (product) {
        // The full page asks for version 2 as well; the other shop sells it to everyone who still
        // has ads.
        case noadsv2: return !now.ownsNoAds && !(now.isFullPage && now.noAds30Versions != 2);
        case mega_pack_v2:
        case elite_pack_2: return !now.ownsNoAds && generation != 0 && generation != 2;
        // Without new coin packs, only the full page has bundles.
        case mega_pack_v4:
        case elite_pack_v4: return !now.ownsNoAds && generation != 1 && (generation != 0 || now.isFullPage);
        // Who owns a game without ads gets packs without that.
        case mega_pack_v3:
        case elite_pack_v3: return now.ownsNoAds && generation == 1;
        case mega_pack_v5:
        case elite_pack_v5: return now.ownsNoAds && generation == 2;
        case mini_coin_pack:
        case small_coin_pack:
        case medium_coin_pack:
        case large_coin_pack:
        case xlarge_coin_pack: return generation == 1;
        case coinpack1:
        case coinpack2:
        case coinpack3:
        case coinpack4:
        case coinpack5:
        case coinpack6: return generation == 2;
        // There is always some coin to buy.
        case only_coins1:
        case only_coins2:
        // Written as a negation, so that an unexpected type such as 3 gets these coins too.
        case only_coins3: return generation != 1 && generation != 2;
        default: return true;
    }
}

bool IsLandingDue(const std::string& schedule, int interstitialCount) {
    std::vector<int> counts;
    std::istringstream pieces(schedule);
    for (std::string piece; std::getline(pieces, piece, '/');) {
        int count = 0;
        const char* end = piece.data() + piece.size();
        // The whole piece must be a number: "6x" and an empty piece are skipped.
        if (auto read = std::from_chars(piece.data(), end, count); read.ec == std::errc() && read.ptr == end)
            counts.push_back(count);
    }
    // Also keeps back() below from reading an empty list.
    if (counts.empty()) return false;
    // Counted from the last entry, not the largest, so the schedule should ascend. With "1/6/11",
    // 21 is 10 beyond and due, while 16 is 5 beyond and not.
    const int beyond = interstitialCount - counts.back();
    return std::ranges::find(counts, interstitialCount) != counts.end() || (beyond > 0 && beyond % 10 == 0);
}

}  // namespace game

/*
 * Turns the number of distinct login days into a step of the discount ladder, three days to a
 * step.
 */
#include "features/shop/NoAdsOfferRules.h"

#include <algorithm>

namespace game {

namespace {

constexpr int kDaysPerStep = 3;

}  // namespace

void AddLoginDay(std::vector<std::string>& days, const std::string& today) {
    // Nine days reach the highest step, 9 / 3 = 3, so older ones can go.
    constexpr std::size_t kMaxTrackedDays = 9;
    auto place = std::ranges::lower_bound(days, today);
    if (place != days.end() && *place == today) return;
    days.insert(place, today);
    if (days.size() > kMaxTrackedDays) days.erase(days.begin());
}

NoAdsOfferType DiscountOfDay(int days, int discountType) {
    if (discountType < 1 || discountType > 3) return NoAdsOfferType::NoAds;
    // The cast relies on the enum's order. With type 2, day 5 gives NoAdsD1 and day 9 gives min(3,
    // 2), NoAdsD2.
    return static_cast<NoAdsOfferType>(std::min(days / kDaysPerStep, discountType));
}

bool IsOfferBeginningAt(int days, int discountType) {
    const bool isStep = days > 0 && days % kDaysPerStep == 0 && days / kDaysPerStep <= discountType;
    return isStep && DiscountOfDay(days, discountType) != NoAdsOfferType::NoAds;
}

}  // namespace game

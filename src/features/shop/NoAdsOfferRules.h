#pragma once

#include <string>
#include <vector>

namespace game {

/// The price of a game without forced advertising: the full one, or a discount for a day.
enum class NoAdsOfferType { NoAds, NoAdsD1, NoAdsD2, NoAdsD3 };

/// Adds a day ("2025-03-30"; in whatever order they come) and keeps the latest 9. The days are sorted.
void AddLoginDay(std::vector<std::string>& days, const std::string& today);

/// What a player who has bought nothing gets after so many days with the game, by the remote discount ladder.
NoAdsOfferType DiscountOfDay(int days, int discountType);
/// The 3rd, 6th and 9th day begin a day-long offer, where the ladder has one.
bool IsOfferBeginningAt(int days, int discountType);

}  // namespace game

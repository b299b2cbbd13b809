/*
 * Works out the current price from the saved login days, the purchase count, the remote ladder and
 * a timer. The first frame records today before it evaluates anything, so today already counts.
 * After that the price is worked out again about once a second and whenever the game gains focus.
 */
#include "features/shop/RemoveAdsLimitedOffer.h"

#include <sstream>

#include "core/CurrentGame.h"
#include "core/CustomLogger.h"
#include "core/EventTypes.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/TimeConverter.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Preferences.h"

namespace game {

namespace {

constexpr const char* kLoginDays = "LoginDays";

std::vector<std::string> LoadLoginDays() {
    std::vector<std::string> days;
    std::istringstream pieces(Preferences::GetText(kLoginDays));
    // An empty text gives no days, and stray commas add none.
    for (std::string day; std::getline(pieces, day, ',');)
        if (!day.empty()) days.push_back(day);
    return days;
}

}  // namespace

void RemoveAdsLimitedOffer::TrackTodayLoginAndUpdate() {
    std::vector<std::string> days = LoadLoginDays();
    AddLoginDay(days, TimeConverter::SortableDayText(Time::Now()));
    std::string joined;
    for (const std::string& day : days) joined += (joined.empty() ? "" : ",") + day;
    Preferences::SetText(kLoginDays, joined);
}

NoAdsOfferType RemoveAdsLimitedOffer::GetCurrentNoAdsOfferType() {
    // A paying player leaves here, before the timer could start.
    if (GetSetPlayerDataValues::GetIAP_Count() > 0) return NoAdsOfferType::NoAds;
    const int discountType = Remote().NoAdsDiscountType;
    const int days = static_cast<int>(LoadLoginDays().size());
    // Comes before the expiry check, so that the check sees a timer begun by this very step.
    if (IsOfferBeginningAt(days, discountType)) _offerTimer.StartIfNeeded();
    return _offerTimer.IsExpired() ? NoAdsOfferType::NoAds : DiscountOfDay(days, discountType);
}

void RemoveAdsLimitedOffer::OnFirstFrame() {
    TrackTodayLoginAndUpdate();
    Update();
}

void RemoveAdsLimitedOffer::OnFrame() {
    constexpr float kCheckInterval = 1;
    if ((_timeSinceLastCheck += Time::Delta()) >= kCheckInterval) Update();
}

void RemoveAdsLimitedOffer::OnFocus(bool hasFocus) {
    if (hasFocus) Update();
}

void RemoveAdsLimitedOffer::Update() {
    _timeSinceLastCheck = 0;
    const NoAdsOfferType current = GetCurrentNoAdsOfferType();
    // The new type is stored before the event goes out, because listeners such as RemoveAdsPopup
    // read OfferType() in their handlers.
    if (std::exchange(_offerType, current) == current) return;
    CustomLogger::Log("OfferType Changed: " + std::string(EnumName(current)), CustomLogger::Yellow);
    Raise(EventTypes::NOAdsOfferTypeChanged);
}

}  // namespace game

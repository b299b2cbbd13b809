/*
 * Maps the day of the week to one of three offers and works out when that offer ends.
 */
#include "features/shop/HotDealTimerHelper.h"

#include "core/TimeConverter.h"

namespace game {

using engine::DateTime;

HotDealTimerHelper::HotDealPhase HotDealTimerHelper::GetCurrentPhase(DateTime now) {
    using enum HotDealPhase;
    // Indexed by `DayOfWeek()` with Sunday at 0. Offer3 stands at both ends because it runs from
    // Friday over Sunday.
    static constexpr HotDealPhase kPhases[] = {Offer3, Offer1, Offer1, Offer2, Offer2, Offer3, Offer3};
    return kPhases[now.DayOfWeek()];
}

DateTime HotDealTimerHelper::GetPhaseEnd(DateTime now) {
    // Goes on by whole days from today's midnight until the phase changes: any time on Saturday
    // gives Monday 0:00. This ends because the table holds more than one phase.
    DateTime day = now.Date();
    while (GetCurrentPhase(day) == GetCurrentPhase(now)) day = day.AddDays(1);
    return day;
}

std::string HotDealTimerHelper::GetFormattedRemainingTime(DateTime now) {
    return TimeConverter::HoursAndMinutesText(GetPhaseEnd(now) - now);
}

HotDealTimerHelper::HotDealPhase HotDealTimerHelper::PhaseOf(IAPProductType product) {
    switch (product) {
        case IAPProductType::hotdeal1_pack1: return HotDealPhase::Offer1;
        case IAPProductType::hotdeal1_pack2: return HotDealPhase::Offer2;
        case IAPProductType::hotdeal1_pack3: return HotDealPhase::Offer3;
        default: return HotDealPhase::None;
    }
}

}  // namespace game

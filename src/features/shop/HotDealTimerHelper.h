#pragma once

#include <string>

#include "core/Enumerations.h"
#include "engine/Time.h"

namespace game {

/// The week of the hot deals: one from Monday, one from Wednesday, one from Friday, always at local midnight.
struct HotDealTimerHelper {
    enum class HotDealPhase { None, Offer1, Offer2, Offer3 };

    static HotDealPhase GetCurrentPhase(engine::DateTime now = engine::Time::Now());
    static engine::DateTime GetPhaseEnd(engine::DateTime now = engine::Time::Now());
    /// Such as "47h 59m".
    static std::string GetFormattedRemainingTime(engine::DateTime now = engine::Time::Now());
    /// `None` for products that are no hot deals.
    static HotDealPhase PhaseOf(IAPProductType product);
};

}  // namespace game

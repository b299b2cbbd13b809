/*
 * Keeps a test clock that takes the present time at the first frame and afterwards moves only
 * through Advance, so testers can read the deal phase and remaining time of another moment. The
 * label and the log get the same text, once a second and right after each move.
 */
#include "features/devtools/HotDealTester.h"

#include <cstdio>

#include "engine/Names.h"
#include "engine/ui/Label.h"
#include "features/shop/HotDealTimerHelper.h"

namespace game {

void HotDealTester::OnFrame() {
    // The timer starts at 1, so the first call passes at once instead of after a second.
    if ((_timer += Time::Delta()) < 1) return;
    _timer = 0;
    LogCurrentState();
}

void HotDealTester::Advance(int minutes) {
    _testTime = _testTime.AddSeconds(60 * minutes);
    LogCurrentState();
}

void HotDealTester::LogCurrentState() {
    logText->SetText(Describe(_testTime));
    Log(LogKind::Info, Describe(_testTime));
}

std::string HotDealTester::Describe(DateTime time) {
    static constexpr const char* kDays[] = {"Sunday",   "Monday", "Tuesday", "Wednesday",
                                            "Thursday", "Friday", "Saturday"};
    // The day number indexes kDays, so 0 has to mean Sunday.
    char clock[40];
    std::snprintf(clock, sizeof clock, "%s %02d:%02d", kDays[time.DayOfWeek()], time.Hour(), time.Minute());
    return std::string("[TEST MODE]\nTime: ") + clock +
           "\nPhase: " + std::string(EnumName(HotDealTimerHelper::GetCurrentPhase(time))) +
           "\nRemaining: " + HotDealTimerHelper::GetFormattedRemainingTime(time);
}

}  // namespace game

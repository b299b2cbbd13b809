/*
 * Keeps only the moment of the start, as text in the preferences, and works out the rest from the
 * clock at each question, so nothing has to run meanwhile.
 */
#include "core/GenericTimerSystem.h"

#include "core/CustomLogger.h"
#include "core/TimeConverter.h"
#include "engine/Preferences.h"

namespace game {

using engine::Preferences;

void GenericTimerSystem::StartIfNeeded() {
    if (!Preferences::Has(_key)) Start();
}

void GenericTimerSystem::Start() { Preferences::SetText(_key, TimeConverter::NowEnUs()); }

bool GenericTimerSystem::IsExpired() {
    // The phone's date was ahead when it started, and was set back since.
    if (GetRemainingTime() > _duration) Start();
    if (GetRemainingTime() > 0) return false;
    if (Preferences::Has(_key)) {
        CustomLogger::Log("RemoveAdsTimer Expired", CustomLogger::Green);
        Reset();
    }
    return true;
}

double GenericTimerSystem::GetRemainingTime() const {
    std::string start = Preferences::GetText(_key);
    if (start.empty()) return 0;
    double passed = engine::Time::Now() - TimeConverter::Parse(start);
    // A start in the future makes the passed time negative and the result longer than the
    // duration: 3600 - (-600) = 4200, which IsExpired takes as the sign to start anew.
    return passed < _duration ? _duration - passed : 0;
}

std::string GenericTimerSystem::GetFormattedRemainingTime() const {
    return TimeConverter::HoursAndMinutesText(GetRemainingTime());
}

void GenericTimerSystem::Reset() { Preferences::Delete(_key); }

}  // namespace game

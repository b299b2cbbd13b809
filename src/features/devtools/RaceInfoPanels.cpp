/*
 * Writes the race's clocks to four labels in each frame and lets testers pretend that time has
 * passed. The Forward methods leave the real clock alone and move the race's stored times into the
 * past, so what is computed from them comes sooner or looks longer ago. The labels pick up the
 * change at the next frame.
 */
#include "features/devtools/RaceInfoPanels.h"

#include "engine/Preferences.h"
#include "engine/ui/Label.h"
#include "features/competitions/RaceManager.h"

namespace game {

namespace {

std::string Green(const std::string& text) { return "<color=green>" + text + "</color>"; }

}  // namespace

void RaceInfoPanels::OnFrame() {
    const RaceManager& race = *RaceManager::Instance();
    SessionTimeText->SetText(CalculateTime(Time::RealSinceStart() - race.StartSessionTime));
    // A running race has no next offer to wait for, so this label shows a dash just when the two
    // below show values.
    NextRaceOfferTimeText->SetText(race.RaceActive ? "-" : CalculateTime(race.NextRaceDate.Get() - Time::Now()));
    RaceTargetCoinText->SetText(race.RaceActive ? Green(std::to_string(race.TargetCoin)) : "-");
    RaceTimeText->SetText(race.RaceActive ? race.GetRemainingTimeText() : "-");
}

void RaceInfoPanels::ForwardNextRaceOffer() {
    constexpr int kSeconds = 10 * 60;
    RaceManager& race = *RaceManager::Instance();
    race.NextRaceDate = race.NextRaceDate.Get().AddSeconds(-kSeconds);
}

void RaceInfoPanels::ForwardRaceTime(int minutes) {
    RaceManager& race = *RaceManager::Instance();
    // End and start move together, so the race keeps its length and only its place in time
    // changes.
    race.EndDate = race.EndDate.Get().AddSeconds(-60 * minutes);
    race.StartDate = race.StartDate.Get().AddSeconds(-60 * minutes);
}

void RaceInfoPanels::ForwardSessionTime(int seconds) {
    RaceManager& race = *RaceManager::Instance();
    // An earlier start makes the session longer: 30 seconds less here adds 30 to the time shown.
    race.StartSessionTime = race.StartSessionTime - static_cast<float>(seconds);
}

// 125 seconds become "2min 5sn"; below a full minute the minutes are left out, so 45 becomes
// "45sn". Only the numbers are green.
std::string RaceInfoPanels::CalculateTime(double totalSeconds) {
    const int minutes = static_cast<int>(totalSeconds / 60);
    const std::string seconds = Green(std::to_string(static_cast<int>(totalSeconds) % 60)) + "sn";
    return minutes <= 0 ? seconds : Green(std::to_string(minutes)) + "min " + seconds;
}

}  // namespace game

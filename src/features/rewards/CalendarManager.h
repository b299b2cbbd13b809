#pragma once

#include <optional>

#include "core/Engine.h"
#include "core/events/FeatureEvents.h"

namespace game {

/// The rules of the calendar: which days can be played, at what price, and what a played level leaves behind.
class CalendarManager : public Singleton<CalendarManager> {
public:
    using PlayTypes = CustomEventsParameters::PlayTypes;

    static bool TodayIsPlayed();
    static bool IsToday(DateTime date) { return date.Date() == Time::Now().Date(); }
    /// A day that has come and isn't completed.
    static bool IsDayPlayeable(DateTime date);
    static bool IsUnlockedAllLevels();
    /// Today's first play is free; all plays are, once that was bought. Other days take a play that was paid for.
    static bool CanPlayFree(DateTime date);
    /// A video was watched: any one day can be played for it, now or later.
    static void AddPaidPlay();

    /// Starts the day's next level.
    void Play(DateTime day, PlayTypes type);
    /// The level that was started last is won: it counts, whether the player comes back from it or the game ends before.
    void KeepVictory();
    /// The level that was started last is over. Each counts once.
    void OnLevelComplete();
    void OnLevelFail();
    /// The day whose level is being played, or was last.
    DateTime GetPlayedDay() const { return _played ? _played->SelectedDay : Time::Now(); }

    void OnEnabled() override;
    void OnDisabled() override;
    void OnFirstFrame() override;

private:
    static bool IsFree(DateTime date);
    static int PaidPlays();
    /// Counts a level that was won when the game ended.
    void CountKeptVictory();
    void Complete(CustomEventsParameters level) const;
    void OnFooterItemClicked(const MainPageFooterClickedEParams& change);

    std::optional<CustomEventsParameters> _played;
};

}  // namespace game

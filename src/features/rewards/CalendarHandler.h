#pragma once

#include <string>

#include "core/Engine.h"

namespace game {

struct NewCoinOpenedEventParameters;
struct PlayButtonClickedEventParameters;

/// Leads into the calendar's challenge levels and back out, and tells the player when the calendar opens.
class CalendarHandler : public Singleton<CalendarHandler> {
public:
    static bool IsCalendarUnlocked();

    /// The challenge mode calls one of these when a level that the calendar started is over.
    void OnLevelComplete();
    void OnLevelFail();
    /// "Mar 7": the title of the level that is being played.
    std::string GetSelectDayValueString() const;

    void OnEnabled() override;
    void OnFirstFrame() override;
    void OnDisabled() override;

private:
    void OnPlayButtonClicked(const PlayButtonClickedEventParameters& level);
    void OnNewCoinOpened(const NewCoinOpenedEventParameters* coin);
};

}  // namespace game

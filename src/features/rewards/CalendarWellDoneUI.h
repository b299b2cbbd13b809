#pragma once

#include "kit/QueuedPanel.h"

namespace game {

/// Tells once that the calendar is open, and leads there.
class CalendarWellDoneUI : public Singleton<CalendarWellDoneUI, QueuedPanel> {
public:
    CalendarWellDoneUI() : Singleton("CalendarWellDoneUI") {}
    void OnClickContinueButton();
};

}  // namespace game

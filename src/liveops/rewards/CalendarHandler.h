#pragma once

#include "core/Engine.h"

namespace game {

/// Leads into the calendar's challenge levels and back out.
class CalendarHandler : public Singleton<CalendarHandler> {
public:
    static bool IsCalendarUnlocked();
};

}  // namespace game

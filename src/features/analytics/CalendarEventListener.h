#pragma once

#include "features/analytics/AnalyticsListener.h"

namespace game {

struct CustomEventsParameters;

/// Reports the calendar. Each of its challenge levels is a mission with attempts of its own.
class CalendarEventListener : public AnalyticsListener {
protected:
    void Listen() override;

private:
    void OnEventSend(const CustomEventsParameters& event);
};

}  // namespace game

#pragma once

#include "core/Engine.h"

namespace game {

/// Fills the canvas with the calendar, hidden.
void AddCalendar(GameObject& canvas);
/// The panel that tells of it once.
void AddCalendarOffer(GameObject& canvas);
/// The way there from the table.
void AddCalendarEntry(GameObject& entries);

}  // namespace game

#pragma once

namespace game {

void AddAnalytics();
/// After the quality of the device is known, which is among what they tell.
void AddDayReports();

}  // namespace game

#pragma once

#include "core/Engine.h"

namespace game {

/// Notices when the local day changes, across restarts too, and when the clock was set back. It raises `NewDay`,
/// `TimeReversed`, and `NewDayFirstOpenedRecord` on the day of installation.
class DailyUsageSystem : public Singleton<DailyUsageSystem> {
public:
    bool autoCheckOnFocus = true;
    float checkInterval = 1;  ///< seconds

    void Initialize(bool isTriggeredInAppOpen);
    void CheckNewDayAndReset(bool isTriggeredInAppOpen);
    /// Seconds until midnight.
    static double GetTimeUntilEndOfDay();
    static bool IsSameDay(DateTime a, DateTime b) { return a.Date() == b.Date(); }

    void OnFirstFrame() override;
    void OnFrame() override;
    void OnFocus(bool hasFocus) override;

private:
    void LoadData();
    void SaveData();

    DateTime _lastDate;  // when the current day was noticed
    float _timeSinceLastCheck = 0;
    bool _initialized = false;
};

}  // namespace game

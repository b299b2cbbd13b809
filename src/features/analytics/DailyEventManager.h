#pragma once

#include "core/Engine.h"

namespace game {

/// Reports the installation and each first start of a day.
class DailyEventManager : public Singleton<DailyEventManager> {
public:
    void OnCreated() override;
    void OnFirstFrame() override { SendDailyEvent(); }

    /// Whole days since the installation.
    static int GetDay();
    /// How many "Daily" events there were.
    static int GetStoredSeries();
    /// Whole thousands of megabytes, at least 2000.
    static int ConvertedDeviceRam(int ram);

private:
    void SendNewInstall() const;
    void SendDailyEvent() const;

    int _sessionCount = 0;
};

}  // namespace game

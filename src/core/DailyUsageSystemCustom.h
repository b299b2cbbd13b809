#pragma once

#include <functional>
#include <string>
#include <vector>

#include "core/Engine.h"

namespace game {

struct DailyUsageConfig {
    std::string UniqueKey;
    int MaxDailyUsage = 1;
    bool AutoResetOnNewDay = true;
};

/// Something that may be used so many times each day.
class DailyUsageSystemCustom : public Component {
public:
    using Listeners = std::vector<std::function<void(DailyUsageSystemCustom&)>>;

    explicit DailyUsageSystemCustom(DailyUsageConfig config) : _config(std::move(config)) {}

    Listeners OnUsageConsumed, OnUsageRefilled, OnMaxUsageReached;

    /// Reads what is saved. Before that nothing may be used.
    void Initialize();
    bool CanUse();
    bool TryUse();
    void ResetUsage();
    int GetUsedCount();
    int GetRemainingCount();

    void OnPause(bool isPaused) override;

private:
    void Save();
    void RefillOnNewDay();
    bool WarnIfNotInitialized() const;
    void Call(const Listeners& listeners);

    DailyUsageConfig _config;
    int _usedCountToday = 0;
    DateTime _lastDate;
    bool _initialized = false;
};

}  // namespace game

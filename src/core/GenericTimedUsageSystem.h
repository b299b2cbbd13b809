#pragma once

#include <functional>
#include <string>
#include <vector>

#include "core/Engine.h"

namespace game {

struct TimerConfig {
    std::string TimerID;
    int MaxCharges = 1;
    float ReplenishDuration = 60;  ///< seconds
    bool AutoStart = true;
};

/// Charges that are spent one by one and come back with time, while the application is closed too.
class GenericTimedUsageSystem : public Component {
public:
    using Listeners = std::vector<std::function<void(GenericTimedUsageSystem&)>>;

    explicit GenericTimedUsageSystem(TimerConfig config) : _config(std::move(config)) {}

    Listeners OnChargeConsumed, OnChargeRestored, OnTimerFull;

    /// Reads what is saved; call it before anything else.
    void Initialize();
    void AddCharge(int count);
    bool TryUseCharge();
    void StartTimer();
    void PauseTimer() { _isPaused = true; }
    void SetOfflineEnabled(bool value) { _offlineEnabled = value; }

    bool OfflineEnabled() const { return _offlineEnabled; }
    bool IsFull() const { return _currentCharges >= _config.MaxCharges; }
    bool IsEmpty() const { return _currentCharges <= 0; }
    int CurrentCharges() const { return _currentCharges; }
    /// "04:59", or "MAX".
    std::string FormattedRemainingTime() const;

    void OnFrame() override;
    void OnPause(bool isPaused) override;

private:
    std::string Key(const char* value) const { return _config.TimerID + value; }
    void Load();
    void Save();
    void ApplyOfflineProgress();
    void ResetTimer();
    void Call(const Listeners& listeners);

    TimerConfig _config;
    bool _offlineEnabled = true;
    int _currentCharges = 0;
    float _remainingTime = 0;
    DateTime _lastUpdateTime;  // UTC
    bool _isPaused = false;
};

}  // namespace game

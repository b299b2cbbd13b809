#pragma once

#include <string>

namespace game {

/// A countdown that starts once and goes on while the application is closed.
class GenericTimerSystem {
public:
    GenericTimerSystem(std::string timerID, double durationInSeconds)
        : _key(std::move(timerID) + "_StartTime"), _duration(durationInSeconds) {}

    void StartIfNeeded();
    /// True when it never started, too. An expired one is forgotten, so that it can start again.
    bool IsExpired();
    /// Seconds.
    double GetRemainingTime() const;
    /// Such as "07h 05m".
    std::string GetFormattedRemainingTime() const;
    void Reset();

private:
    void Start();

    std::string _key;
    double _duration;
};

}  // namespace game

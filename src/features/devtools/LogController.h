#pragma once

#include <string>

#include "core/Engine.h"
#include "reports/analytics/EventData.h"

namespace game {

/// Reports to the analytics how the start of the game went. Survives scene loads.
class LogController : public Singleton<LogController> {
public:
    void OnCreated() override;
    void OnFirstFrame() override;
    void OnFrame() override;

    void SendCustomDebugLog(const std::string& type);
    void SendFirebaseCheckDependencyLog(const std::string& type, const std::string& message, int count);

    bool ShowDebugInfo = false;
    /// Set to "1" by whoever learns of it; each is reported once, from the game scene.
    std::string firebasefetchnotsuccessfull, firebasefetchsuccessfull, userloadedfromdefault, userloadedfromremote;
    /// When the splash scene was left, in seconds since the start; -1 until then.
    float EndTime = -1;

private:
    void Send(const std::string& event, const EventData& data);
    void SendDebug(const std::string& type, const EventData& data);
    void SendOnce(std::string& marker, const std::string& event);
    int SecondsWaited() const;

    float _startTime = 0;
    bool _sendsLoadTime = true;
    float _timer = 0;
    int _counter = 0;
};

}  // namespace game

#pragma once

#include <map>
#include <string>
#include <string_view>
#include <thread>

#include "core/Engine.h"

namespace game {

/// Forwards the errors and exceptions that are logged to the analytics. Survives scene loads. Folders of the player's
/// own, which his name may be part of, are left out.
class LogMessageListener : public Singleton<LogMessageListener> {
public:
    void OnCreated() override { Object().KeepAcrossScenes(); }
    void OnEnabled() override;
    void OnDisabled() override;

private:
    static void OnLog(LogKind kind, std::string_view text);
    void Forward(LogKind kind, std::string text);

    const std::thread::id _mainThread = std::this_thread::get_id();
    std::map<LogKind, std::string> _early;  ///< the first of each kind before the service was ready
    std::string _lastError;
    int _forwardedCount = 0;
    bool _isForwarding = false;
};

}  // namespace game

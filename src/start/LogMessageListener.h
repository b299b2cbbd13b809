#pragma once

#include <string>
#include <string_view>
#include <thread>

#include "core/Engine.h"

namespace game {

/// Forwards the errors that are logged to the analytics. Survives scene loads. Folders of the player's own, which his name may
/// be part of, are left out.
class LogMessageListener : public Singleton<LogMessageListener> {
public:
    void OnCreated() override { Object().KeepAcrossScenes(); }
    void OnEnabled() override;
    void OnDisabled() override;

private:
    static void OnLog(LogKind kind, std::string_view text);
    void Forward(std::string text);

    const std::thread::id _mainThread = std::this_thread::get_id();
    std::string _earlyError;  ///< the first one before the service was ready
    std::string _lastError;
    int _forwardedCount = 0;
    bool _isForwarding = false;
};

}  // namespace game

#include "start/LogMessageListener.h"

#include <cstdlib>

#include "reports/analytics/EventQueue.h"
#include "start/RemoteConfigController.h"

namespace game {

namespace {

/// An error that comes with every frame would fill the log; whoever reads it has seen enough by then.
constexpr int kMostInOneRun = 100;

std::string WithoutHomeFolder(std::string text) {
    const char* home = std::getenv("HOME");
    const std::string_view folder = home ? home : "";
    if (folder.size() < 2) return text;
    for (std::size_t at = text.find(folder); at != std::string::npos; at = text.find(folder, at))
        text.replace(at, folder.size(), "~");
    return text;
}

void Send(const std::string& text) { EventQueue::Send(EventQueue::EventToolTypes::bytebrew, "Error", text); }

}  // namespace

void LogMessageListener::OnEnabled() { SetLogListener(&LogMessageListener::OnLog); }
void LogMessageListener::OnDisabled() { SetLogListener(nullptr); }

void LogMessageListener::OnLog(LogKind kind, std::string_view text) {
    auto* listener = kind == LogKind::Error ? Instance() : nullptr;
    if (!listener) return;
    if (std::this_thread::get_id() == listener->_mainThread) return listener->Forward(std::string(text));
    World::Current().Post([self = Ref(listener), text = std::string(text)] {
        if (self) self->Forward(text);
    });
}

void LogMessageListener::Forward(std::string text) {
    if (_isForwarding || text == _lastError || _forwardedCount == kMostInOneRun) return;
    ScopedFlag forwarding{_isForwarding};
    _lastError = text;
    text = WithoutHomeFolder(std::move(text));
    const auto* gate = RemoteConfigController::Instance();
    if (!gate || !gate->ByteBrewToNextScenePermission) {
        if (_earlyError.empty()) _earlyError = std::move(text);
        return;
    }
    ++_forwardedCount;
    try {
        if (!_earlyError.empty()) Send(std::exchange(_earlyError, {}));
        Send(text);
    } catch (const std::exception&) {
        // To log this would lead back to here.
    }
}

}  // namespace game

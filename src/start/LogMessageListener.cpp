/*
 * Passes logged messages from LogKind::Error upwards to the analytics, on the main thread and with
 * the home folder cut out. Until the gate has its permission, the first message of each kind waits
 * in `_early`; the next one forwarded after that sends the waiting ones ahead of itself.
 */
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
    // With "/" as the folder every slash would turn into "~", and an empty one would be found
    // again without end.
    if (folder.size() < 2) return text;
    for (std::size_t at = text.find(folder); at != std::string::npos; at = text.find(folder, at))
        text.replace(at, folder.size(), "~");
    return text;
}

void Send(LogKind kind, const std::string& text) {
    EventQueue::Send(EventQueue::EventToolTypes::bytebrew, std::string(EnumName(kind)), text);
}

}  // namespace

void LogMessageListener::OnEnabled() { SetLogListener(&LogMessageListener::OnLog); }
void LogMessageListener::OnDisabled() { SetLogListener(nullptr); }

void LogMessageListener::OnLog(LogKind kind, std::string_view text) {
    auto* listener = kind >= LogKind::Error ? Instance() : nullptr;
    if (!listener) return;
    if (std::this_thread::get_id() == listener->_mainThread) return listener->Forward(kind, std::string(text));
    World::Current().Post([self = Ref(listener), kind, text = std::string(text)] {
        if (self) self->Forward(kind, text);
    });
}

void LogMessageListener::Forward(LogKind kind, std::string text) {
    // Only a direct repeat is dropped: of A, A, B, A three get through. The flag stops an error
    // that is logged while sending from coming back in.
    if (_isForwarding || text == _lastError || _forwardedCount == kMostInOneRun) return;
    ScopedFlag forwarding{_isForwarding};
    _lastError = text;
    text = WithoutHomeFolder(std::move(text));
    const auto* gate = RemoteConfigController::Instance();
    if (!gate || !gate->ByteBrewToNextScenePermission) {
        _early.try_emplace(kind, std::move(text));
        return;
    }
    ++_forwardedCount;
    try {
        // The map is emptied before the first Send, so a throw halfway doesn't send the early ones
        // again.
        for (const auto& [earlyKind, early] : std::exchange(_early, {})) Send(earlyKind, early);
        Send(kind, text);
    } catch (const std::exception&) {
        // To log this would lead back to here.
    }
}

}  // namespace game

#pragma once

#include <string_view>

namespace engine {

enum class LogKind { Info, Warning, Error, Exception };

/// Writes a line to the engine's log (standard error) and to whoever listens.
void Log(LogKind kind, std::string_view text);
inline void LogError(std::string_view text) { Log(LogKind::Error, text); }

/// Logs the exception that is being handled.
void LogFailure(std::string_view what);

/// Runs a piece of the game's code; a failure ends it and is logged, and the game goes on.
template <class Unit>
void Contained(std::string_view what, Unit&& unit) {
    try {
        unit();
    } catch (...) {
        LogFailure(what);
    }
}

/// Hears every line; null for none.
void SetLogListener(void (*listener)(LogKind, std::string_view));
/// Lines below this kind are not printed (listeners still hear them).
void SetPrintedLogKind(LogKind kind);

}  // namespace engine

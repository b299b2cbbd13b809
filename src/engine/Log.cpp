/*
 * Sends each line to standard error, if its kind is high enough, and to the one listener whatever
 * its kind.
 */
#include "engine/Log.h"

#include <cstdio>
#include <exception>
#include <string>

namespace engine {

namespace {

void (*logListener)(LogKind, std::string_view) = nullptr;
LogKind printedFrom = LogKind::Error;

}  // namespace

void Log(LogKind kind, std::string_view text) {
    if (kind >= printedFrom) std::fprintf(stderr, "%.*s\n", static_cast<int>(text.size()), text.data());
    if (logListener) logListener(kind, text);
}

void SetLogListener(void (*listener)(LogKind, std::string_view)) { logListener = listener; }

void SetPrintedLogKind(LogKind kind) { printedFrom = kind; }

void LogFailure(std::string_view what) {
    std::string line(what);
    try {
        // Throwing again recovers the exception's type for the handlers below. This works only
        // while an exception is being handled; otherwise the program is terminated.
        throw;
    } catch (const std::exception& failure) {
        line += std::string(" failed: ") + failure.what();
    } catch (...) {
        line += " failed";
    }
    Log(LogKind::Exception, line);
}

}  // namespace engine

#pragma once

#include <string>

#include "core/CustomLogger.h"
#include "engine/RecordJson.h"

// Include it in sources only: it is slow to compile.
namespace game {

/// Tells which remote value is unusable, so that whoever changed it finds out.
inline void ReportUnusable(const std::string& key, const std::string& why) {
    CustomLogger::Log("The remote value " + key + " can't be used: " + why, CustomLogger::Red);
}

/// Reads a record from a remote JSON text, in which comments are allowed. What the text leaves out is as in a new record.
/// When it can't be read, the old record stays and the log tells the key.
template <class T>
bool ReadRemoteText(const std::string& key, const std::string& text, T& record) {
    try {
        record = engine::FromJson<T>(engine::Json::parse(text, nullptr, true, true));
        return true;
    } catch (const std::exception& failure) {
        ReportUnusable(key, failure.what());
        return false;
    }
}

}  // namespace game

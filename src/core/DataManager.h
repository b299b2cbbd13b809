#pragma once

#include <filesystem>
#include <functional>
#include <stdexcept>

#include "engine/RecordJson.h"

namespace game {

/// Keeps one record tree in a file of the data folder. Include it in sources only.
struct DataManager {
    /// What is there now becomes part of this frame's save.
    template <class Record>
    static void Save(const Record& data, const std::string& fileName) {
        std::string content;
        engine::WriteCbor(content, data);
        Write(std::move(content), fileName);
    }

    /// Throws when the file is missing or damaged. Fields that the file lacks keep the values of a new record.
    template <class Record>
    static Record Load(const std::string& fileName) {
        return engine::FromJson<Record>(LoadJson(fileName));
    }
    static engine::Json LoadJson(const std::string& fileName);

    static bool FileExists(const std::string& fileName);
    /// Which save the file holds: later ones have higher numbers, whatever the clock says. 0 for a file that isn't there.
    static uint32_t NumberOf(const std::string& fileName);
    static void DeleteFile(const std::string& fileName);
    /// Keeps an unreadable file out of the way of the next save.
    static void SetAside(const std::string& fileName);

private:
    static void Write(std::string content, const std::string& fileName);
};

}  // namespace game

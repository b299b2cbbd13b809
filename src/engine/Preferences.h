#pragma once

#include <string>
#include <string_view>

namespace engine {

/// Small values that outlive the application, by key. A read with a default writes nothing. Truth values are the
/// integers 0 and 1. A change is on its way to the disk at once; `Flush` waits for it.
class Preferences {
public:
    static int GetInt(std::string_view key, int missing = 0);
    static float GetFloat(std::string_view key, float missing = 0);
    static std::string GetText(std::string_view key, std::string_view missing = {});
    static void SetInt(std::string_view key, int value);
    static void SetFloat(std::string_view key, float value);
    static void SetText(std::string_view key, std::string_view value);
    static bool Has(std::string_view key);
    static void Delete(std::string_view key);
    static void DeleteAll();
    /// Returns once everything is on the disk.
    static void Flush();
    /// Reads the store again, as after a new start.
    static void Reload();
};

}  // namespace engine

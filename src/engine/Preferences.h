#pragma once

#include <string>
#include <string_view>

namespace engine {

/// Small values that outlive the application, by key. A read with a default writes nothing. Truth values are the
/// integers 0 and 1. A change reaches the disk with all else that its frame changed (Saving.h).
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
    /// Reads the store again, as after a new start.
    static void Reload();
    /// For `Saving`: what has changed goes along with this save.
    static void AddToSave();
    /// For `Saving`, when writing failed: until they change again, nobody else would write them.
    static void JoinNextSave();
};

}  // namespace engine

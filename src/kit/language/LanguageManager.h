#pragma once

#include <cstdint>
#include <string>
#include <unordered_map>

#include "core/Engine.h"

namespace game {

/// Gives the game's texts in the current language. Survives scene loads. Every text on a label or a sign that is a key of the
/// language tables is looked up by itself; texts without a key of their own are keyed by their English words.
class LanguageManager : public Singleton<LanguageManager> {
public:
    enum class Languages : uint8_t {
        Chinese,
        English,
        French,
        German,
        Italian,
        Japanese,
        Korean,
        Polish,
        PortugueseBr,
        Spanish,
        Turkish
    };

    void OnCreated() override;

    /// Chooses by the remote switch, the player's choice and the device.
    void InitLanguage();
    /// All labels follow at once; `ON_LANGUAGE_CHANGED` tells everybody else. It lasts until the next start.
    void ChangeLanguage(Languages language);
    /// Throws std::out_of_range for a key that the table lacks.
    const std::string& GetText(const std::string& key) const;

    Languages CurrentLanguage = Languages::English;

private:
    static const std::string* Find(const std::string& key);

    std::unordered_map<std::string, std::string> _current;
};

}  // namespace game

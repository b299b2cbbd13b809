#pragma once

#include <cstdint>
#include <string>
#include <unordered_map>

#include "core/Engine.h"

namespace game {

/// Gives the game's texts in the current language. Survives scene loads.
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
    /// All labels follow at once, by `ON_LANGUAGE_CHANGED`.
    void ChangeLanguage(Languages language);
    /// The player's own choice, which stays.
    void SelectLanguage(Languages language);
    /// Throws std::out_of_range for a key that the table lacks.
    const std::string& GetText(const std::string& key) const;
    bool HasText(const std::string& key) const { return _current.contains(key); }

    Languages CurrentLanguage = Languages::English;

private:
    std::unordered_map<std::string, std::string> _current;
};

}  // namespace game

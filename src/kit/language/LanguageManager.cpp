/*
 * Picks a language, loads its table of texts and answers lookups from it. Creation registers
 * Find() with Wording before the first table is loaded, so that lookups work by the time
 * ChangeLanguage() announces the change. Find() gives null for a missing key, while GetText()
 * throws.
 */
#include "kit/language/LanguageManager.h"

#include <nlohmann/json.hpp>

#include "core/EventTypes.h"
#include "core/GlobalVariables.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/AssetPaths.h"
#include "engine/Files.h"
#include "engine/Preferences.h"
#include "engine/Wording.h"
#include "services/Services.h"

namespace game {

namespace {

using Languages = LanguageManager::Languages;

Languages DeviceLanguage() {
    const std::string& name = services::Services::Current().device.language;
    // Names that the enum spells differently: "ChineseSimplified" would otherwise end as English,
    // as would "Portuguese".
    if (name.starts_with("Chinese")) return Languages::Chinese;
    if (name == "Portuguese") return Languages::PortugueseBr;
    return EnumFromName<Languages>(name).value_or(Languages::English);
}

std::unordered_map<std::string, std::string> ReadTable(const std::string& language) {
    auto text = ReadFile(std::string(ASSETS_DIR) + "/texts/" + language + ".json");
    // A missing file gives an empty table, which makes ChangeLanguage() fall back to English;
    // malformed JSON throws.
    if (!text) return {};
    return nlohmann::json::parse(*text).get<std::unordered_map<std::string, std::string>>();
}

}  // namespace

void LanguageManager::OnCreated() {
    Wording::ReadBy(&LanguageManager::Find);
    InitLanguage();
    Object().KeepAcrossScenes();
}

void LanguageManager::InitLanguage() {
    auto remote = GlobalVariables::FirebaseRemoteConfigData;
    int chosen = Preferences::GetInt("SelectedLanguage", -1);
    // A switch that is off beats the saved choice; missing remote data counts as on.
    if (remote && !remote->LocalizationActive)
        ChangeLanguage(Languages::English);
    else if (chosen != -1)
        ChangeLanguage(static_cast<Languages>(chosen));
    else
        ChangeLanguage(DeviceLanguage());
}

void LanguageManager::ChangeLanguage(Languages language) {
    CurrentLanguage = language;
    _current = ReadTable(std::string(EnumName(language)));
    if (_current.empty()) _current = ReadTable("English");
    Wording::SetDottedCapitals(language == Languages::Turkish);
    // The new table must be in place by now, as Find() answers from it.
    Wording::Change();
    Raise(EventTypes::ON_LANGUAGE_CHANGED);
}

const std::string* LanguageManager::Find(const std::string& key) {
    LanguageManager* language = Instance();
    if (!language) return nullptr;
    auto found = language->_current.find(key);
    // The pointer is good until the next change of language replaces the table.
    return found == language->_current.end() ? nullptr : &found->second;
}

const std::string& LanguageManager::GetText(const std::string& key) const { return _current.at(key); }

}  // namespace game

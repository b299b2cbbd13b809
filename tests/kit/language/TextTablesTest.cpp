/*
 * Compares the text tables in the asset folder with each other, without running the game. English
 * is the measure: the other tables must have the same keys in the same order and the same marks
 * within each text, apart from two Turkish ones. Further tests look for English words entered
 * twice and for the names languages give themselves.
 */
#include <gtest/gtest.h>

#include <algorithm>
#include <map>
#include <nlohmann/json.hpp>
#include <regex>

#include "engine/AssetPaths.h"
#include "engine/Files.h"
#include "kit/language/LanguageManager.h"

namespace game {
namespace {

using Table = nlohmann::ordered_json;
using Languages = LanguageManager::Languages;

Table ReadTable(Languages language) {
    // The file is named after the enumerator, so renaming a language means renaming its table too.
    const std::string name(EnumName(language));
    return Table::parse(ReadFile(std::string(ASSETS_DIR) + "/texts/" + name + ".json").value());
}

std::vector<std::string> Keys(const Table& table) {
    std::vector<std::string> keys;
    for (const auto& [key, text] : table.items()) keys.push_back(key);
    return keys;
}

/// Placeholders, tags and line breaks, whose order may differ between languages.
std::vector<std::string> Marks(const std::string& text) {
    // A tag counts with everything inside it, so a changed attribute is a difference. "<b>{n}</b>"
    // gives "</b>", "<b>" and "{n}" after sorting.
    static const std::regex mark("\\{\\w+\\}|</?[a-z]+[^>]*>|\n");
    std::vector<std::string> marks;
    for (std::sregex_iterator found(text.begin(), text.end(), mark), end; found != end; ++found)
        marks.push_back(found->str());
    std::ranges::sort(marks);
    return marks;
}

TEST(TextTables, EveryLanguageHasEveryTextWithItsPlaceholders) {
    const Table english = ReadTable(Languages::English);
    // Entries lost from all tables alike would pass the comparison below; this lower bound notices
    // them.
    EXPECT_GE(english.size(), 243u);
    // Relies on Turkish being the last language and on numbers without gaps from 0.
    for (int number = 0; number <= static_cast<int>(Languages::Turkish); ++number) {
        const auto language = static_cast<Languages>(number);
        SCOPED_TRACE(EnumName(language));
        const Table table = ReadTable(language);
        // Ends the test at the first table that differs, because `english` is const and must not
        // be indexed with a key it lacks.
        ASSERT_EQ(Keys(table), Keys(english));
        for (const auto& [key, text] : table.items()) {
            EXPECT_FALSE(text.get<std::string>().empty()) << key;
            // These two are laid out differently in Turkish.
            if (language == Languages::Turkish &&
                (key == "EnergyPopup_Description" || key == "Tutorial_TapToUnlockNewSlot"))
                continue;
            EXPECT_EQ(Marks(text), Marks(english[key])) << key;
        }
    }
}

// Texts without a key of their own have their English words for a key.
TEST(TextTables, NothingIsTranslatedTwice) {
    auto upper = [](std::string text) {
        std::ranges::transform(text, text.begin(), [](unsigned char letter) { return std::toupper(letter); });
        return text;
    };
    const Table english = ReadTable(Languages::English);
    std::map<std::string, std::string> keys;
    // First come the texts that have a key of their own. If such a key holds "SHOP", an entry
    // "Shop" that is its own key finds "SHOP" taken in the second pass and is reported. Two
    // entries with own keys may share their words.
    for (const auto& [key, text] : english.items())
        if (key != text) keys[upper(text)] = key;
    for (const auto& [key, text] : english.items()) {
        if (key != text || key == english["Language"]) continue;
        const auto [known, isNew] = keys.emplace(upper(text), key);
        EXPECT_TRUE(isNew) << key << " is " << known->second;
    }
}

TEST(TextTables, LanguagesAreNamedInTheirOwnScriptEverywhere) {
    for (auto [language, name] : {std::pair{Languages::Chinese, "繁體字"},
                                  {Languages::PortugueseBr, "Português"},
                                  {Languages::Polish, "Polski"}}) {
        const Table table = ReadTable(language);
        EXPECT_EQ(table["Language"], name);
        EXPECT_EQ(table["Portugese-brasil"], "Português do Brasil");
        // The space at the end belongs to the stored text.
        EXPECT_EQ(table["Polish"], "Polski ");
    }
}

}  // namespace
}  // namespace game

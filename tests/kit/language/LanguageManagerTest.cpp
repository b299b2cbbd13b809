/*
 * Checks how the language is chosen, how stored texts turn into its words, and how capitals, dates
 * and remaining times are written. InitLanguage decides by the remote switch first, then by the
 * saved choice, then by the device; ChangeLanguage sets a language directly. Wording::Of looks a
 * text up at the moment it is asked, so the tests change the language and ask again for the same
 * text.
 */
#include "kit/language/LanguageManager.h"

#include <gtest/gtest.h>

#include "core/CoreScene.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/Wording.h"
#include "features/rewards/CalendarUtilities.h"
#include "kit/language/TimeTexts.h"
#include "services/Services.h"

namespace game {
namespace {

using Languages = LanguageManager::Languages;

// Asks for a text inside the handler itself, so `heard` shows whether the new words are already in
// place when the event is raised.
struct LanguageListener : Component {
    void OnEnabled() override { Subscribe(EventTypes::ON_LANGUAGE_CHANGED, this, &LanguageListener::OnChanged); }
    void OnDisabled() override { Unsubscribe(EventTypes::ON_LANGUAGE_CHANGED, this, &LanguageListener::OnChanged); }
    void OnChanged() { heard = Wording::Of("ShopPanel_Title"); }
    std::string heard;
};

class LanguageManagerTest : public testing::Test {
protected:
    // The configuration is global and would otherwise last from one test into the next.
    LanguageManagerTest() { GlobalVariables::FirebaseRemoteConfigData = nullptr; }

    LanguageManager& Create() { return GameObject::Create("LanguageManager").Add<LanguageManager>(); }

    CoreScene scene;
    services::Services services{{.isHeadless = true}};
};

TEST_F(LanguageManagerTest, FollowsTheDeviceUntilThePlayerChooses) {
    LanguageManager& manager = Create();
    // A device language need not match by name: "Portuguese" leads to the Brazilian table and
    // "Chinese Simplified" to the one Chinese table, while Russian falls back to English.
    for (auto [device, language] : {std::pair{"Korean", Languages::Korean},
                                    {"Portuguese", Languages::PortugueseBr},
                                    {"Chinese Simplified", Languages::Chinese},
                                    {"Russian", Languages::English}}) {
        services.device.language = device;
        manager.InitLanguage();
        EXPECT_EQ(manager.CurrentLanguage, language) << device;
    }
    // Following the device must not save anything, or the result would count as the player's
    // choice from then on.
    EXPECT_FALSE(Preferences::Has("SelectedLanguage"));
    Preferences::SetInt("SelectedLanguage", 3);
    manager.InitLanguage();
    EXPECT_EQ(manager.CurrentLanguage, Languages::German);
}

TEST_F(LanguageManagerTest, SpeaksEnglishWhileLanguagesAreSwitchedOff) {
    Preferences::SetInt("SelectedLanguage", 3);
    auto remote = std::make_shared<RemoteConfigData>();
    remote->LocalizationActive = false;
    GlobalVariables::FirebaseRemoteConfigData = remote;
    LanguageManager& manager = Create();
    EXPECT_EQ(manager.CurrentLanguage, Languages::English);
    // The global shares this object, so the switch is seen without setting it again, but it takes
    // effect only with the next InitLanguage. The saved 3, German, has outlasted the time in
    // English.
    remote->LocalizationActive = true;
    manager.InitLanguage();
    EXPECT_EQ(manager.CurrentLanguage, Languages::German);
}

TEST_F(LanguageManagerTest, CapitalsAreThoseOfTheLanguage) {
    LanguageManager& manager = Create();
    for (auto [language, small, capital] : {std::tuple{Languages::English, "<b>Free</b> x1", "<b>FREE</b> X1"},
                                            {Languages::German, "größer", "GRÖSSER"},
                                            {Languages::French, "à côté ÷ 2", "À CÔTÉ ÷ 2"},
                                            {Languages::Polish, "zażółć gęślą jaźń", "ZAŻÓŁĆ GĘŚLĄ JAŹŃ"},
                                            {Languages::Turkish, "ışığı iç", "IŞIĞI İÇ"},
                                            {Languages::Japanese, "3月7日 ok", "3月7日 OK"}}) {
        manager.ChangeLanguage(language);
        EXPECT_EQ(Wording::Of(TextInCapitals(small)), capital);
    }
}

TEST_F(LanguageManagerTest, ShownTextsFollowWithTheirValues) {
    LanguageManager& manager = Create();
    auto& listener = GameObject::Create("Listener").Add<LanguageListener>();
    // Made once while English is spoken. The result keeps text and value apart, so the same string
    // can be worded in Spanish later.
    const std::string level = TextWith("Unlock at Level {level}", "7");
    EXPECT_EQ(Wording::Of(level), "Unlock at Level 7");
    manager.ChangeLanguage(Languages::Spanish);
    EXPECT_EQ(listener.heard, "TIENDA");
    EXPECT_EQ(Wording::Of(level), "Se abre en el nivel 7");
    // Words without an entry, such as a player's name, come back unchanged, whereas GetText throws
    // for a key it does not know.
    EXPECT_EQ(Wording::Of("Anna"), "Anna");
    EXPECT_THROW(manager.GetText("CModeLevelSelection_Boss"), std::out_of_range);

    // For number 11 the texts come out in English, yet the number itself is kept.
    manager.ChangeLanguage(static_cast<Languages>(11));
    EXPECT_EQ(manager.GetText("ShopPanel_Title"), "SHOP");
    EXPECT_EQ(static_cast<int>(manager.CurrentLanguage), 11);
}

TEST_F(LanguageManagerTest, EachLanguageWritesDatesAndDaysItsOwnWay) {
    LanguageManager& manager = Create();
    const DateTime day = DateTime::Of(2025, 3, 7);
    struct Case {
        Languages language;
        const char *day, *month, *rest;
    };
    for (const auto& [language, text, month, rest] : {Case{Languages::English, "Mar 7", "March 2025", "1d 05h"},
                                                      {Languages::German, "7. März", "März 2025", "1T 05Std."},
                                                      {Languages::Japanese, "3月7日", "2025年3月", "1日 05時間"},
                                                      {Languages::Turkish, "7 Mar", "Mart 2025", "1g 05s"}}) {
        manager.ChangeLanguage(language);
        EXPECT_EQ(CalendarUtilities::GetDayText(day), text);
        EXPECT_EQ(CalendarUtilities::GetMonthText(day), month);
        // 29 hours are one day and 5 hours, and the hours are filled up to two digits.
        EXPECT_EQ(ZazEzuzTimeText(29 * 3600), rest);
    }
}

}  // namespace
}  // namespace game
